/*
 * Shows who is signed in, links to a few pages, and lets the user sign out. All of the person's
 * data comes from the app's store, so there is nothing to load or wait for. Signing out is the one
 * action that changes anything, and it has to pass a confirmation first.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { ScrollView, StyleSheet, View } from 'react-native';
import { versionName } from '@/api/appConfig';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { signOut } from '@/store/signOut';
import { useAppInfo } from '@/store/useAppInfo';

/** Last tab: the user's own account. */
export function Mine({ navigation }: ScreenProps<'Mine'>) {
  // `isSolo` takes the row for seat managers out of the card below; the other rows are there for
  // everyone.
  const { userInfo, eName, avatar, aName, cName, isSolo } = useAppInfo();
  const confirm = useConfirm();
  // `aName` wins over `cName`. Empty parts are dropped before joining: 'A' and 'Sales' give 'A ·
  // Sales', while 'A' without a department gives 'A' and no stray dot.
  const workplace = [aName || cName, userInfo.departmentName].filter(Boolean).join(' · ');
  // Waits for the answer in the dialog; dismissing it with a falsy result leaves the session as it
  // is. No navigation follows here, so this screen doesn't choose what is shown after signing out.
  const leave = async () => {
    if (await confirm({ title: '退出登录', message: '确认退出登录？', okText: '退出' })) signOut();
  };
  return (
    <Page backgroundColor={colors.bg}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.person}>
          <Avatar size={64} photo={avatar} sex={userInfo.gender} />
          <View style={styles.texts}>
            <Txt size={20} bold numberOfLines={1}>
              {eName}
            </Txt>
            <Txt size={12} color="c6" numberOfLines={2}>
              {workplace}
            </Txt>
          </View>
        </View>
        <Card style={styles.card}>
          {!isSolo && (
            <Touch style={styles.row} onPress={() => navigation.push('SeatManagers')}>
              <Txt>坐席管理</Txt>
              <ChevronRight size={16} color={colors.caf} />
            </Touch>
          )}
          <Touch style={styles.row} onPress={() => navigation.push('Privacy')}>
            <Txt>隐私政策</Txt>
            <ChevronRight size={16} color={colors.caf} />
          </Touch>
          <Touch style={styles.row} onPress={() => navigation.push('ServiceAgreement')}>
            <Txt>平台服务协议</Txt>
            <ChevronRight size={16} color={colors.caf} />
          </Touch>
          <View style={styles.row}>
            <Txt>版本</Txt>
            <Txt color="c9">{versionName}</Txt>
          </View>
        </Card>
        <Button square label="退出登录" color={colors.c6} size="large" onPress={leave} style={styles.exit} />
      </ScrollView>
    </Page>
  );
}

/**
 * `texts` takes the width left by the avatar, which makes long names end within their line limits
 * instead of running off the screen. The rows have a fixed height and the card no vertical
 * padding, so the version row lines up with those that can be tapped.
 */
const styles = StyleSheet.create({
  content: { padding: spacings.page, gap: spacings.page },
  person: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 16 },
  texts: { flex: 1, gap: 6 },
  card: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 52 },
  exit: { backgroundColor: colors.cf },
});
