/*
 * Collects the houses to promote, in one list for all kinds. The chosen tab does two jobs: it
 * filters the cards, and it decides which picker opens and which kind the picked entries get. New
 * houses and communities are brought into the same shape by `promoted` before they join the list,
 * and adding or removing hands the whole new list to the wizard through `handleUpdate`.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { CommunityRecord } from '@/api/record/community/community';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { Empty } from '@/components/list/Empty';
import { CommunityPickerModal } from '@/components/record/community/CommunityPickerModal';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { Button } from '@/components/ui/button/Button';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors, spacings } from '@/components/ui/theme';
import { type PromoHouse, type PromoKind, promoKindNames, type StepProps } from './marketingForm';
import { WizardHouseCard } from './WizardHouseCard';

/**
 * The order of the keys in `promoKindNames` is also the order of the tabs.
 */
const kinds = Object.keys(promoKindNames) as PromoKind[];
type Kind = PromoKind | 'all';
const tabs = [{ label: '全部', key: 'all' as Kind }, ...kinds.map((key) => ({ label: promoKindNames[key], key }))];

/** The fields that new houses and communities share. */
type PickedHouse = Omit<Partial<CommunityRecord>, 'averagePrice'> & { averagePrice?: Amount; deficiency?: unknown };

/**
 * `averagePrice` comes first for the price; `saleAveragePrice` stands in if the former gives no
 * known amount.
 */
const promoted = (houseNo: string, type: PromoKind, house: PickedHouse): PromoHouse => ({
  houseNo,
  type,
  name: house.residentialQuartersName,
  alias: house.alias,
  cityCode: house.cityCode,
  areaCodeName: house.areaCodeName,
  businessCodeName: house.businessCodeName,
  decorateTypeName: house.decorateTypeName,
  homePage: house.homePage,
  price: knownAmount(house.averagePrice) ?? knownAmount(house.saleAveragePrice),
  houseAreaMin: house.houseAreaMin,
  houseAreaMax: house.houseAreaMax,
  roomlayoutRoom: house.roomlayoutRoom,
  deficiency: house.deficiency,
});

/** Step 2: the houses to promote. For homes to buy or rent, the user picks communities. */
export function HouseStep({ form: { houses = [] }, handleUpdate }: StepProps) {
  const [kind, setKind] = useState<Kind>('all');
  // One flag serves both pickers; the tab decides which of them it makes visible.
  const [picking, setPicking] = useState(false);
  const shown = houses.filter(({ type }) => kind === 'all' || type === kind);

  // Appends to the end and skips what is already listed, under whatever kind: with A and B in the
  // list, picking B and C gives A, B, C. The cards use `houseNo` as their key, so a number must
  // not occur twice.
  const add = (picked: PromoHouse[]) => {
    const isNew = ({ houseNo }: PromoHouse) => houses.every((one) => one.houseNo !== houseNo);
    handleUpdate('houses', [...houses, ...picked.filter(isNew)]);
  };
  const addNewHouses = (picked: NewHouseRecord[]) =>
    add(picked.map((house) => promoted(house.newHouseNo, 'newhouse', house)));
  // The open tab supplies the kind of a community; 全部 has none to give, so nothing is added there.
  const addCommunities = (picked: CommunityRecord[]) => {
    if (kind !== 'all') add(picked.map((house) => promoted(house.residentialQuarterNo, kind, house)));
  };
  // The title is empty under 全部, where the button that opens a picker isn't shown.
  const picker = {
    title: kind === 'all' ? '' : `选择${promoKindNames[kind]}`,
    selectMode: 'multiple',
    onClose: () => setPicking(false),
  } as const;

  // A card is removed by comparing objects, which works because `shown` is filtered from `houses`
  // and holds the same ones. The empty state goes by the tab, so it can appear while other tabs
  // have houses.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CardTabs<Kind> tabs={tabs} activeKey={kind} onChange={(key) => setKind(key)} />
      {kind !== 'all' && (
        <Button
          square
          kind="light"
          label="新增"
          icon={<Plus size={16} color={colors.primary} />}
          style={styles.add}
          onPress={() => setPicking(true)}
        />
      )}
      {shown.map((house) => (
        <WizardHouseCard
          key={house.houseNo}
          house={house}
          remove={() =>
            handleUpdate(
              'houses',
              houses.filter((one) => one !== house),
            )
          }
        />
      ))}
      {!shown.length && <Empty tips="暂无推广房源" />}
      <NewHousePickerModal {...picker} visible={picking && kind === 'newhouse'} onConfirm={addNewHouses} />
      <CommunityPickerModal {...picker} visible={picking && kind !== 'newhouse'} onConfirm={addCommunities} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: spacings.card },
  add: { marginHorizontal: spacings.page, marginBottom: spacings.card },
});
