/*
 * Edits a community's address in a sheet and writes it as place codes, an address text and one
 * point. `addressValues` shapes the record twice: for opening the sheet, and on saving for the
 * record that was just read, to which `onto` applies the edit. The form's handle lives here
 * because both the save and `AddressForm` need it.
 */
import { useRef } from 'react';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import type { FormHandle } from '@/components/form/Form';
import { toPlace, toPlaceValue } from '@/components/picker/city/place';
import { baiduText, gaodeText, readGaode } from '@/components/record/house/coordinates';
import { readFirst } from '@/store/readFirst';
import { AddressForm, type AddressValues, newPoint } from './AddressForm';
import type { CardSheet, CommunityFacts } from './FactsCard';

type AddressEditorProps = CardSheet & Omit<CommunityFacts, 'isStale'>;

/** Edits where a community is: by a place on the map, or by coordinates. */
export function AddressEditor({ residentialQuarterNo, detailInfo, limitedData, ...sheet }: AddressEditorProps) {
  const form = useRef<FormHandle<AddressValues>>(null);
  const opened = addressValues(detailInfo);
  return (
    <EditorSheet<AddressValues>
      {...sheet}
      about={residentialQuarterNo}
      opened={opened}
      isKnown={(values) => !newPoint(values)}
      save={(_, write, onto) => {
        // These values only decide whether a save may happen; what is written comes from `onto`
        // below.
        const values = checkedValues(form.current);
        if (!values) return;
        // Only the Gaode text is tested, because the point that is saved is read from it.
        if (!readGaode(values.gaode)) return Toast.show('请输入合法的高德坐标');
        write({
          fetchName: 'editCommunityAddress',
          params: { residentialQuarterNo },
          // Saving overwrites the whole address.
          readFirst: readFirst('communityDetail', { residentialQuarterNo }, (now) => {
            // `baidu` is left out on purpose: it names the same position, and longitude and
            // latitude come from `gaode` alone.
            const { cityCode, addressInfo, gaode } = onto(addressValues(now));
            return { ...toPlace(cityCode), address: addressInfo?.address, ...readGaode(gaode) };
          }),
        });
      }}
    >
      {(values, change) => (
        <AddressForm
          form={form}
          opened={opened}
          values={values}
          change={change}
          limitedData={limitedData}
          searchText={detailInfo.residentialQuartersName}
        />
      )}
    </EditorSheet>
  );
}

function addressValues(community: CommunityDetail): AddressValues {
  const { longitude, latitude, address } = community;
  // Missing, empty, unreadable and zero coordinates all become undefined: "116.4" gives 116.4,
  // while "" gives 0 and then undefined.
  const point = { longitude: Number(longitude) || undefined, latitude: Number(latitude) || undefined };
  // Without an address and a longitude the key `addressInfo` is absent altogether, rather than
  // holding an object of undefined values.
  return {
    cityCode: toPlaceValue(community),
    ...((address || point.longitude) && { addressInfo: { ...point, address } }),
    baidu: baiduText(community),
    gaode: gaodeText(community),
  };
}
