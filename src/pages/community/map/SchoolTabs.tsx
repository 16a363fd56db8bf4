import { StyleSheet, View } from 'react-native';
import type { SchoolKind } from '@/api/record/community/aroundPlace';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { schoolTypes } from './aroundPlaces';

interface SchoolTabsProps {
  active: SchoolKind;
  change(kind: SchoolKind): void;
}

/** The kinds of schools, in the place of a title. */
export const SchoolTabs = ({ active, change }: SchoolTabsProps) => (
  <View style={styles.tabs} accessibilityRole="tablist">
    {schoolTypes.map(({ key, label }) => {
      const isActive = key === active;
      return (
        <Touch
          key={key}
          accessibilityRole="tab"
          aria-selected={isActive}
          disabled={isActive}
          style={styles.tab}
          onPress={() => change(key)}
        >
          <Txt size={isActive ? 16 : 14} bold={isActive} color={isActive ? 'primary' : 'c6'}>
            {label}
          </Txt>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'space-around', paddingRight: 16 },
  tab: { height: 44, justifyContent: 'center' },
});
