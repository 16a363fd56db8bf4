/*
 * Takes a keyword in the upper line and a building and room in the lower one, and passes them to
 * the filters through `changeValue`. Typing a keyword only asks for suggestions; the filters
 * change when it is submitted or cleared. Building and room are kept as a draft and applied
 * together, after a pause or when a box loses the focus. While a draft stands, the boxes show it
 * in place of `value`.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useBackPress } from '@/components/ui/screen/leave/useBackPress';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors } from '@/components/ui/theme';
import { keepsFocus } from './keepsFocus';
import type { SecondHouseValues } from './secondHouseFilters';

interface SecondHouseSearchHeaderProps {
  value: SecondHouseValues;
  /**
   * Gets only the fields that change, either the keyword or building and room together.
   */
  changeValue(part: SecondHouseValues): void;
  /** Whether the keyword is being typed. */
  isFocus: boolean;
  setIsFocus(isFocus: boolean): void;
  /** Looks for communities to suggest. */
  getResult(text: string): void;
}

/**
 * Milliseconds without a key press before building and room are applied.
 */
const typingPause = 500;

/** Searches listings by keyword or community, building and room. */
export function SecondHouseSearchHeader({ value, changeValue, isFocus, ...props }: SecondHouseSearchHeaderProps) {
  const { setIsFocus, getResult } = props;
  /** Text that isn't in the filters yet; it is dropped when something else is chosen meanwhile. */
  const [typed, setTyped] = useState<{ text: string; over: SecondHouseValues }>();
  // Building and room as typed but not applied; undefined when nothing waits.
  const [typedPlace, setTypedPlace] = useState<Pick<SecondHouseValues, 'buildingName' | 'roomNumber'>>();
  // One timer for both boxes, so a key press in either restarts the pause.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Compared by identity: the caller must keep the same `value` object until a filter changes, or
  // the typed text would vanish at the next render.
  const keyword = typed?.over === value ? typed.text : (value.fuzzyObj?.text ?? '');
  const { buildingName = '', roomNumber = '' } = typedPlace ?? value;
  // Without this, a pause still running at unmount would change the filters afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  // The first press of the back button only closes the keyboard; the next one ends the focus, and the suggestions with
  // it.
  useBackPress(isFocus, Keyboard.dismiss);

  const type = (text: string) => {
    setTyped({ text, over: value });
    getResult(text);
  };
  // Going through `type` also withdraws the suggestions for the old text; the null then takes the
  // keyword out of the filters.
  const clear = () => {
    type('');
    changeValue({ fuzzyObj: null });
  };
  // The null `id` makes it a free text, even where the text shown is the name of a community
  // chosen before.
  const search = () => {
    Keyboard.dismiss();
    changeValue({ fuzzyObj: { text: keyword, id: null } });
  };
  // Runs on the timer with its own `place`, and on blur with the draft. Stopping the timer keeps a
  // draft from being applied twice, and a blur without a draft changes nothing.
  const apply = (place = typedPlace) => {
    clearTimeout(timer.current);
    setTypedPlace(undefined);
    if (place) changeValue(place);
  };
  // Completes the part with what the other box shows: after building "3", typing room "03" gives
  // both, so neither is lost when they are applied.
  const typePlace = (part: typeof typedPlace) => {
    const place = { buildingName, roomNumber, ...part };
    setTypedPlace(place);
    clearTimeout(timer.current);
    // `place` is passed on because this `apply` belongs to the render before the key press, and
    // its default would lack the last character.
    timer.current = setTimeout(() => apply(place), typingPause);
  };

  return (
    <ShadowBox radius={10} style={styles.box}>
      <View style={styles.line}>
        <Search size={16} color={colors.caf} />
        <Input
          value={keyword}
          placeholder="关键词/房源名称"
          returnKeyType="search"
          onChangeText={type}
          onSubmitEditing={search}
          onFocus={() => {
            // The suggestions may belong to an earlier text, so they are asked for again on return
            // to a filled box.
            if (keyword) getResult(keyword);
            setIsFocus(true);
          }}
          onBlur={() => setIsFocus(false)}
        />
        {Boolean(keyword) && (
          <Touch {...keepsFocus} hitSlop={8} accessibilityLabel="清空搜索" onPress={clear}>
            <CircleX size={16} color={colors.caf} />
          </Touch>
        )}
        {isFocus && (
          <Touch hitSlop={6} {...keepsFocus} style={styles.button} onPress={search}>
            <Txt size={12} color="cf">
              搜索
            </Txt>
          </Touch>
        )}
      </View>
      <View style={[styles.line, styles.place]}>
        <Input
          centred
          value={buildingName}
          placeholder="输入楼栋"
          onChangeText={(text) => typePlace({ buildingName: text })}
          // Applied later, it would replace a keyword that is being typed by then.
          onBlur={() => apply()}
        />
        <View style={styles.divider} />
        <Input
          centred
          value={roomNumber}
          placeholder="输入房号"
          onChangeText={(text) => typePlace({ roomNumber: text })}
          onBlur={() => apply()}
        />
      </View>
    </ShadowBox>
  );
}

/**
 * `centred` marks the building and room boxes and picks their keyboard too. Props passed in can
 * replace the defaults, except `style`, which is set last.
 */
const Input = ({ centred, ...props }: TextInputProps & { centred?: boolean }) => (
  <TxtInput
    placeholderTextColor={colors.caf}
    // Rooms are called "8A" too.
    keyboardType={centred ? 'numbers-and-punctuation' : 'default'}
    {...props}
    style={[styles.input, centred && styles.centred]}
  />
);

const styles = StyleSheet.create({
  box: { height: 88, backgroundColor: colors.cf },
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  place: { borderTopWidth: 1, borderColor: colors.cf6 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 14,
    color: colors.c3,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  centred: { textAlign: 'center' },
  divider: { width: 1, height: 14, backgroundColor: '#e5e5e5' },
  button: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 12, backgroundColor: colors.primary },
});
