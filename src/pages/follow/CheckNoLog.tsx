/*
 * Lists the log entries that belong to one id. The route may name another operation, id field and
 * title; otherwise a customer's log is read.
 */
import { useState } from 'react';
import { List } from '@/components/list/List';
import { FullPhoneLogItem } from '@/components/record/customer/FullPhoneLogItem';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';

/** Who has looked up the unmasked phone numbers of a customer or of a listing's owner. */
export function CheckNoLog({ route, navigation, title: routeTitle }: ScreenProps<'CheckNoLog'>) {
  const { id, fetchName = 'getFullPhoneLog', fieldName = 'myCustomerNo', title, hiddenTips } = route.params;
  // Kept in state so that the list gets the same object on every render. An id 'C1' without a
  // `fieldName` gives `{ myCustomerNo: 'C1' }`. Later changes to the route's parameters don't
  // reach this query.
  const [query] = useState({ [fieldName]: id });
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title ?? routeTitle} goBack={navigation.goBack} />
      <List
        fetchName={fetchName}
        params={query}
        translateKeys={['createId']}
        renderItem={(log) => <FullPhoneLogItem info={log} hiddenTips={hiddenTips} />}
      />
    </Page>
  );
}
