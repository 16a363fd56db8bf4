import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { TxtInput } from '@/components/ui/TxtInput';
import { useTextScale } from '@/components/ui/textScale';
import { colors } from '@/components/ui/theme';
import { device } from '@/platform/device';

export interface FilterSearchInputProps {
  /** Read when the field is created. */
  initValue?: string;
  /** Called with the text once typing has paused, and at once when it is emptied. */
  handleChange(text: string): void;
  /** Called at once with each change, before the text is told. */
  onEdit?(): void;
  placeholder?: string;
  /** Milliseconds of the pause. */
  delay?: number;
  small?: boolean;
  hiddenBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function FilterSearchInput({ initValue = '', handleChange, delay = 300, ...look }: FilterSearchInputProps) {
  const { placeholder = '请输入搜索内容', small, hiddenBorder, style } = look;
  const [text, setText] = useState(initValue);
  const [focused, setFocused] = useState(false);
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  // Beside other filters there is little room: in large letters the placeholder would be cut off.
  const fitting = (width - start) / placeholder.length / useTextScale();
  const hintSize = Math.max(smallest, Math.min(size, fitting));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(handleChange);
  useEffect(() => {
    latest.current = handleChange;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  const edit = (edited: string) => {
    setText(edited);
    clearTimeout(timer.current);
    look.onEdit?.();
  };
  const type = (typed: string) => {
    edit(typed);
    // iPhones also tell the letters that a Chinese character is typed with.
    const isUnfinished = device.system === 'ios' && /[a-z]$/.test(typed);
    timer.current = setTimeout(() => latest.current(typed), isUnfinished ? 1000 : delay);
  };
  const clear = () => {
    edit('');
    handleChange('');
  };

  return (
    <View style={[styles.field, { height: small ? 32 : 40 }, hiddenBorder && styles.plain, style]}>
      <TxtInput
        value={text}
        onChangeText={type}
        placeholder={placeholder}
        placeholderTextColor={colors.c9}
        returnKeyType="search"
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        // Letters that change their size while a Chinese character is typed may end it on iPhones.
        style={[styles.input, { fontSize: text || focused ? size : hintSize }]}
      />
      <Touch onPress={clear} style={styles.icon} accessibilityLabel={text ? '清空搜索' : '搜索'}>
        {text ? <CircleX size={16} color={colors.caf} /> : <Search size={16} color={colors.caf} />}
      </Touch>
    </View>
  );
}

const [size, smallest] = [14, 10] as const;
/** The empty room before the text. */
const start = 14;

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: '#ddd', borderRadius: 20 },
  plain: { borderColor: 'transparent' },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingLeft: start,
    paddingVertical: 0,
    color: colors.c3,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  /** The icon's empty edge overlaps the field, whose text needs the room on narrow phones. */
  icon: { width: 40, height: '100%', marginLeft: -10, alignItems: 'center', justifyContent: 'center' },
});
