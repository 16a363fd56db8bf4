/*
 * Shows the chosen place, or with `multiple` a chip for each of several, and opens a city picker
 * to choose one. Both kinds of value are first turned into a list of places, so that looking up
 * names and building labels works the same for them. The picker hands a string of codes to
 * `choose`, which reports it as it is for a single place, or as a record added to the list.
 * Removing a chip reports the list without that position.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { codesOf, type Place, type PlaceLevel, toPlace } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { chipRoom, RemovableChip } from '@/components/ui/tag/RemovableChip';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import { FieldAction } from '../FieldAction';
import { FieldFrame } from '../FieldFrame';
import { type FieldProps, isLocked, type Lockable } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

interface CityKeys extends Lockable {
  /** How deep the choice goes. */
  level?: PlaceLevel;
  /** Levels that can't be changed. */
  disabledKey?: readonly ('city' | 'area')[];
  /** The choice may stop at any level. */
  changeOnSelected?: boolean;
  marginB?: boolean;
}

type Value = string | readonly Place[];

/** With `multiple` a list of places in place of one. */
type CardCityProps = CityKeys &
  (({ multiple?: false } & FieldProps<string>) | ({ multiple: true } & FieldProps<readonly Place[]>));

/** A city with its area and business circle, as codes joined by "|"; or several, each a record of codes. */
export function CardCity(props: CardCityProps) {
  const { value, label, level, disabledKey, multiple, changeOnSelected, marginB } = props;
  // An empty value still gives a list of one, the place made from an empty string. That is why the
  // code below tests `value` before it uses `places`.
  const places = Array.isArray(value) ? (value as readonly Place[]) : [toPlace(value ? String(value) : '')];
  // One lookup covers the codes of all places.
  const names = useNames(places.flatMap(codesOf));
  const { hint, report } = useField<Value>(props, (chosen) => notChosen(props, chosen));
  // While this is undefined the picker isn't rendered at all; `false` renders it hidden.
  const [open, setOpen] = useOpenPicker(props.label);

  const locked = isLocked(props);
  // A code whose name isn't there stands for itself, so with only the first of two names found the
  // label reads like "name/code".
  const nameOf = (place: Place) =>
    codesOf(place)
      .map((code) => names[code]?.name ?? code)
      .join('/');
  const choose = (chosen: string) => {
    setOpen(false);
    report(multiple ? [...(value ? places : []), toPlace(chosen)] : chosen);
  };
  // The own entries come after the spread, so they win over props of the same name.
  const row = { ...props, hint, disabled: locked, onPress: () => setOpen(true) };

  return (
    <View style={marginB && styles.apart}>
      {multiple ? (
        <FieldFrame {...row} right={<FieldAction icon={Plus} label="添加" disabled={locked} />}>
          {value && places.length > 0 && (
            <View style={chipRoom}>
              {places.map((place, at) => (
                <RemovableChip
                  // biome-ignore lint/suspicious/noArrayIndexKey: a place may be listed twice
                  key={at}
                  label={nameOf(place)}
                  remove={() => report(places.filter((_, i) => i !== at))}
                />
              ))}
            </View>
          )}
        </FieldFrame>
      ) : (
        <ChoiceRow {...row} text={value ? places.map(nameOf).join() : undefined} />
      )}
      {open !== undefined && (
        <CityPicker
          visible={open}
          title={label}
          level={level}
          disabledKey={disabledKey}
          changeOnSelected={changeOnSelected}
          value={multiple || !value ? undefined : String(value)}
          onChange={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { marginBottom: 10 },
});
