import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet, View } from 'react-native';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { ResourceOriginStatistics } from './ResourceOriginStatistics';

/** Over the lead pool: how many leads there are where, and how customers came. */
export function LeadFigureButtons() {
  const navigation = useNavigation<Navigation>();
  const isSolo = useAppInfo((info) => info.isSolo);
  const origins = useSheet();
  return (
    <>
      <View style={styles.column}>
        {!isSolo && <FigureButton icon={MapPinned} label="数量" onPress={() => navigation.push('ResourceCount')} />}
        <FigureButton icon={ChartColumn} label="来源" onPress={() => origins.open()} />
      </View>
      <ResourceOriginStatistics {...origins.state} />
    </>
  );
}

const FigureButton = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress(): void }) => (
  <Touch style={styles.button} onPress={onPress}>
    <Icon size={16} color={colors.primary} />
    <Txt size={10} color="primary">
      {label}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  column: { position: 'absolute', right: spacings.page, bottom: 40, gap: 10, pointerEvents: 'box-none' },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    backgroundColor: colors.bg3,
    boxShadow: '0 2px 10px rgba(0, 90, 160, 0.2)',
  },
});
