/*
 * Draws one search term with its date, how it was matched, the promoted house, the plan and the
 * figures. Missing texts become dashes, so the card keeps its shape with sparse rows. It can't be
 * ticked or edited; the only thing to press is the house line, which opens the house.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { SearchTermRow } from '@/api/record/marketing/keyword';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { figureTiles, MetricTileRow } from '../card/MetricTileRow';
import { CardLine } from '../card/TickedCard';
import { termFacts } from './termFacts';

/** A search term for which an advertisement was shown, with the house that it promotes. */
export function SearchTermCard({ info }: { info: SearchTermRow }) {
  const navigation = useNavigation<Navigation>();
  // Without a `houseId` the house line can't be pressed, because there would be nothing to open.
  // The name on the chip is `houseIdName`, a separate field, so a row can have an id and still
  // show a dash there.
  return (
    <Card apart style={styles.card}>
      <View style={styles.line}>
        <Txt size={16} bold style={styles.rest}>
          {info.queryWord || '—'}
        </Txt>
        <Txt size={12} color="c9">
          {info.date || '—'}
        </Txt>
      </View>
      <CardLine>{termFacts(info)}</CardLine>
      <Touch disabled={!info.houseId} style={styles.line} onPress={() => openHouseByNo(navigation, info.houseId)}>
        <View style={styles.house}>
          <TagChip color={colors.primary} bgColor={colors.bg3}>
            {info.houseIdName || '—'}
          </TagChip>
        </View>
        <Txt size={12} color="c6" numberOfLines={1} style={styles.rest}>
          关键词/网址：{info.wInfoNameStatus || '—'}
        </Txt>
      </Touch>
      <CardLine>所属计划：{info.campaignName || '—'}</CardLine>
      <MetricTileRow owner={info.id} tiles={figureTiles(info)} />
    </Card>
  );
}

/**
 * `house` is capped at 45% of the line, so a long house name can't squeeze out the keyword text,
 * which takes the rest and is cut to one line.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  house: { maxWidth: '45%' },
  rest: { flex: 1 },
});
