/*
 * Runs the form for entering a new community, from an empty start to the page of the saved record.
 * The editor hook holds the entered values and provides the props for page and form. The chosen
 * city feeds back into the form as the place where the map starts, and the entered name as its
 * search text. On saving, the form's values are reshaped into the record that the request expects.
 */
import type { CommunityHead, NewCommunity } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { useInitCity } from '@/components/form/place/useInitCity';
import type { FormFieldSchema } from '@/components/form/schema';
import { toPlace } from '@/components/picker/city/place';
import { dictionary } from '@/components/record/dictionary';
import { openAdded } from '@/components/record/openAdded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { headRows } from './headRows';

/**
 * The form's own shape, which differs from the record sent: the address is one nested value and
 * the place one joined string until newCommunity takes them apart.
 */
interface EnteredCommunity extends CommunityHead {
  buildHeight?: string;
  /** Codes of city, area and business circle joined by "|". */
  cityCode?: string;
  addressInfo?: Partial<MapAddress>;
}

/** Enters a community that the platform doesn't know yet. */
export function AddCommunity({ route, navigation }: ScreenProps<'AddCommunity'>) {
  const { page, form, values } = useFormEditor<EnteredCommunity>({
    route,
    navigation,
    opened: {},
    // Reshaping happens here, at the moment of writing, so the form keeps working on its own
    // fields if the write fails.
    save: (entered, write) =>
      write({
        fetchName: 'addCommunity',
        params: newCommunity(entered),
        success: () => Toast.show('新增成功'),
      }),
    leave: (id) => openAdded(navigation, 'CommunityDetail', id),
  });
  // Follows the city field as it changes. values can still be undefined, hence the optional
  // access.
  const initCity = useInitCity(values?.cityCode);
  return (
    <EditorPage title="小区新增" {...page}>
      {form && (
        <Form {...form} forms={({ residentialQuartersName }) => addCommunityForm(initCity, residentialQuartersName)} />
      )}
    </EditorPage>
  );
}

/**
 * cityCode and addressInfo are taken out first, so neither the joined string nor the nested object
 * is sent as entered. Where keys coincide the later spread wins: the picked place over the map's
 * address, and that over the other values. An absent addressInfo spreads to nothing.
 */
const newCommunity = ({ addressInfo, cityCode, ...values }: EnteredCommunity): NewCommunity => ({
  ...values,
  ...addressInfo,
  ...toPlace(cityCode),
});

/** The map searches for the community's name, in the chosen place. */
const addCommunityForm = (initCity: string, searchText?: string): FormFieldSchema<EnteredCommunity>[] => [
  { type: 'cardGroup', key: 'a', items: [headRows.residentialQuartersName, headRows.customerTag] },
  headRows.alias,
  { type: 'cardGroup', key: 'b', items: [headRows.averagePrice, headRows.buildNum, headRows.houseNum] },
  {
    type: 'cardGroup',
    key: 'c',
    items: [
      headRows.propertyType,
      headRows.ownershipCode,
      {
        type: 'cardSelect',
        key: 'buildHeight',
        label: '建筑高度',
        multiple: true,
        required: true,
        kvKey: dictionary.buildHeight,
      },
    ],
  },
  {
    type: 'cardGroup',
    key: 'd',
    items: [
      { type: 'cardCity', key: 'cityCode', label: '所在地址', level: 3, required: true },
      {
        type: 'cardMap',
        key: 'addressInfo',
        label: '详细地址',
        required: true,
        cutAddress: true,
        initCity,
        searchText,
      },
    ],
  },
];
