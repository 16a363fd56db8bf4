/*
 * Turns one footprint record into two cards, the first about the device and the address of the
 * visit, the second about the visitor's ids. Both are plain functions of `info` without state, and
 * build their lists from the pairs that `row` makes.
 */
import { StyleSheet, View } from 'react-native';
import type { FootprintRecord } from '@/api/record/follow/footprint';
import { InfoList } from '@/components/list/InfoList';
import { SectionCard } from '@/components/ui/SectionCard';
import { colors } from '@/components/ui/theme';
import { ipCity } from '../footprintTexts';

/**
 * Uses the label as the key, so no label may occur twice in a list. Leaving out the value gives a
 * row with just its label.
 */
const row = (label: string, value?: string) => ({ key: label, label, value: value });

/** From where and with what the visitor came; the sites don't tell the device yet. */
export const TrackDeviceInfo = ({ info }: { info: FootprintRecord }) => (
  <SectionCard title="手机版本">
    <InfoList
      infos={[
        ...['手机型号', '设备号', '操作系统', '版本号'].map((label) => row(label)),
        row('IP所属城市', ipCity(info.ipAddress)),
        row('当前IP', info.ip),
      ]}
    />
  </SectionCard>
);

/** What identifies the visitor on each site. */
export const TrackIdInfo = ({ info }: { info: FootprintRecord }) => (
  <SectionCard title="ID信息">
    <InfoList infos={[row('userID', info.employeeId), row('openId'), row('URL', info.url)]} />
    <View style={styles.line} />
    <InfoList
      infos={[
        row('设备ID', info.deviceCoding),
        row('手机ID', info.phoneCoding),
        row('抖音', info.douyinUnionId),
        row('百度', info.baiduUnionId),
        row('微信', info.wxUnionId),
        row('快手'),
        row('支付宝'),
      ]}
    />
  </SectionCard>
);

/**
 * The line is a View without content, so its top border is all that can be seen of it.
 */
const styles = StyleSheet.create({
  line: { marginHorizontal: 10, borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.cd9 },
});
