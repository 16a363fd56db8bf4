/*
 * Loads a new house by its number and shows it as a card that leads to its detail screen. Until
 * the record is there, the card is drawn with empty info.
 */
import { useNavigation } from '@react-navigation/native';
import { NewHouseCard } from '@/components/record/newHouse/NewHouseCard';
import { useRecord } from '@/components/record/useRecord';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import type { Navigation } from '@/components/ui/screen/route';

/** The new house that a reminder recommends in the place of a competitor's. */
export function RecommendedHouse({ houseNo }: { houseNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { data, error, refresh } = useRecord({
    fetchName: 'newHouseList',
    params: { newHouseNo: houseNo },
    translateKeys: ['cityCode', 'areaCode', 'businessCode', 'sellStatus', 'ownPromotionStatus', 'decorateType'],
  });
  // Serves as both the click and the share handler, so sharing starts from the detail screen too.
  const open = () => navigation.push('NewHouseDetail', { id: houseNo });
  // Data wins over an error: the line for retrying appears only if there is no house to show.
  if (!data && error !== undefined) return retryLine(refresh);
  return (
    <NewHouseCard avoidMargin bordered hiddenSlid info={data?.data?.[0] ?? {}} handleClick={open} handleShare={open} />
  );
}
