/*
 * Lets the user choose a place level by level in a sheet and hands it to the caller on
 * confirmation. The cities are loaded outside the sheet's content, which holds the unfinished
 * choice and the level whose list is open. Each choice builds a new place and moves on to the next
 * level, and the codes in it are looked up for the names on the tabs. Until the confirm button is
 * pressed, neither the caller nor the history learns of a choice.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TallSheet } from '@/components/ui/dialog/TallSheet';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useNames } from '../useNames';
import { CityHistory } from './CityHistory';
import { CityIndexList } from './CityIndexList';
import { PlaceTabs } from './PlaceTabs';
import { codesOf, type Place, type PlaceLevel, toPlace, toPlaceValue } from './place';
import { SubCodeList } from './SubCodeList';
import { useCitys } from './useCitys';

interface SheetProps {
  title?: string;
  /** Codes of city, area and business circle joined by "|", as far as chosen. */
  value?: string;
  /** How deep the choice goes. */
  level?: PlaceLevel;
  /** The choice may stop at any level once a city is chosen. */
  changeOnSelected?: boolean;
  /** Levels that can't be chosen anew. */
  disabledKey?: readonly ('city' | 'area')[];
  /** The `Authorization` header for requests before sign-in. */
  token?: string;
  /** The caller closes the picker. */
  onClose(): void;
}

/** With `multiple` each opening starts empty and hands back a record, for callers that collect places. */
type Outcome = { multiple?: false; onChange(value: string): void } | { multiple: true; onChange(place: Place): void };

type CityPickerProps = SheetProps & Outcome & { visible: boolean };

/** Chooses a place: a city and, where asked for, its area and business circle. */
export function CityPicker({ visible, ...props }: CityPickerProps) {
  // Called here so that loading starts when the picker is mounted, even while `visible` is false.
  const { citys, retry } = useCitys(visible, props.token);
  return (
    <TallSheet visible={visible} onClose={props.onClose}>
      <Sheet {...props} citys={citys} retry={retry} />
    </TallSheet>
  );
}

type Loaded = Pick<ReturnType<typeof useCitys>, 'citys' | 'retry'>;

function Sheet({ citys, retry, value, level = 1, token, onClose, ...props }: SheetProps & Outcome & Loaded) {
  const { title = '标题', changeOnSelected, disabledKey = [] } = props;
  // Worked out on each drawing, but used just for the first state and when `value` changes.
  const start = props.multiple ? {} : toPlace(value);
  const [place, setPlace] = useKeptState('place', start);
  const names = useNames(codesOf(place), token);
  const [active, setActive] = useKeptState('active', levelOf(start, level));
  const [startedFrom, setStartedFrom] = useState(value);
  // A new value from outside replaces the unfinished choice. Setting state while drawing makes
  // React draw again at once, before the old choice reaches the screen; `startedFrom` has to be
  // set too, or this would repeat without end.
  if (value !== startedFrom) {
    setStartedFrom(value);
    setPlace(start);
    setActive(levelOf(start, level));
  }

  // The next level is capped by `level`: where only a city is asked for, choosing one gives min(2,
  // 1) = 1 and the city list stays open.
  const choose = (chosen: Place, next: number) => {
    setPlace(chosen);
    setActive(Math.min(next, level) as PlaceLevel);
  };
  // The place is built anew with the city alone, because an area or business circle of the former
  // city would no longer fit. From the history `next` is 1, which keeps the city list open.
  const chooseCity = (cityCode: string, next = 2) => choose({ cityCode }, next);
  // Keeps the city and drops the business circle, which belonged to the former area.
  const chooseArea = (areaCode: string, next = 3) => choose({ cityCode: place.cityCode, areaCode }, next);
  // Going back to a chosen level chooses its code again and so drops what lies below: with
  // 320500|320571, the city's tab leaves 320500. A level without a code is just opened.
  const reopen = (tab: PlaceLevel) => {
    if (tab === 1 && place.cityCode) chooseCity(place.cityCode, 1);
    else if (tab === 2 && place.areaCode) chooseArea(place.areaCode, 2);
    else setActive(tab);
  };
  // Callers that collect places get the record, and the history stays as it is. For the others the
  // city is remembered before the codes are joined.
  const confirm = () => {
    if (props.multiple) return props.onChange(place);
    remember(place.cityCode);
    props.onChange(toPlaceValue(place));
  };

  // The code that must be there before confirming: at level 2 that is index 1, the area. With an
  // open end the city is enough.
  const done = changeOnSelected ? place.cityCode : [place.cityCode, place.areaCode, place.businessCode][level - 1];
  return (
    <>
      <View style={styles.header}>
        <Txt size={16} numberOfLines={1} accessibilityRole="header">
          {title}
        </Txt>
        <Touch onPress={onClose} style={styles.close} accessibilityLabel="关闭">
          <X size={20} color={colors.c9} />
        </Touch>
      </View>
      {!disabledKey.includes('city') && <CityHistory citys={citys} onChoose={(code) => chooseCity(code, 1)} />}
      {level > 1 && (
        <PlaceTabs
          place={place}
          level={level}
          active={active}
          names={names}
          open={changeOnSelected ? '全部' : '请选择'}
          disabledKey={disabledKey}
          onPress={reopen}
        />
      )}
      <View style={styles.body}>
        {active === 1 && retry && retryLine(retry)}
        {active === 1 && !retry && (
          <CityIndexList citys={citys} cityCode={place.cityCode} changeCityCode={chooseCity} />
        )}
        {active === 2 && (
          <SubCodeList pid={place.cityCode} value={place.areaCode} changeValue={chooseArea} token={token} />
        )}
        {active === 3 && (
          <SubCodeList
            pid={place.areaCode}
            value={place.businessCode}
            changeValue={(businessCode) => choose({ ...place, businessCode }, 3)}
            token={token}
          />
        )}
      </View>
      <BottomActions disabled={!done} onLeft={onClose} onRight={confirm} />
    </>
  );
}

/**
 * The level to open at is the deepest one chosen: 1|12 opens the areas even at level 3. No code
 * gives 1, and three codes at level 2 give 2.
 */
const levelOf = (place: Place, deepest: PlaceLevel) =>
  Math.max(1, Math.min(codesOf(place).length, deepest)) as PlaceLevel;

/**
 * Puts the city first and removes its earlier entry, so it stands there once: 9 chosen after [2,
 * 9] gives [9, 2]. Codes are compared as text, since an entry may be a number.
 */
function remember(cityCode?: string) {
  if (!cityCode) return;
  const { cityHistorys = [] } = store.getState().commonInfo;
  const others = cityHistorys.filter((code) => String(code) !== cityCode);
  store.dispatch(updateInfo({ cityHistorys: [cityCode, ...others] }));
}

const styles = StyleSheet.create({
  header: { height: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 52 },
  close: { position: 'absolute', right: 0, height: 52, justifyContent: 'center', paddingHorizontal: 16 },
  body: { flex: 1 },
});
