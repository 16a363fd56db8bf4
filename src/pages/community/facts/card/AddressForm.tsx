import { type RefObject, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { findAddress } from '@/api/mapService';
import type { ContributionRecord } from '@/api/record/community/communityDetail';
import { Form, type FormHandle } from '@/components/form/Form';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { useInitCity } from '@/components/form/place/useInitCity';
import type { FormFieldSchema } from '@/components/form/schema';
import { toPlaceValue } from '@/components/picker/city/place';
import { baiduText, gaodeText, readBaidu, readGaode } from '@/components/record/house/coordinates';
import { colors } from '@/components/ui/theme';

export interface AddressValues {
  /** Codes of city, area and business circle joined by "|". */
  cityCode: string;
  addressInfo?: Partial<MapAddress>;
  /** The coordinates of `addressInfo` as texts, in the systems of Baidu and of Gaode. */
  baidu: string;
  gaode: string;
}

interface AddressFormProps {
  form: RefObject<FormHandle<AddressValues> | null>;
  opened: AddressValues;
  values: Partial<AddressValues>;
  change(values: Partial<AddressValues>): void;
  limitedData?: ContributionRecord;
  searchText?: string;
}

/** The point that was typed, as long as it hasn't got its address. */
export function newPoint({ gaode, addressInfo }: Partial<AddressValues>) {
  const typed = readGaode(gaode);
  return gaodeText(typed) === gaodeText(addressInfo) ? undefined : typed;
}

/** The form for a position: chosen on the map, or typed as coordinates of Baidu or Gaode. The other two follow. */
export function AddressForm({ form, opened, values, change, limitedData, searchText }: AddressFormProps) {
  const initCity = useInitCity(values.cityCode);
  const typed = newPoint(values);
  const isFirstPoint = !gaodeText(opened.addressInfo);
  /** The first position doesn't replace the address that the community has; each later one does. */
  const placed = ({ address, ...point }: Partial<MapAddress>) => {
    const before = values.addressInfo?.address;
    return { ...values.addressInfo, ...point, address: isFirstPoint ? before || address : address || before };
  };
  useAddressOf(gaodeText(typed), (address) => {
    const addressInfo = placed({ ...typed, address });
    form.current?.updateData({ addressInfo });
    change({ addressInfo });
  });

  /** What changes in the other fields when one of them is changed, so that all three name the same position. */
  const follow = (key: keyof AddressValues, entered: Partial<AddressValues>): Partial<AddressValues> | undefined => {
    if (key === 'addressInfo') {
      const { addressInfo } = entered;
      const gaode = gaodeText(addressInfo);
      if (!addressInfo || gaode === gaodeText(values.addressInfo)) return { addressInfo: { ...addressInfo, ...typed } };
      return { addressInfo: placed(addressInfo), gaode, baidu: baiduText(addressInfo) };
    }
    if (key !== 'gaode' && key !== 'baidu') return;
    const point = key === 'gaode' ? readGaode(entered.gaode) : readBaidu(entered.baidu);
    return key === 'gaode' ? { baidu: baiduText(point) } : { gaode: gaodeText(point) };
  };

  return (
    <View style={styles.form}>
      <Form
        ref={form}
        forms={addressForm(initCity, searchText)}
        defaultValue={opened}
        unsaved={values}
        limitedData={limitedData && addressLimits(limitedData)}
        follow={follow}
        changeValue={(_key, _value, entered) => change(entered)}
      />
    </View>
  );
}

/** Looks up the address of typed coordinates after a pause in typing; `tell` gets undefined if there is none. */
function useAddressOf(coordinates: string, tell: (address?: string) => void) {
  const onFound = useEffectEvent(tell);
  useEffect(() => {
    const point = readGaode(coordinates);
    if (!point) return;
    let isNewest = true;
    const timer = setTimeout(async () => {
      const found = await findAddress(point);
      if (isNewest) onFound(found?.address);
    }, 1000);
    return () => {
      isNewest = false;
      clearTimeout(timer);
    };
  }, [coordinates]);
}

/** What the user may change. Each field lists several values, of which only the first ones form one address. */
function addressLimits(given: ContributionRecord): { [Key in keyof AddressValues]?: unknown } {
  const firstOf = (field: string) => given[field]?.[0];
  const [cityCode, areaCode, businessCode] = ['cityCode', 'areaCode', 'businessCode'].map((field) =>
    String(firstOf(field) ?? ''),
  );
  const place = { longitude: firstOf('longitude'), latitude: firstOf('latitude') };
  return {
    ...(cityCode && { cityCode: toPlaceValue({ cityCode, areaCode, businessCode }) }),
    addressInfo: { ...place, address: firstOf('address') },
    ...(gaodeText(place) && { gaode: [gaodeText(place)], baidu: [baiduText(place)] }),
  };
}

// Numeric keyboards of phones have no colon.
const coordinates = { type: 'cardTextInput', keyboardType: 'numbers-and-punctuation' } as const;

const addressForm = (initCity: string, searchText?: string): FormFieldSchema<AddressValues>[] => [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      { type: 'cardCity', key: 'cityCode', label: '所在地址', level: 3, disabledKey: ['city'], required: true },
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
  { type: 'cardGroup', key: 'b', items: [{ ...coordinates, key: 'baidu', label: '百度坐标' }] },
  { type: 'cardGroup', key: 'c', items: [{ ...coordinates, key: 'gaode', label: '高德坐标' }] },
];

const styles = StyleSheet.create({ form: { paddingTop: 10, backgroundColor: colors.bg } });
