/*
 * Shows the head of a unit's detail page: the promoted house with its switch, then a list of facts
 * about the unit and its plan. Pressing the house opens its own page, while the switch hands its
 * press to the caller. The house and the plan may both be absent from the record, so they are read
 * with optional chaining.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindOf } from '@/api/record/house/houseKind';
import type { UnitDetailRecord } from '@/api/record/marketing/unit';
import { Toast } from '@/api/toast';
import { measured } from '@/api/value/knownAmount';
import { Toggle } from '@/components/form/choice/Toggle';
import { InfoList } from '@/components/list/InfoList';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { regionNames } from '../../region/regionNames';
import { isRunning, stateText, unitHouseType } from '../states';

/**
 * Two neighbouring entries of this width share one line of the list, here the regions and the bid.
 * The const assertion keeps '50%' a literal type, since a plain string is too wide for a style
 * width.
 */
const half = { width: '50%' } as const;

export function UnitInfoCard({ unit, toggleRunning }: { unit: UnitDetailRecord; toggleRunning(): void }) {
  // Taken from the context rather than from props, so the card needs no navigation from its
  // parent.
  const navigation = useNavigation<Navigation>();
  const { houseId, houseIdInfo: house, campaign } = unit;
  // Filtering first avoids a stray hyphen: an area and a district give "area-district", an area
  // alone gives "area", and neither gives the dash shown below.
  const place = [unit.areaCodeName, unit.businessCodeName].filter(Boolean).join('-');
  const openHouse = () => {
    // An id whose kind can't be told has no page to open, so the user gets a toast instead of a
    // navigation.
    if (houseKindOf(houseId)) openHouseByNo(navigation, houseId);
    else Toast.show('未知房源类型');
  };
  return (
    <Card apart>
      {/* Not announced as a button, since it contains a switch. */}
      <Touch accessibilityRole={undefined} style={styles.house} onPress={openHouse}>
        <HouseThumb url={house?.homePage} label={unitHouseType(unit.houseType)} />
        <View style={styles.facts}>
          <View style={styles.head}>
            <Txt bold numberOfLines={2} style={styles.name}>
              {house?.name || '—'}
            </Txt>
            <Toggle label="推广该楼盘" value={isRunning(unit)} onChange={toggleRunning} />
          </View>
          {/* What follows the place is an example: the record doesn't tell it. */}
          <Txt size={12} color="c9" numberOfLines={2}>
            {place || '—'} | 示例：90-120㎡ | 3/4/5室 | 精装
          </Txt>
        </View>
      </Touch>
      <InfoList
        paddingH={0}
        infos={[
          { ...half, key: 'regions', label: '推广地域', value: regionNames(campaign?.regionTarget), numberOfLines: 3 },
          { ...half, key: 'bid', label: '单元出价', value: measured(unit.maxPrice, '元') },
          { key: 'state', label: '当前状态', value: stateText(unit), numberOfLines: 2 },
          { key: 'domain', label: '域名', value: unit.domain },
          { key: 'account', label: '账号', value: unit.account },
          { key: 'plan', label: '所属计划', value: campaign?.campaignName },
          { key: 'created', label: '创建时间', value: unit.createTime },
        ]}
      />
    </Card>
  );
}

/**
 * The facts fill the width beside the thumbnail, and the name fills what the switch leaves, so a
 * long name breaks into its second line instead of pushing the switch out of the card.
 */
const styles = StyleSheet.create({
  house: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flex: 1, minWidth: 0, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
