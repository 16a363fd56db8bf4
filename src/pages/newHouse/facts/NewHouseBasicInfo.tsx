/*
 * Loads one project by the id in the route and shows its facts as a column of cards, with a sheet
 * for changing the sale's facts. The record feeds the cards once it is there. The edit link of the
 * first card copies the editable values out of the project and opens the sheet with them. The
 * sheet stands outside the scrolling content, beside `WhenLoaded`.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { NewHouseAddressCard } from './NewHouseAddressCard';
import { NewHouseBasicInfoCard } from './NewHouseBasicInfoCard';
import { NewHouseHeaderEditor } from './NewHouseHeaderEditor';
import { type EditedHead, editedHeadOf } from './newHouseHead';

/**
 * A `|` leads into a nested object: `hbResidentialQuarterBean|propertyType` is the property type
 * inside that bean. The cards read the matching names, such as `sellStatusName` and
 * `propertyTypeName`, so a coded fact added to them needs its key here.
 */
const translateKeys = [
  'cityCode',
  'areaCode',
  'businessCode',
  'customerTag',
  'sellStatus',
  'ownPromotionStatus',
  'hbResidentialQuarterBean|propertyType',
  'hbResidentialQuarterBean|buildHeight',
  'hbResidentialQuarterBean|decorateType',
];

/** Every plain fact of a project; those of its sale can be changed here. */
export function NewHouseBasicInfo({ route, navigation }: ScreenProps<'NewHouseBasicInfo'>) {
  const { id } = route.params;
  const record = useRecord({
    fetchName: 'newHouseDetail',
    params: { newHouseNo: id, rdFlag: true },
    translateKeys,
  });
  // Ties this record's reload to the 'newHouse' refresh signal.
  useRefreshListener('newHouse', record.refresh);
  // Undefined until the record has loaded, hence the check before the cards and the `?.` for the
  // editor's area.
  const { data: house } = record;
  // `about` holds the values taken at the press, and the editor isn't mounted before it is set. A
  // reload of the project doesn't alter these opening values, whereas `houseAreaMin` follows the
  // current record.
  const editor = useSheet<EditedHead>();

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="基础信息" goBack={navigation.goBack} right={<Building2 size={16} color={colors.success} />} />
      <WhenLoaded record={record}>
        {house && (
          <ScrollView contentContainerStyle={styles.content}>
            <Sections>
              <NewHouseBasicInfoCard newHouseNo={id} house={house} edit={() => editor.open(editedHeadOf(house))} />
              <Told title="地铁信息" text="暂无地铁信息" />
              <NewHouseAddressCard house={house} />
              <Told title="楼盘简介" text={house.hbResidentialQuarterBean?.briefDescription || '暂无简介信息~'} />
            </Sections>
          </ScrollView>
        )}
      </WhenLoaded>
      {editor.about && (
        <NewHouseHeaderEditor
          newHouseNo={id}
          houseAreaMin={house?.houseAreaMin}
          opened={editor.about}
          {...editor.state}
        />
      )}
    </Page>
  );
}

/**
 * A card with plain text; the caller supplies the words for a missing value.
 */
const Told = ({ title, text }: { title: string; text: string }) => (
  <DetailCard title={title}>
    <Txt color="c6" style={styles.text}>
      {text}
    </Txt>
  </DetailCard>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  text: { lineHeight: 20 },
});
