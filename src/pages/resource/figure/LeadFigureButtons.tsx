/*
 * Floats a column of buttons over the page it is placed in. One pushes the screen with counts by
 * place, the other opens a sheet with the origins of customers. The sheet is rendered beside the
 * column, not in it, and is driven by the state of `useSheet`.
 */
import { useNavigation } from '@react-navigation/native';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet, View } from 'react-native';
import { FloatButton } from '@/components/ui/button/FloatButton';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { ResourceOriginStatistics } from './ResourceOriginStatistics';

/** The buttons over the lead pool that open the counts of leads and of the channels of customers. */
export function LeadFigureButtons() {
  const navigation = useNavigation<Navigation>();
  // In solo mode the button for counts by place is left out, and only the one for origins remains.
  const isSolo = useAppInfo((info) => info.isSolo);
  const origins = useSheet();
  return (
    <>
      <View style={styles.column}>
        {!isSolo && (
          <FloatButton
            icon={MapPinned}
            label="数量"
            style={styles.button}
            onPress={() => navigation.push('ResourceCount')}
          />
        )}
        <FloatButton icon={ChartColumn} label="来源" style={styles.button} onPress={() => origins.open()} />
      </View>
      <ResourceOriginStatistics {...origins.state} />
    </>
  );
}

/**
 * `box-none` lets touches between the buttons reach what lies below, while the buttons themselves
 * still react.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', right: spacings.page, bottom: 40, gap: 10, pointerEvents: 'box-none' },
  button: {
    width: 48,
    borderRadius: 24,
    backgroundColor: colors.bg3,
    boxShadow: '0 2px 10px rgba(0, 90, 160, 0.2)',
  },
});
