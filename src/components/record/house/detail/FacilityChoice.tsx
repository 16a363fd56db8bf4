import { StyleSheet, View } from 'react-native';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { spacings } from '@/components/ui/theme';
import type { Facility } from './facilitys';
import { FacilityMark } from './HouseFacilities';

interface FacilityChoiceProps<Key extends string> {
  facilities: readonly (Facility & { key: Key })[];
  /** The keys of what is chosen. Keys that the app doesn't know stay in the list. */
  chosen: readonly Key[];
  setChosen(keys: Key[]): void;
}

/** Lets a sheet choose what a house has: tapped marks light up, in the order in which they are stored. */
export const FacilityChoice = <Key extends string>({ facilities, chosen, setChosen }: FacilityChoiceProps<Key>) => (
  <View style={styles.choice}>
    <Grid
      columns={4}
      items={facilities.map((facility) => {
        const { key } = facility;
        const active = chosen.includes(key);
        return (
          <Touch
            key={key}
            accessibilityRole="checkbox"
            aria-checked={active}
            onPress={() => setChosen(active ? chosen.filter((one) => one !== key) : [...chosen, key])}
          >
            <FacilityMark facility={facility} active={active} />
          </Touch>
        );
      })}
    />
  </View>
);

const styles = StyleSheet.create({ choice: { paddingHorizontal: spacings.page, paddingTop: 10 } });
