/*
 * Lists the change log of a house as a timeline. The route's parameters serve twice: their
 * fetchName picks the request, with getCommunityLog as the default, and the whole object goes
 * along as the request's parameters. The list hands each entry to LogRow with its position, from
 * which the timeline cell learns whether it is the first or last.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HouseLog } from '@/api/record/house/houseLog';
import { List } from '@/components/list/List';
import { TimelineCell } from '@/components/list/timeline/TimelineCell';
import { ColleagueLine } from '@/components/record/organization/ColleagueLine';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Who has changed a house, or one field of it, and when. */
export function OperateLog({ route, navigation }: ScreenProps<'OperateLog'>) {
  // State keeps the parameters of the first render, so the list gets the same object on each later
  // one.
  const [query] = useState(route.params);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="操作记录" goBack={navigation.goBack} />
      <List
        fetchName={query.fetchName ?? 'getCommunityLog'}
        params={query}
        translateKeys={['createId']}
        renderItem={(log, index, isLast) => <LogRow log={log} isFirst={index === 0} isLast={isLast} />}
      />
    </Page>
  );
}

function LogRow({ log, isFirst, isLast }: { log: HouseLog; isFirst: boolean; isLast: boolean }) {
  // An empty remarks gives way to remark, and if that is empty too a dash is shown.
  const { createTime, createIdInfo, remarks, remark } = log;
  return (
    <TimelineCell isFirst={isFirst} isLast={isLast}>
      <Txt size={12} color="c6">
        {createTime ? dayjs(createTime).format('YYYY年MM月DD日 HH:mm:ss') : '—'}
      </Txt>
      <View style={styles.operator}>
        <ColleagueLine employee={createIdInfo} />
      </View>
      <Txt numberOfLines={3}>{remarks || remark || '—'}</Txt>
    </TimelineCell>
  );
}

const styles = StyleSheet.create({ operator: { marginVertical: 8 } });
