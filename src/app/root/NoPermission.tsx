/*
 * Draws a fixed page with a picture and a text in place of a route's content; `screenOf` chooses
 * it when the route has a menu right that the user lacks.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { RouteName, ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Stands in for a route that the user's menu rights don't open. */
export function NoPermission({ title, navigation }: ScreenProps<RouteName>) {
  // The title comes from the route that was asked for, so the user sees which function is closed,
  // and the header's way back is the only action offered.
  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <View style={styles.body}>
        <Image source={require('@/asset/img/state/noPermission.svg')} style={styles.picture} />
        <Txt size={12} color="c9">
          抱歉，您暂无此功能权限，请联系管理员开通~
        </Txt>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', paddingTop: 160, gap: 25, backgroundColor: colors.bg },
  picture: { width: 100, height: 100 },
});
