/*
 * Lists permissions with their explanation, and next to each either a note that it is granted or a
 * button that asks for it. A press runs the request of that item; a sufficient grant is reported
 * through `agreed`, and anything less leads to the system settings. The list keeps no record of
 * grants itself: a row changes when the parent passes new `infos`.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { useAppInfo } from '@/store/useAppInfo';
import type { PermissionItem } from './permissionItems';

interface PermissionListProps {
  infos: PermissionItem[];
  /** Called when a permission was granted. */
  agreed(): void;
}

export function PermissionList({ infos, agreed }: PermissionListProps) {
  // Android 9 grants permissions by group: one that is granted stands for the others.
  const anyIsEnough = useAppInfo(({ deviceInfo }) => Boolean(deviceInfo.hardwareNum?.includes('Android 9')));

  const grant = async (item: PermissionItem) => {
    const { all, any } = await item.request();
    // If one of two permissions is granted, `all` is false and `any` is true: that is enough on
    // Android 9, while other systems go on to the settings. After a refusal the system may no
    // longer show its own dialog, which leaves the settings as the place to grant it.
    if (all || (any && anyIsEnough)) agreed();
    else device.openSettings();
  };

  return (
    <View style={styles.list}>
      {infos.map((item) => (
        <View key={item.key} style={styles.row}>
          <Info size={18} color={colors.bg1} />
          <View style={styles.texts}>
            <View style={styles.title}>
              <Txt>{item.label}</Txt>
              {item.required && <View accessibilityLabel="必须授权" style={styles.dot} />}
            </View>
            <Txt size={12} color="c9">
              {item.tips}
            </Txt>
          </View>
          {item.authed ? (
            <Txt size={12} color="cc">
              已授权
            </Txt>
          ) : (
            <Button label="去授权" size="xsmall" color={colors.cf} onPress={() => grant(item)} style={styles.grant} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 60, paddingVertical: 6 },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', gap: 4 },
  dot: { width: 6, height: 6, marginTop: 2, borderRadius: 3, backgroundColor: colors.warning },
  grant: { paddingHorizontal: 10, backgroundColor: colors.primary },
});
