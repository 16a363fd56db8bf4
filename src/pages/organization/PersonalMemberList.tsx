/*
 * Lists the users of the personal edition as the employees of one fixed company, `soloCompanyId`,
 * with a search by name above. Typing changes the query held in state, and the list gets it as its
 * `params`. The response passes through `withEmployeeInfo`, and a card opens the member's page by
 * `employeeId`.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { soloCompanyId } from '@/api/appConfig';
import type { EmployeeQuery, EmployeeRecord } from '@/api/record/organization/employee';
import { toMoney } from '@/api/value/format';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { List } from '@/components/list/List';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { withEmployeeInfo } from '@/components/record/organization/withEmployeeInfo';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

/** The users of the personal edition. */
export function PersonalMemberList() {
  const navigation = useNavigation<Navigation>();
  // The search replaces the whole query, so each update has to name `soloCompanyId` again; without
  // it the list would no longer be limited to this edition. Cleared text becomes `undefined`
  // rather than an empty search term.
  const [params, setParams] = useState<EmployeeQuery>({ companyId: soloCompanyId });
  return (
    <View style={styles.page}>
      <FilterSearchInput
        placeholder="搜索人员名称"
        delay={500}
        handleChange={(text) => setParams({ companyId: soloCompanyId, fuzzySearch: text || undefined })}
        style={styles.search}
      />
      <List
        fetchName="employeeList"
        params={params}
        translateKeys={['employeeId']}
        formatRes={withEmployeeInfo}
        renderItem={(member) => (
          <MemberCard member={member} onPress={() => navigation.push('EmployeeDetail', { id: member.employeeId })} />
        )}
      />
    </View>
  );
}

/** A sample: the backend doesn't have the members' cities yet. */
const sampleCity = '示例：苏州';

/**
 * A member without a name or a registration time gets a dash. Of `createTime` just the part before
 * the first space is shown, which drops the time of day.
 */
function MemberCard({ member, onPress }: { member: EmployeeRecord; onPress(): void }) {
  return (
    <Touch style={styles.card} onPress={onPress}>
      <Avatar size={50} photo={member.photo} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt size={16} bold numberOfLines={1} style={styles.name}>
            {member.name || '—'}
          </Txt>
          <Txt size={12} color="warning">
            {toMoney(member.userBalance)}
          </Txt>
        </View>
        <PlaceLine text={sampleCity} />
        <Txt size={12} color="c9">
          注册时间：{member.createTime?.split(' ')[0] || '—'}
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * `name` takes the width that the balance leaves, so a long name is cut off and the amount stays
 * whole.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: spacings.page, marginTop: spacings.card, backgroundColor: colors.cf },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  text: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
