/*
 * Shows a signed-in visitor as a card: avatar, phone with home region, device, and the times of
 * registration and last login. A line with the company the lead was handed to follows if there is
 * one. It only reads the lead; missing texts become a dash, apart from the device, which shows a
 * marked sample.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { LeadInfo } from '../leadInfo';
import { HomeRegion } from './HomeRegion';

/** Somebody who signed in on one of the firm's sites. */
export function WebsiteUserSection({ lead }: { lead: LeadInfo }) {
  const { profilePhoto, phone, extendObj, createTime, loginLastTime, companyName } = lead;
  return (
    <Card>
      <View style={styles.row}>
        <Avatar size={40} photo={profilePhoto} />
        <View style={styles.texts}>
          <View style={styles.phone}>
            <Txt numberOfLines={1} style={styles.shrink}>
              {phone || '—'}
            </Txt>
            <HomeRegion lead={lead} />
          </View>
          <Txt size={12} color="c9" numberOfLines={1}>
            {extendObj.phoneInfo?.brand || '示例：HUAWEI Mate 60 Pro'}
          </Txt>
          <Txt size={12} color="c6">
            注册：{createTime || '—'}
          </Txt>
          <Txt size={12} color="c6">
            最近登录：{loginLastTime || '—'}
          </Txt>
        </View>
      </View>
      {companyName && (
        <Txt size={12} color="c9" style={styles.company}>
          下发至：{companyName}
        </Txt>
      )}
    </Card>
  );
}

/**
 * `texts` takes the width left beside the avatar, which gives its one-line texts a bound to be cut
 * at. `shrink` lets the phone give way to the region next to it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1, gap: 6 },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  company: { marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
});
