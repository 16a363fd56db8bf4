/*
 * Draws a sideways strip of small cards, each with a room number above its facts, from a constant
 * list instead of props or a request. The five entries are alike, so the cards are keyed by id and
 * not by room. Within a card the fact texts are the keys, so they must differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { FitTxt } from '@/components/ui/FitTxt';
import { notYet } from '@/components/ui/notYet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Sample data: the backend doesn't send the registered prices yet. */
const homes = Array.from({ length: 5 }, (_, id) => ({
  id,
  room: '201',
  facts: ['101.543㎡', '24358.36元/㎡', '2室2厅2卫', '208.13万'],
}));

/** The prices of homes in the community, as registered with the authorities. */
export const RecordPriceSection = () => (
  <DetailCard title="备案价" subTitle="示例" right={<MoreLink label="查看更多" onPress={notYet} />}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {homes.map(({ id, room, facts }) => (
        <View key={id} style={styles.home}>
          <Txt size={16} color="primary">
            {room}
          </Txt>
          {facts.map((fact) => (
            <FitTxt key={fact} size={12} color="c6">
              {fact}
            </FitTxt>
          ))}
        </View>
      ))}
    </ScrollView>
  </DetailCard>
);

/**
 * With five cards at least 100 wide and four gaps of 12, the strip needs 548 or more and scrolls
 * on narrower screens.
 */
const styles = StyleSheet.create({
  strip: { gap: 12 },
  home: {
    minWidth: 100,
    alignItems: 'center',
    gap: 6,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.bg,
  },
});
