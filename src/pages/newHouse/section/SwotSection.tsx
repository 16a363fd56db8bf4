/*
 * Shows the strengths of a new-house project in a card. They come from JSON text that the house
 * record carries, so the section fetches nothing itself. The full analysis opens on a page of its
 * own, by the project's number.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { NewHouseDetail, Superiority } from '@/api/record/newHouse/newHouseDetail';
import { readJson } from '@/api/value/readJson';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { FlankedTitle } from './FlankedTitle';

/** What speaks for a project. */
export function SwotSection({ house }: { house: NewHouseDetail }) {
  const navigation = useNavigation<Navigation>();
  // Without a number the card has no link, since the `SWOT` page is opened by it.
  const { newHouseNo: id } = house;
  const { advantage } = readJson<Superiority>(house.superiority);
  return (
    <DetailCard title="优劣势分析" right={id && <MoreLink onPress={() => navigation.push('SWOT', { id })} />}>
      <FlankedTitle title="优势" />
      <Txt color={advantage ? 'c6' : 'cc'} numberOfLines={3} style={styles.text}>
        {advantage || '暂无优势信息~'}
      </Txt>
    </DetailCard>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', lineHeight: 24 } });
