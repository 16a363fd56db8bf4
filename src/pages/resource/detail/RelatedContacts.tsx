import { Empty } from '@/components/list/Empty';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';

/** A place for the records related to a contact, which the backend doesn't have yet. */
export const RelatedContacts = ({ route, navigation }: ScreenProps<'RelatedContacts'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title={route.params.type === 'customer' ? '联系人客户' : '联系人业主'} goBack={navigation.goBack} />
    <ScrollView>
      <Empty tips="暂无关联信息~" />
    </ScrollView>
  </Page>
);
