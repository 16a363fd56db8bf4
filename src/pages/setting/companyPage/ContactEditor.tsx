/*
 * Edits a page's contact block in a sheet. valuesOf turns the stored block into form values, with
 * city, area and business circle as one joined string, and regionKeys takes that string apart
 * again on saving and adds the names. The region picked so far is also kept in local state,
 * because the map field needs it for its starting city before anything is saved.
 */
import { useState } from 'react';
import type { Names } from '@/api/record/names';
import type { ContactBlock } from '@/api/record/organization/companyDetail';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { MapAddress } from '@/components/form/place/AddressSearch';
import { useInitCity } from '@/components/form/place/useInitCity';
import type { FormFieldSchema } from '@/components/form/schema';
import { codesOf, toPlace, toPlaceValue } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { contactChange, type PageOwner } from './pageChange';

interface ContactValues {
  url?: string;
  phone?: string;
  /** Codes of city, area and business circle joined by "|". */
  cityCode: string;
  addressInfo?: Partial<MapAddress>;
}

interface ContactEditorProps {
  page: PageOwner;
  /** The contact data when the sheet opened. */
  block?: ContactBlock;
  visible: boolean;
  onClose(): void;
}

export function ContactEditor({ page, block = {}, visible, onClose }: ContactEditorProps) {
  const opened = valuesOf(block);
  // Undefined means that no region was picked in this opening, and the stored one is used instead.
  const [region, setRegion] = useState<string>();
  const initCity = useInitCity(region ?? opened.cityCode);
  // Every name that has been loaded, among them those that the region's field asks for.
  const names = useNames([]);
  // isKnown asks for a loaded name for every code, since regionKeys can only send names that are
  // already there.
  return (
    <FormSheet<ContactValues>
      visible={visible}
      title="联系我们"
      about={JSON.stringify(page.params)}
      forms={contactForm(initCity)}
      opened={opened}
      isKnown={({ cityCode }) => codesOf(toPlace(cityCode)).every((code) => names[code])}
      follow={(_, { cityCode }) => {
        setRegion(cityCode);
        return undefined;
      }}
      save={(_, write, onto) => {
        // cityCode is taken out because it holds the joined codes here, while a ContactBlock keeps
        // the region in six keys. If it is missing or empty, no region keys are added.
        const { cityCode, ...changes } = onto();
        write(contactChange(page, { ...changes, ...(cityCode && regionKeys(cityCode, names)) }));
      }}
      onClose={() => {
        // Otherwise a region picked and then dropped could still set the map's city at the next
        // opening.
        setRegion(undefined);
        onClose();
      }}
    />
  );
}

function valuesOf({ addressInfo, ...block }: ContactBlock): ContactValues {
  // A location needs both coordinates: with only a latitude, addressInfo is left out, and the
  // address goes with it. Number turns a stored '31.2' into 31.2.
  const { address, latitude, longitude } = addressInfo ?? {};
  return {
    ...block,
    cityCode: toPlaceValue(block),
    ...(latitude &&
      longitude && { addressInfo: { address, latitude: Number(latitude), longitude: Number(longitude) } }),
  };
}

/** All keys of the region, also empty ones, so that nothing of the old region stays. */
function regionKeys(chosen: string, names: Names): Partial<ContactBlock> {
  const { cityCode, areaCode, businessCode } = toPlace(chosen);
  const nameOf = (code = '') => names[code]?.name;
  return {
    cityCode,
    areaCode,
    businessCode,
    cityName: nameOf(cityCode),
    areaName: nameOf(areaCode),
    businessName: nameOf(businessCode),
  };
}

const contactForm = (initCity: string): FormFieldSchema<ContactValues>[] => [
  { type: 'cardTextInput', key: 'url', label: '网址', required: true, keyboardType: 'url' },
  { type: 'cardTextInput', key: 'phone', label: '电话', required: true, keyboardType: 'phone-pad' },
  { type: 'cardCity', key: 'cityCode', label: '公司地址', required: true, level: 3 },
  { type: 'cardMap', key: 'addressInfo', label: '公司详细地址', required: true, cutAddress: true, initCity },
];
