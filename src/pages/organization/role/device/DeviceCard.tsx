/*
 * Draws one login device as a card: its user, account and hardware, who authorised it, and a row
 * of actions. It keeps no state of its own. The record's status decides the tag, whether the
 * authoriser appears, and the wording and colour of the last action, while presses go straight to
 * the callbacks in the props.
 */
import { StyleSheet, View } from 'react-native';
import type { DeviceAuthRecord } from '@/api/record/organization/loginDevice';
import { InfoList } from '@/components/list/InfoList';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, radii, spacings } from '@/components/ui/theme';
import { DeviceUser } from './DeviceUser';

interface DeviceCardProps {
  device: DeviceAuthRecord;
  showHistory(): void;
  showDetails(): void;
  /** Authorises the device, or withdraws that; missing without the right to it. */
  toggle?(): void;
}

/**
 * A missing toggle is passed on as it is: the last CardAction keeps its label and colour but gets
 * no onPress.
 */
export function DeviceCard({ device, showHistory, showDetails, toggle }: DeviceCardProps) {
  // Brand and macAddress are joined after empty ones are dropped, so a device with only a brand
  // shows no stray bar. Remarks use || so that an empty text, too, becomes 暂无信息.
  const { status, brand, macAddress, accountNumber, remarks, authorizedTime } = device;
  // A missing status counts as not authorised, here as in the texts below.
  const tag = status ? { color: colors.success, bgColor: colors.successBg } : { color: colors.c9, bgColor: colors.bg };
  return (
    <Card apart style={styles.card}>
      <View style={styles.content}>
        <DeviceUser info={device.employeeIdInfo} name={device.employeeIdName}>
          <TagChip {...tag}>{status ? '已授权' : '未授权'}</TagChip>
        </DeviceUser>
        <View style={styles.box}>
          <InfoList
            infos={[
              { key: 'account', label: '登录账号', value: accountNumber },
              { key: 'remarks', label: '授权备注', value: remarks || '暂无信息', numberOfLines: 2 },
              { key: 'device', label: '设备信息', value: [brand, macAddress].filter(Boolean).join(' | ') },
            ]}
          />
        </View>
        {status && (
          <DeviceUser hiddenSex info={device.authorizedEmployeeIdInfo} name={device.authorizedEmployeeIdName}>
            <Txt size={12} color="c9">
              {authorizedTime}
            </Txt>
          </DeviceUser>
        )}
      </View>
      <CardActions>
        <CardAction label="历史登录" onPress={showHistory} />
        <CardAction label="其他信息" onPress={showDetails} />
        <CardAction label={status ? '取消授权' : '同意授权'} color={status ? 'red' : 'primary'} onPress={toggle} />
      </CardActions>
    </Card>
  );
}

/**
 * The card's own padding is zero and content brings its 12, so the inset doesn't apply to the
 * CardActions row.
 */
const styles = StyleSheet.create({
  card: { marginTop: spacings.card, marginBottom: 0, padding: 0 },
  content: { gap: 10, padding: 12 },
  box: { borderRadius: radii.card, backgroundColor: colors.bg },
});
