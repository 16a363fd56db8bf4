/*
 * Offers two kinds of punch for work outside, side by side, which share one sheet. A tap opens
 * that sheet with the kind of the entry, and `FieldPunchSheet` begins with this kind.
 */
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import { StyleSheet, View } from 'react-native';
import { fieldKinds } from '@/api/record/attendance/attendance';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FieldPunchSheet } from './FieldPunchSheet';

/**
 * The kind also serves as the React key, so no two entries may share one. Every entry after the
 * first gets a dividing line on its left.
 */
const entries = [
  { label: '外勤打卡', icon: MapPinned, kind: fieldKinds.viewing },
  { label: '其他打卡', icon: BriefcaseBusiness, kind: fieldKinds.other },
];

interface FieldPunchEntriesProps {
  disabled: boolean;
  address?: string;
}

export function FieldPunchEntries({ disabled, address }: FieldPunchEntriesProps) {
  // The sheet is rendered even before an entry is tapped, when there is no kind yet; the fallback
  // to `fieldKinds.viewing` fills the required prop until then.
  const sheet = useSheet<string>();
  return (
    <View style={styles.row}>
      {entries.map(({ label, icon: Icon, kind }, i) => (
        <Touch
          key={kind}
          disabled={disabled}
          style={[styles.entry, i > 0 && styles.second]}
          onPress={() => sheet.open(kind)}
        >
          <Icon size={18} color={disabled ? colors.caf : colors.primary} />
          <Txt color={disabled ? 'caf' : 'c3'}>{label}</Txt>
        </Touch>
      ))}
      <FieldPunchSheet {...sheet.state} kind={sheet.about ?? fieldKinds.viewing} address={address} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 12 },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, height: 36 },
  second: { borderLeftWidth: 1, borderColor: colors.ce },
});
