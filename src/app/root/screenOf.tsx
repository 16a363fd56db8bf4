import { NavigationContext } from '@react-navigation/native';
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedScreen } from '@/components/list/FailedScreen';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { onlyInFront } from '@/components/ui/screen/onlyInFront';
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
    const given = props as AnyScreen;
    // By hand, as the React Compiler skips nested components: a new object would run every effect that depends on it.
    const navigation = useMemo(() => onlyInFront(given.navigation), [given.navigation]);
    return (
      <NavigationContext value={navigation}>
        <LoadBoundary
          name={title}
          loading={<View style={styles.loading} />}
          failed={(retry) => <FailedScreen title={title} goBack={navigation.goBack} retry={retry} />}
        >
          <Content {...given} navigation={navigation} title={title} />
        </LoadBoundary>
      </NavigationContext>
    );
  };
}

/** A route table whose entries have the screens that the navigator registers. */
export const registered = (table: RouteEntry[]) => table.map((entry) => ({ ...entry, screen: screenOf(entry) }));

const styles = StyleSheet.create({ loading: { flex: 1, backgroundColor: colors.cf } });
