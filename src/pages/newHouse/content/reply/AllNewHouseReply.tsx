/*
 * Lets the user switch between the kinds of content about one house and lists the replies under
 * the chosen kind. The active tab's key serves as the list's kind and as its React key, so a
 * switch mounts a new list with its own query instead of changing the old one.
 */
import { useState } from 'react';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors } from '@/components/ui/theme';
import { AllReplyList } from './AllReplyList';

const tabs: { label: string; key: ContentKind }[] = [
  { label: '动态', key: 'dynamic' },
  { label: '评论', key: 'comment' },
  { label: '买家秀', key: 'buyshow' },
  { label: '心得', key: 'watchexp' },
];

/** Every reply under what was written about a new house, one kind at a time. */
export function AllNewHouseReply({ route, navigation }: ScreenProps<'AllNewHouseReply'>) {
  const { houseId, type = 'dynamic' } = route.params;
  // The route's type only picks the first tab; afterwards the tabs decide.
  const [active, setActive] = useState(type);
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={<HeaderTabs tabs={tabs} activeKey={active} onChange={setActive} />}
      />
      <AllReplyList key={active} kind={active} houseNo={houseId} />
    </Page>
  );
}
