import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HouseLog } from '@/api/record/house/houseLog';
import { List } from '@/components/list/List';
import { TimelinePoint } from '@/components/list/TimelinePoint';
import { useColleague } from '@/components/record/organization/useColleague';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

/** Who has changed a house, or one field of it, and when. */
export function OperateLog({ route, navigation }: ScreenProps<'OperateLog'>) {
  const [query] = useState(route.params);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="操作记录" goBack={navigation.goBack} />
      <List
        fetchName={query.fetchName ?? 'getCommunityLog'}
        params={query}
        translateKeys={['createId']}
        itemHeight={120}
        renderItem={(log, index, isLast) => <LogRow log={log} isFirst={index === 0} isLast={isLast} />}
      />
    </Page>
  );
}

function LogRow({ log, isFirst, isLast }: { log: HouseLog; isFirst: boolean; isLast: boolean }) {
  const { createTime, remarks, remark } = log;
  return (
    <View style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
      <TimelinePoint isFirst={isFirst} isLast={isLast}>
        <Txt size={12} color="c6">
          {createTime ? dayjs(createTime).format('YYYY年MM月DD日 HH:mm:ss') : '—'}
        </Txt>
        <Operator log={log} />
        <Txt numberOfLines={3}>{remarks || remark || '—'}</Txt>
      </TimelinePoint>
    </View>
  );
}

/** Other companies' employees stay unnamed. */
function Operator({ log: { id, createIdInfo } }: { log: HouseLog }) {
  const colleague = useColleague(createIdInfo);
  if (!colleague)
    return (
      <View style={styles.operator}>
        <Avatar size={30} owner={id} />
        <Txt>—</Txt>
      </View>
    );

  const { photo, name, userStatusName, companyAlias, companyName, departmentName } = colleague;
  return (
    <View style={styles.operator}>
      <Avatar size={30} photo={photo} owner={id} />
      <View style={styles.texts}>
        <Txt numberOfLines={1}>
          {name || '—'}
          {userStatusName && <Txt size={12} color="primary">{`\u00a0\u00a0\u00a0${userStatusName}`}</Txt>}
        </Txt>
        <Txt size={12} color="c9" numberOfLines={1}>
          {companyAlias || companyName || '—'}/{departmentName || '—'}
        </Txt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: spacings.page, paddingHorizontal: 12, backgroundColor: colors.cf },
  first: { marginTop: spacings.card, borderTopLeftRadius: radii.card, borderTopRightRadius: radii.card },
  last: { marginBottom: spacings.card, borderBottomLeftRadius: radii.card, borderBottomRightRadius: radii.card },
  operator: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
