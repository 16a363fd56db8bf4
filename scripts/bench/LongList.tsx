/*
 * Draws what List fetches under `employeeList` as cards, a name above a line of department and
 * job.
 */
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/list/List';
import { Page } from '@/components/ui/screen/Page';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * Made once outside the component, so that renders pass the same object; a literal in the JSX
 * would be a new reference each time.
 */
const query = {};

/** As many rows as no agent ever scrolls through, all in one page. */
export default function LongList() {
  return (
    <Page backgroundColor={colors.bg}>
      <List
        fetchName="employeeList"
        params={query}
        idKey="employeeId"
        renderItem={(row) => (
          <View style={styles.card}>
            <Txt size={16} bold numberOfLines={1}>
              {row.name}
            </Txt>
            <Txt size={12} color="c9" numberOfLines={2}>
              {`${row.departmentName} | ${row.jobName}`}
            </Txt>
          </View>
        )}
      />
    </Page>
  );
}

/**
 * `marginHorizontal` overrides `margin` at the sides: 16 there, 5 above and below.
 */
const styles = StyleSheet.create({
  card: { gap: 6, margin: 5, marginHorizontal: 16, padding: 12, borderRadius: 10, backgroundColor: colors.cf },
});
