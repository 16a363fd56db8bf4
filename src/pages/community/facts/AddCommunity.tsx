import { useRef, useState } from 'react';
import type { CommunityHead, NewCommunity } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { useInitCity } from '@/components/form/place/useInitCity';
import type { FormFieldSchema } from '@/components/form/schema';
import { toPlace } from '@/components/picker/city/place';
import { dictionary } from '@/components/record/dictionary';
import { openAdded } from '@/components/record/openAdded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { headRows } from './headRows';

interface EnteredCommunity extends CommunityHead {
  buildHeight?: string;
  /** Codes of city, area and business circle joined by "|". */
  cityCode?: string;
  addressInfo?: Partial<MapAddress>;
}

/** Enters a community that the platform doesn't know yet. */
export function AddCommunity({ route, navigation }: ScreenProps<'AddCommunity'>) {
  const { unsaved, keep, save, saving, leave } = useSave<EnteredCommunity>(route);
  const [place, setPlace] = useState(unsaved?.cityCode);
  const initCity = useInitCity(place);
  const form = useRef<FormHandle<EnteredCommunity>>(null);

  const add = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    save(values, {
      fetchName: 'addCommunity',
      params: newCommunity(values),
      success(id) {
        Toast.show('新增成功');
        leave(() => openAdded(navigation, 'CommunityDetail', id));
      },
    });
  };
  const change = (values: EnteredCommunity) => {
    keep(values);
    setPlace(values.cityCode);
  };

  return (
    <EditorPage title="小区新增" goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={({ residentialQuartersName }) => addCommunityForm(initCity, residentialQuartersName)}
        unsaved={unsaved}
        changeValue={(_key, _value, values) => change(values)}
      />
    </EditorPage>
  );
}

const newCommunity = ({ addressInfo, cityCode, ...values }: EnteredCommunity): NewCommunity => ({
  ...values,
  ...addressInfo,
  ...toPlace(cityCode),
});

/** The address is searched by the name, in the place that is chosen. */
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
