/*
 * Shows the log of one viewing as a list, fetched with the route's parameters and drawn by
 * `TakeLogItem`.
 */
import { useState } from 'react';
import { List } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { TakeLogItem } from './TakeLogItem';

/** All that was done to a viewing, and by whom. */
export function TakeOperate({ route, navigation, title }: ScreenProps<'TakeOperate'>) {
  // Kept from the first render, so `List` gets the same object each time this screen renders, even
  // if the route's parameters change later.
  const [query] = useState(route.params);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <List
        fetchName="takeLookLog"
        params={query}
        translateKeys={['createId']}
        renderItem={(log, index, isLast) => <TakeLogItem log={log} isFirst={!index} isLast={isLast} />}
      />
    </Page>
  );
}
