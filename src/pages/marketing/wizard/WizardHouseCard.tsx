/*
 * Shows one house of the campaign with its picture, price and facts, and offers to remove it. A
 * house flagged with deficiency also gets a warning and an action that opens the house by its
 * number, so that the missing data can be filled in there. Removal itself is left to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { houseLine } from '@/components/record/house/houseFacts';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { type PromoHouse, promoKindNames } from './marketingForm';

interface WizardHouseCardProps {
  /**
   * The name falls back to a dash when it is empty as well as when it is missing; the price does
   * so when knownAmount yields null or undefined.
   */
  house: PromoHouse;
  remove(): void;
}

export function WizardHouseCard({ house, remove }: WizardHouseCardProps) {
  // Needed for the action that opens the house's own screen.
  const navigation = useNavigation<Navigation>();
  return (
    <Card apart style={styles.card}>
      <View style={styles.head}>
        <HouseThumb url={house.homePage} label={promoKindNames[house.type]} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt bold style={styles.name}>
              {house.name || '—'}
            </Txt>
            <Txt size={12} color="c6">
              <Txt color="primary">{knownAmount(house.price) ?? '—'}</Txt>元/㎡
            </Txt>
          </View>
          <Txt size={12} color="c6" numberOfLines={2} style={styles.facts}>
            {houseLine(house)}
          </Txt>
        </View>
      </View>
      {Boolean(house.deficiency) && (
        <Txt size={12} color="warning" style={styles.hint}>
          缺少：均价，预售证号码
        </Txt>
      )}
      <CardActions>
        <CardAction label="移除" color="red" onPress={remove} />
        {Boolean(house.deficiency) && (
          <CardAction label="补充" color="primary" onPress={() => openHouseByNo(navigation, house.houseNo)} />
        )}
      </CardActions>
    </Card>
  );
}

/**
 * The card drops its own padding because the head and the hint bring theirs; a new section placed
 * between them needs its own as well.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  head: { flexDirection: 'row', gap: 10, padding: 12 },
  picture: { width: 80, height: 60 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  facts: { lineHeight: 18 },
  hint: { paddingHorizontal: 12, paddingBottom: 10 },
});
