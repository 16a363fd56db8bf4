/*
 * Asks for the first four entries of a listing's phone number log and shows the photos of those
 * who made them, in a strip that opens the whole log. It draws nothing while the entries are
 * loading or if there are none, so the page above needs no check of its own.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { useRecord } from '@/components/record/useRecord';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';

/** Who last looked up the owner's unmasked phone numbers; nothing until somebody has. */
export function RecentLookupStrip({ secondHouseNo }: { secondHouseNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { data, refresh } = useRecord({
    fetchName: 'getSHFullPhoneLog',
    params: { secondHouseNo, current: 1, size: 4 },
    translateKeys: ['createId'],
  });
  // Registers the record's `refresh` under 'shfullphone', so that a new lookup can show up here.
  // It has to stay above the early return, because React needs the same hooks in each render.
  useRefreshListener('shfullphone', refresh);
  const logs = data?.records ?? [];
  if (!logs.length) return null;
  const openAll = () =>
    navigation.push('CheckNoLog', {
      id: secondHouseNo,
      fetchName: 'getSHFullPhoneLog',
      fieldName: 'secondHouseNo',
    });
  return (
    <Touch style={styles.strip} onPress={openAll}>
      <Txt style={styles.title}>最近查看号码</Txt>
      <AvatarStack photos={logs.map(({ createIdInfo }) => createIdInfo?.photo)} size={30} maxLength={5} showOmit />
      <ChevronRight size={16} color={colors.c9} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 50,
    paddingHorizontal: spacings.page,
    backgroundColor: colors.cf,
  },
  title: { flex: 1 },
});
