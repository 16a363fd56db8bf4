import { type Ref, type RefObject, use, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { device } from '@/platform/device';
import { KeptContext } from './dialog/useKeptState';
import { useTextStyle } from './textScale';
import { font } from './theme';

const isIos = device.system === 'ios';

/**
 * Every text box on screen. Names and codes stay as they are typed: the system neither capitalises nor corrects them.
 */
export function TxtInput({ ref, style, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  const box = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => box.current as TextInputInstance);
  const limited = { ...props, ...useLimit(props) };
  return (
    <TextInput
      autoCapitalize="none"
      // Android doesn't correct single lines anyway, and with `false` it might offer no Chinese characters.
      autoCorrect={isIos && !props.multiline ? false : undefined}
      inputAccessoryViewButtonLabel={endLabel(props)}
      {...limited}
      ref={box}
      autoFocus={useAutoFocus(box, props.autoFocus)}
      onChangeText={(text) => limited.onChangeText?.(seen(text, props.multiline))}
      allowFontScaling={false}
      style={useTextStyle([font, style])}
    />
  );
}

/**
 * The number pads of iPhones have no key to end with; a button above them does it. It would be missing if a used box of
 * several lines, which iOS takes again for one line, had the same label.
 */
function endLabel({ multiline, returnKeyType }: TextInputProps) {
  if (multiline) return '收起';
  return returnKeyType === 'next' ? '下一项' : '完成';
}

/**
 * Leaves out what is pasted unseen: the marks around numbers from an iPhone's contacts, and the line breaks that Android
 * keeps in a box of one line.
 */
function seen(text: string, multiline = false): string {
  const unmarked = text.replace(/[\u202A-\u202E\u2066-\u2069]/g, '');
  return multiline ? unmarked : unmarked.replace(/[\r\n]/g, '');
}

/**
 * Answers whether the system may give the focus. On Android it would do so before the window of a popup has the focus,
 * and then the keyboard stays away.
 */
function useAutoFocus(box: RefObject<TextInputInstance | null>, wanted = false): boolean {
  const isInPopup = use(KeptContext) !== undefined;
  const [isLate] = useState(wanted && isInPopup && Platform.OS === 'android');
  useEffect(() => {
    if (!isLate) return;
    const timer = setTimeout(() => box.current?.focus(), 300);
    return () => clearTimeout(timer);
  }, [box, isLate]);
  return wanted && !isLate;
}

/**
 * Android also cuts what the app puts into the box, and tells nobody: a longer text from before would lose its end.
 *
 * iPhones also count the letters that a Chinese character is typed with, so that a box for four would never take the
 * fourth. There the box shows all that is typed until it is left, while its owner only hears what fits.
 */
function useLimit({ value = '', maxLength, keyboardType, ...heard }: TextInputProps): TextInputProps {
  const [typed, setTyped] = useState({ all: value, fitting: value });
  if (maxLength === undefined) return {};
  if (!isIos) return { maxLength: Math.max(maxLength, value.length) };
  if (keyboardType) return {};
  return {
    maxLength: undefined,
    value: value === typed.fitting ? typed.all : value,
    onChangeText(all) {
      // What was too long before loses nothing to an edit; an emoji isn't cut in half.
      const fitting = all.slice(0, Math.max(maxLength, value.length)).replace(/[\uD800-\uDBFF]$/, '');
      setTyped({ all, fitting });
      heard.onChangeText?.(fitting);
    },
    onBlur(event) {
      setTyped({ all: typed.fitting, fitting: typed.fitting });
      heard.onBlur?.(event);
    },
  };
}
