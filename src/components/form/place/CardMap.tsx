/*
 * Edits a point on the map together with its address. Tapping the frame opens `AddressSearch`,
 * whose result replaces the whole value; typing in the text box changes the address alone and
 * keeps the point. The box and the preview show only when both coordinates are there. `lockOf`
 * decides separately whether the frame and the text box are disabled, and `checkPlace` asks for an
 * address as well as a point if the field is required.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';
import { notChosen } from '../checks';
import { FieldFrame } from '../FieldFrame';
import { FieldInput } from '../FieldInput';
import { type FieldProps, isEmpty, type Lockable } from '../FieldProps';
import { type Failure, useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';
import { AddressSearch, type MapAddress } from './AddressSearch';
import { MapPreview } from './MapPreview';

interface MapKeys {
  /** Where the search starts without a point: the name of a city. */
  initCity?: string;
  /** What the search looks for when it opens. */
  searchText?: string;
  /** Keeps only the part of an address after the district. */
  cutAddress?: boolean;
}

/** An address with its point on the map. */
export function CardMap(props: MapKeys & Lockable & FieldProps<Partial<MapAddress>>) {
  const { value, label, initCity, searchText, cutAddress } = props;
  const { hint, report } = useField(props, (place) => checkPlace(props, place));
  const [open, setOpen] = useOpenPicker(props.label);
  const locked = lockOf(props);
  const choose = (place: MapAddress) => {
    // The search sheet leaves closing to its caller, so it is done here. The reported place brings
    // its own address, which takes the place of one typed by hand.
    setOpen(false);
    report(place);
  };
  return (
    <FieldFrame
      {...props}
      hint={hint}
      disabled={locked.point}
      onPress={() => setOpen(true)}
      right={<ChevronRight size={16} color={colors.caf} style={{ marginLeft: 'auto' }} />}
    >
      {value?.latitude && value.longitude ? (
        <View style={styles.body}>
          <View style={styles.address}>
            <MapPin size={16} color={colors.primary} />
            <FieldInput
              multiline
              accessibilityLabel={`${label ?? ''}地址`}
              placeholder="请输入地址信息"
              value={value.address}
              disabled={locked.address}
              style={styles.text}
              onChangeText={(address) => report({ ...value, address })}
            />
          </View>
          <MapPreview x={value.longitude} y={value.latitude} />
        </View>
      ) : null}
      {open !== undefined && (
        <AddressSearch
          visible={open}
          initValue={value ?? undefined}
          initCity={initCity}
          searchText={searchText}
          cutAddress={cutAddress}
          onChange={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </FieldFrame>
  );
}

/**
 * Reports a missing choice first and only then a missing address. In both cases the hint under the
 * field is the same text as the message. A field that isn't required may keep a point without an
 * address.
 */
function checkPlace(props: FieldProps<unknown>, place?: Partial<MapAddress> | null): Failure | undefined {
  const failure = notChosen(props, place);
  if (failure) return { ...failure, hint: failure.message };
  const hint = '请输入地址信息';
  return props.required && !place?.address ? { message: hint, hint } : undefined;
}

/**
 * The point and the address are locked separately: each can be changed only if the lock data lists its stored value.
 */
function lockOf({ limitedInfo, initData }: Lockable) {
  // Without lock data or without stored data nothing is locked.
  if (isEmpty(limitedInfo) || isEmpty(initData)) return { point: false, address: false };
  const free = limitedInfo as Partial<MapAddress>;
  const { longitude, latitude, address } = initData as Partial<MapAddress>;
  // Compares as numbers, so a stored "120.60" equals a listed 120.6. An empty stored value never
  // locks, while a stored one that isn't listed does, because `Number(undefined)` is NaN and
  // differs from every number.
  const differs = (stored?: number, listed?: number) => !isEmpty(stored) && Number(stored) !== Number(listed);
  // One differing coordinate locks the whole point: stored 120.6 and 31.3 against listed 120.6 and
  // 31.4 differ in latitude. The address is compared as it stands, so if it is listed unchanged,
  // it stays free.
  return {
    point: differs(longitude, free.longitude) || differs(latitude, free.latitude),
    address: !isEmpty(address) && address !== free.address,
  };
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 12, paddingBottom: 12 },
  text: { flex: 1 },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.cf9,
  },
});
