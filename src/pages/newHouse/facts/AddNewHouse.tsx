import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Form, type FormHandle } from '@/components/form/Form';
import { MapPreview } from '@/components/form/place/MapPreview';
import type { FormFieldSchema } from '@/components/form/schema';
import { placeLine } from '@/components/record/house/houseFacts';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { openAdded } from '@/components/record/openAdded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { CommunityChooseField } from './CommunityChooseField';

interface EnteredNewHouse {
  community?: CommunityRecord;
  averagePrice?: string;
  deliveryTime?: string;
}

/** Enters a project in one of the communities that have none. */
export function AddNewHouse({ route, navigation, title }: ScreenProps<'AddNewHouse'>) {
  const { unsaved, keep, save, saving, leave } = useSave<EnteredNewHouse>(route);
  const form = useRef<FormHandle<EnteredNewHouse>>(null);

  const add = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    const { community, deliveryTime = '', averagePrice } = values;
    if (!community) return Toast.show('请选择小区');
    save(values, {
      fetchName: 'addNewHouse',
      params: { averagePrice, deliveryTime, residentialQuarterNo: community.residentialQuarterNo },
      success(id) {
        Toast.show('新增成功');
        leave(() => openAdded(navigation, 'NewHouseDetail', id));
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={({ community }) => addNewHouseForms(community)}
        unsaved={unsaved}
        changeValue={(_key, _value, values) => keep(values)}
      />
    </EditorPage>
  );
}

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
