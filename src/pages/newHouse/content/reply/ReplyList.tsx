import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { AllReplyList } from './AllReplyList';

/** Every reply under the comments of a community. */
export const ReplyList = ({ route, navigation, title }: ScreenProps<'ReplyList'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title={title} goBack={navigation.goBack} />
    <AllReplyList kind="comment" houseNo={route.params.houseId} />
  </Page>
);
