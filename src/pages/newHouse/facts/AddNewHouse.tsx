/*
 * Shows the form that adds a project to a chosen community. `useFormEditor` gets the empty
 * starting values, the save step and the way out, and returns the props for the page and for the
 * form. The fields are worked out from the values entered so far, so picking a community makes its
 * address card appear. Saving sends the price, the delivery time and the community's number.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Form } from '@/components/form/Form';
import { MapPreview } from '@/components/form/place/MapPreview';
import type { FormFieldSchema } from '@/components/form/schema';
import { placeLine } from '@/components/record/house/houseFacts';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { openAdded } from '@/components/record/openAdded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { CommunityChooseField } from './CommunityChooseField';

/**
 * The whole community record is kept while the form is open, because the address card reads its
 * place and coordinates; just its number is sent.
 */
interface EnteredNewHouse {
  community?: CommunityRecord;
  averagePrice?: string;
  deliveryTime?: string;
}

/** Enters a project in one of the communities that have none. */
export function AddNewHouse({ route, navigation, title }: ScreenProps<'AddNewHouse'>) {
  const { page, form } = useFormEditor<EnteredNewHouse>({
    route,
    navigation,
    opened: {},
    // The check comes before the write, so without a community a toast appears and nothing is
    // sent. A missing delivery time is sent as an empty string, a missing price as undefined.
    save({ community, deliveryTime = '', averagePrice }, write) {
      if (!community) return Toast.show('请选择小区');
      write({
        fetchName: 'addNewHouse',
        params: { averagePrice, deliveryTime, residentialQuarterNo: community.residentialQuarterNo },
        success: () => Toast.show('新增成功'),
      });
    },
    leave: (id) => openAdded(navigation, 'NewHouseDetail', id),
  });
  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={({ community }) => addNewHouseForms(community)} />}
    </EditorPage>
  );
}

/**
 * Gives three fields without a community and four with one. `as const` keeps the type 'custome' a
 * literal, which the schema needs.
 */
const addNewHouseForms = (community?: CommunityRecord): FormFieldSchema<EnteredNewHouse>[] => [
  { type: CommunityChooseField, key: 'community', label: '所属小区', required: true },
  {
    type: 'cardTextInput',
    key: 'averagePrice',
    label: '参考均价(元/㎡)',
    keyboardType: 'numeric',
    isDouble: true,
  },
  {
    type: 'cardSingleDate',
    key: 'deliveryTime',
    label: '交房时间',
    required: true,
    maxYear: dayjs().year() + 10,
  },
  ...(community
    ? [{ type: 'custome', key: 'address', custome: <CommunityAddressCard community={community} /> } as const]
    : []),
];

/** Where the new project will be. */
function CommunityAddressCard({ community }: { community: CommunityRecord }) {
  // In the map, x is the longitude and y the latitude; swapped, the pin would land elsewhere.
  return (
    <FieldFrame label="小区地址">
      <View style={styles.address}>
        <PlaceLine text={`地址：${placeLine(community) || '—'}`} />
        <MapPreview view x={community.longitude} y={community.latitude} />
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ address: { padding: 12, paddingTop: 0 } });
