/*
 * Shows the tab's title above a centred text saying that the feature is still being developed; it
 * loads nothing and offers nothing to tap.
 */
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { TabTitle } from './TabTitle';

export function Dialing({ title }: ScreenProps<'Dialing'>) {
  return (
    <Page>
      <TabTitle title={title} />
      <View style={styles.empty}>
        <Empty tips="开发中.." />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { flex: 1, justifyContent: 'center' } });
