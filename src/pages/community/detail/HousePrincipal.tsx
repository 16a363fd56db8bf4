/*
 * Lists the people responsible for the record named in the route, limited to those of the user's
 * own company. The page loads the list by number and type, filters it by the company id from the
 * app store, and draws a card for each person left. The card turns the stored role codes into
 * coloured labels through a lookup table, and the first role also decides the wording of its date.
 */
import { StyleSheet, View } from 'react-native';
import { type HousePrincipal as Principal, principalRole } from '@/api/record/house/housePrincipal';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/** The user's colleagues who are responsible for a house, with their roles. */
export function HousePrincipal({ route, navigation, title }: ScreenProps<'HousePrincipal'>) {
  const { id, type } = route.params;
  const companyId = useAppInfo((info) => info.cId);
  // Translating employeeId is what the cards rely on for photo, name and department, which they
  // read from employeeIdInfo.
  const record = useRecord({ fetchName: 'housePrincipal', params: { no: id, type }, translateKeys: ['employeeId'] });
  // Falls back to an empty list, so the filter and the length test below work before there is
  // data.
  const principals = record.data ?? [];

  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <Txt color="c9" style={styles.filter}>
        筛选组件
      </Txt>
      <WhenLoaded record={record}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {principals
            .filter((one) => one.companyId === companyId)
            .map((one) => (
              <PrincipalCard key={one.employeeId} principal={one} />
            ))}
          {!principals.length && <Empty tips="暂无楼盘负责人~" />}
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

/**
 * How one role looks on a card: its label, the verb for its date, and the colours of text and
 * ground.
 */
interface Role {
  label: string;
  /** The verb before the time since which the employee has the role. */
  doing: string;
  color: string;
  background: string;
}

/**
 * Stands apart from the table because it is also the fallback for a role code that the table
 * doesn't list.
 */
const extension: Role = { label: '分机号', doing: '绑定', color: colors.primary, background: colors.bg3 };
/**
 * The value type admits undefined, so a lookup has to deal with unlisted codes; a new role needs
 * an entry here to get its own label.
 */
const roles: Record<string, Role | undefined> = {
  [principalRole.guide]: { label: '带看人', doing: '带看', color: '#40D373', background: '#D2F9DF' },
  [principalRole.companion]: { label: '陪看人', doing: '陪看', color: '#25BBD9', background: '#D2FFFF' },
  [principalRole.outdoor]: { label: '外勤', doing: '外出', color: '#C500FF', background: '#F8E7FF' },
  [principalRole.extension]: extension,
};

function PrincipalCard({ principal: { employeeIdInfo: person, tag, integral, time } }: { principal: Principal }) {
  // Role codes are joined by "|". A tag with the guide's code, "|" and an unlisted code gives 带看人
  // and 分机号. Without a tag the list is empty: no labels are drawn, and the date line reads just
  // 时间, as held[0] is undefined. The order matters, since the first role supplies that verb.
  const held = tag ? tag.split('|').map((role) => roles[role] ?? extension) : [];
  // Person details may be missing, in which case name and department show a dash and the points 0.
  // The time is cut at its first space, which leaves the date.
  return (
    <Card style={styles.card}>
      <Avatar size={40} photo={person?.photo} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Txt bold numberOfLines={2} style={styles.name}>
            {person?.name || '—'}
          </Txt>
          <View style={styles.roles}>
            {held.map(({ label, color, background }) => (
              <Txt key={label} size={10} style={[styles.role, { color, backgroundColor: background }]}>
                {label}
              </Txt>
            ))}
          </View>
          <Txt size={12} color="c6" style={styles.end}>
            昨日积分：
            <Txt size={12} color="primary">
              {integral ?? 0}
            </Txt>
          </Txt>
        </View>
        <View style={styles.row}>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
            {person?.departmentName || '—'}
          </Txt>
          <Txt size={12} color="c9" style={styles.end}>
            {held[0]?.doing}时间：{time?.split(' ')[0] || '—'}
          </Txt>
        </View>
      </View>
    </Card>
  );
}

/**
 * end neither shrinks nor stays beside its neighbours: the automatic margin moves points and date
 * to the right edge, while name, roles and department give way.
 */
const styles = StyleSheet.create({
  filter: { textAlign: 'center', paddingVertical: 10 },
  page: { flex: 1, backgroundColor: colors.bg },
  content: { gap: spacings.card, padding: spacings.page },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { maxWidth: '40%' },
  department: { flexShrink: 1 },
  /** One employee may have all roles. */
  roles: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  role: { paddingHorizontal: 4, lineHeight: 16, borderRadius: 4, overflow: 'hidden' },
  end: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 4 },
});
