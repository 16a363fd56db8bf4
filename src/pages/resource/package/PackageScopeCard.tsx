/*
 * Shows the offers of one scope in a grid under the scope's name, with a pen that opens the form
 * for editing them. The form is given the whole group through the navigation parameters, so the
 * offers are edited together and not one by one.
 */
import { useNavigation } from '@react-navigation/native';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { ResourcePackageConfig } from '@/api/record/resource/packages';
import { Card } from '@/components/ui/Card';
import { Grid } from '@/components/ui/Grid';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { discountOf } from '../discount';
import { DiscountTag } from './DiscountTag';
import type { ScopeGroup } from './scopeGroups';

/** The offers of one scope. */
export function PackageScopeCard({ group }: { group: ScopeGroup }) {
  const navigation = useNavigation<Navigation>();
  // The group's `key` and `type` are renamed to what the edit page expects. In its parameters
  // `type` means the kind of task, here `edit`, so the scope's own type has to travel as
  // `editType`.
  const { key: editId, type: editType, name, childs } = group;
  return (
    <Card apart style={styles.card}>
      <View style={styles.title}>
        <Txt size={16} bold numberOfLines={2} style={styles.name}>
          {name}
        </Txt>
        <Touch
          hitSlop={8}
          accessibilityLabel={`编辑${name}`}
          onPress={() => navigation.push('SetResourcePriceSuit', { type: 'edit', name, childs, editType, editId })}
        >
          <SquarePen size={18} color={colors.primary} />
        </Touch>
      </View>
      <Grid items={childs.map((offer) => <Offer key={offer.id} offer={offer} />)} />
    </Card>
  );
}

/**
 * Number, price and original price can each be missing and then show a dash. This differs from the
 * cards for buying, where offers without a price or a number are left out beforehand.
 */
const Offer = ({ offer }: { offer: ResourcePackageConfig }) => (
  <View style={styles.offer}>
    <DiscountTag discount={discountOf(offer.price, offer.originPrice) ?? 0} />
    <Txt>
      <Txt size={16} bold>
        {offer.resourceNum ?? '—'}
      </Txt>
      条
    </Txt>
    <Txt color="primary">{offer.price ?? '—'}元</Txt>
    <Txt size={10} color="c9" style={styles.before}>
      原价:{offer.originPrice ?? '—'}元
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  // The rows of the grid have a margin below.
  card: { paddingBottom: 0 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  name: { flex: 1 },
  offer: {
    alignItems: 'center',
    gap: 6,
    paddingBottom: 10,
    borderRadius: radii.card,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  before: { textDecorationLine: 'line-through' },
});
