/*
 * Draws a card with the latest visit and two counts, and opens the customer's footprints when
 * tapped anywhere. All figures come from `count`, which the caller loads. The card keeps apart
 * "not loaded" and "nothing looked at": the first shows dashes, the second zeros. It can be opened
 * in both cases, because the navigation needs only the customer's number.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { Image } from 'expo-image';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { FootprintViewCounts } from '@/api/record/follow/footprint';
import { platformName } from '@/api/value/platformName';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface FootprintSummaryProps {
  myCustomerNo: string;
  /** Missing if it could not be loaded. */
  count?: FootprintViewCounts;
}

/** What the customer has looked at on the firm's sites; opens their footprints. */
export function FootprintSummary({ myCustomerNo, count }: FootprintSummaryProps) {
  const navigation = useNavigation<Navigation>();
  // The empty object lets both names be undefined when there is no count or no last visit. The
  // line needs both platform and time; if either is missing it stays blank, but still takes its
  // space and holds the arrow at the right edge.
  const { application, createTime } = count?.lastFootmark ?? {};

  // The picture comes first so that the rows are drawn over it. `count && (count.houseCount ?? 0)`
  // stays undefined without a count, but gives 0 for a loaded count that lacks the field.
  return (
    <Touch style={styles.card} onPress={() => navigation.push('CustomerTrack', { id: myCustomerNo })}>
      <Image source={require('@/asset/img/record/footprints.svg')} style={styles.picture} />
      <View style={styles.row}>
        <Txt size={16} bold>
          足迹
        </Txt>
        <FitTxt size={12} color="c9" style={styles.last}>
          {application && createTime
            ? `${platformName(application)}-${dayjs(createTime).format('YYYY年MM月DD HH:mm:ss')}`
            : ''}
        </FitTxt>
        <ChevronRight size={14} color={colors.c9} />
      </View>
      <View style={styles.row}>
        <Figure label="浏览楼盘数：" value={count && (count.houseCount ?? 0)} />
        <Figure label="浏览页面数：" value={count && (count.urlCount ?? 0)} />
      </View>
    </Touch>
  );
}

/**
 * Uses `??` and not `||`, so that a real 0 is shown as 0 and only a missing value becomes a dash.
 */
const Figure = ({ label, value }: { label: string; value?: number }) => (
  <Txt size={12} color="c6" style={styles.half}>
    {label}
    <Txt size={12} bold color="primary">
      {value ?? '—'}
    </Txt>
  </Txt>
);

/**
 * With its fixed height the card keeps its size whether or not the data came. The two figures
 * share their row equally through `half`, and `overflow` trims the picture to the rounded corner.
 */
const styles = StyleSheet.create({
  card: {
    height: 66,
    justifyContent: 'space-evenly',
    marginHorizontal: spacings.page,
    marginBottom: 12,
    paddingHorizontal: 10,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  last: { flex: 1, textAlign: 'right' },
  half: { flex: 1 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 86, height: 32 },
});
