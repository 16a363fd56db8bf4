import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedScreen } from '@/components/list/FailedScreen';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import type { RouteEntry, ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { NoPermission } from './NoPermission';

type AnyScreen = ScreenProps<RouteEntry['path']>;

/** What the navigator registers for a route: its screen, or the no-permission page for lack of its menu right. */
export function screenOf({ title, component, menuId }: RouteEntry) {
  // The table pairs each name with the component that takes its parameters.
  const Screen = component as ComponentType<AnyScreen>;
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each route when the tables load
  return function RouteScreen(props: { route: object; navigation: object }) {
    const allowed = usePermission(menuId ?? '') || !menuId;
    const Content = allowed ? Screen : NoPermission;
    const { navigation, ...given } = props as AnyScreen;
    // A screen can only close itself: a late answer must not close what the user has opened since.
    const goBack = () => navigation.isFocused() && navigation.goBack();
    return (
      <LoadBoundary
        name={title}
        loading={<View style={styles.loading} />}
        failed={(retry) => <FailedScreen title={title} goBack={goBack} retry={retry} />}
      >
        <Content {...given} navigation={{ ...navigation, goBack }} title={title} />
      </LoadBoundary>
    );
  };
}

/** A route table whose entries have the screens that the navigator registers. */
export const registered = (table: RouteEntry[]) => table.map((entry) => ({ ...entry, screen: screenOf(entry) }));

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: colors.cf } });
