/*
 * Loads the people responsible for a house, keeps those of the user's own company and shows their
 * photos in a stack, with the name of the first beside it. A tap opens the page `HousePrincipal`
 * for the same house and type.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { PrincipalQuery } from '@/api/record/house/housePrincipal';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRecord } from '../../useRecord';

interface HousePrincipalStripProps {
  /** The number of a community or a new house. */
  id: string;
  /**
   * Goes into both the query and the page that opens, so the two ask for the same kind of house; 1
   * if left out.
   */
  type?: PrincipalQuery['type'];
}

/** The user's colleagues who are responsible for a house. */
export function HousePrincipalStrip({ id, type = 1 }: HousePrincipalStripProps) {
  const navigation = useNavigation<Navigation>();
  const companyId = useAppInfo((info) => info.cId);
  const { data } = useRecord({
    fetchName: 'housePrincipal',
    params: { no: id, type },
    translateKeys: ['employeeId'],
  });
  // An entry without `employeeIdInfo` becomes an empty object, so reading its company below gives
  // undefined and doesn't throw.
  const people = (data ?? []).map((one) => one.employeeIdInfo ?? {});
  const colleagues = people.filter((one) => one.companyId === companyId);

  // Also the case while loading, when `data` is still undefined. The empty view keeps a gap of 10
  // in place of the strip.
  if (!colleagues.length) return <View style={styles.none} />;
  return (
    <Touch
      accessibilityLabel="楼盘负责人"
      style={styles.strip}
      onPress={() => navigation.push('HousePrincipal', { id, type })}
    >
      <AvatarStack photos={colleagues.map((one) => one.photo)} maxLength={8} coe={-0.4} />
      <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
        {colleagues[0]?.name || '—'}
      </Txt>
      <ChevronRight size={14} color={colors.cc} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  none: { height: 10 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  name: { flex: 1 },
});
