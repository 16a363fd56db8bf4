import { StyleSheet, View } from 'react-native';
import { SectionCard } from '@/components/ui/SectionCard';
import { HouseBrief } from './HouseBrief';

/** The houses that somebody looked at last. The platform doesn't tell them yet. */
export const RecentViewsSection = () => (
  <SectionCard title="最近浏览房源（待做）">
    <View style={styles.houses}>
      <HouseBrief />
      <HouseBrief />
    </View>
  </SectionCard>
);

const styles = StyleSheet.create({ houses: { gap: 10, padding: 10 } });
