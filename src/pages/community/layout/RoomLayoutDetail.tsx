/*
 * Loads one layout by its number and shows all of it: pictures and price, two switches, a table of
 * fields, the remark and the people behind it. The record from useRecord feeds every card, and
 * changes go out through useLayoutActions or the editor instead of being kept here. A refresh of
 * 'roomlayout' loads the record again, which is how the switches come to show a new value. With
 * disabled set, the page still allows downloading.
 */
import { StyleSheet } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { measured } from '@/api/value/knownAmount';
import { Toggle } from '@/components/form/choice/Toggle';
import { InfoList } from '@/components/list/InfoList';
import { CardSkeleton } from '@/components/list/skeleton/CardSkeleton';
import { isHiddenLayout, isMainLayout } from '@/components/record/house/building/layoutTexts';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { type BarAction, RoomLayoutActionBar } from './RoomLayoutActionBar';
import { RoomLayoutHeaderCard } from './RoomLayoutHeaderCard';
import { RoomLayoutPersonCard } from './RoomLayoutPersonCard';
import { useLayoutActions } from './useLayoutActions';

/**
 * The page reads a matching field for each key: orientationName for orientation, updateIdInfo for
 * updateId. A card that needs another such field needs its key here as well.
 */
const translateKeys = ['givePosition', 'createId', 'updateId', 'decorateType', 'orientation', 'status', 'structure'];

/** All about one layout. */
export function RoomLayoutDetail({ route, navigation, title }: ScreenProps<'RoomLayoutDetail'>) {
  // The id is the layout's number and not the id of its record, which the editor uses when it
  // saves. The price is handed on to the header card and isn't part of the loaded layout.
  const { id: roomLayoutNo, price, disabled } = route.params;
  // Until this has loaded, data is undefined and neither the cards nor the action bar are drawn.
  const record = useRecord({ fetchName: 'roomLayoutDetail', params: { roomLayoutNo }, translateKeys });
  const { data } = record;
  // Shares its name with the listener of the sorting page, so both load again on the same signal.
  useRefreshListener('roomlayout', record.refresh);
  const { remove, toggleShown, makeMain, download } = useLayoutActions();
  // Built from the way back and the record, and handed to remove along with the layout. Only
  // removal gets it, since the other actions leave the page with a layout to show.
  const { deleted } = useDeleted(navigation.goBack, record);

  // Carries out what the action bar reports. The last branch takes everything that is neither
  // download nor remove, which today is edit alone.
  const act = (action: BarAction) => {
    // The bar is drawn only once data is there; the check also narrows the type for the calls
    // below.
    if (!data) return;
    // The editor needs the community as well as the layout, and the route doesn't carry it, so it
    // comes from the loaded record.
    const { residentialQuarterNo } = data;
    if (action === 'download') download(data);
    else if (action === 'remove') remove(data, deleted);
    else navigation.push('EditRoomLayout', { residentialQuarterNo, id: roomLayoutNo });
  };

  // The switch for the main layout is shown only while this layout isn't the main one, so its
  // value is a constant false: it can be turned on here but not off. The other switch stays
  // visible when disabled, but loses its onPress, which also disables its toggle. Neither keeps a
  // value of its own, so both go on showing what is stored until the record is loaded again.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record} skeleton={<CardSkeleton />}>
        {data && (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <Sections>
                <RoomLayoutHeaderCard info={data} price={price} />
                {!disabled && !isMainLayout(data) && (
                  <SwitchCard label="设为主推户型" value={false} onPress={() => makeMain(data)} />
                )}
                <SwitchCard
                  label="是否在C端显示"
                  value={!isHiddenLayout(data)}
                  onPress={disabled ? undefined : () => toggleShown(data)}
                />
                <RoomLayoutFieldsCard info={data} />
                <RoomLayoutRemarkCard remark={data.remark} />
                <RoomLayoutPersonCard title="更新人" userInfo={data.updateIdInfo} time={data.updateTime} />
                <RoomLayoutPersonCard title="创建人" userInfo={data.createIdInfo} time={data.createTime} />
              </Sections>
            </ScrollView>
            <RoomLayoutActionBar disabled={disabled} handleAction={act} />
          </>
        )}
      </WhenLoaded>
    </Page>
  );
}

/** Shows what is stored; a tap asks whether to change it. */
const SwitchCard = ({ label, value, onPress }: { label: string; value: boolean; onPress?(): void }) => (
  <Card style={styles.switch} onPress={onPress}>
    <Txt>{label}</Txt>
    <Toggle label={label} value={value} disabled={!onPress} onChange={() => onPress?.()} />
  </Card>
);

/**
 * A table of label and value, two to a line, for the facts that the header card doesn't show.
 */
function RoomLayoutFieldsCard({ info }: { info: RoomLayoutRecord }) {
  // Numbers go through measured with their unit, while coded fields are read by their translated
  // names. The const assertion makes each row a fixed pair, so that label and value keep their own
  // types when taken apart.
  const rows = [
    ['户型面积', measured(info.area, '㎡')],
    ['赠送区域', info.givePositionName],
    ['装修标准', measured(info.decoratePrice, '元/㎡')],
    ['房屋朝向', info.orientationName],
    ['平层/复式', info.structureName],
    ['赠送面积', measured(info.giveArea, '㎡')],
    ['户型状态', info.statusName],
    ['层高', measured(info.floorHeight, '米')],
    ['装修', info.decorateTypeName],
  ] as const;
  // The label doubles as the key, so no two rows may share one. With nine rows at half width, the
  // last stands alone on its line.
  return (
    <Card style={styles.fields}>
      <InfoList infos={rows.map(([label, value]) => ({ key: label, label, value, width: '50%' }))} />
    </Card>
  );
}

/**
 * An empty remark is treated like a missing one: both give the placeholder, in a colour that sets
 * it apart from a real remark.
 */
const RoomLayoutRemarkCard = ({ remark }: { remark?: string }) => (
  <SectionCard title="户型解读">
    <Txt color={remark ? 'c6' : 'c9'} style={styles.remark}>
      {remark || '暂无解读信息~'}
    </Txt>
  </SectionCard>
);

/**
 * The padding is removed around the table of fields alone; the switches keep the card's own.
 */
const styles = StyleSheet.create({
  content: { gap: spacings.card, padding: spacings.page },
  fields: { padding: 0 },
  remark: { padding: 10, lineHeight: 22 },
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
