import { type Ref, useState } from 'react';
import { TextInput, type TextInputInstance, type TextInputProps } from 'react-native';
import { device } from '@/platform/device';
import { useTextStyle } from './textScale';

const isIos = device.system === 'ios';

/**
 * Every text box on screen. Names and codes stay as they are typed: the system neither capitalises nor corrects them.
 */
export const TxtInput = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) => (
  <TextInput
    autoCapitalize="none"
    // Android doesn't correct single lines anyway, and with `false` it might offer no Chinese characters.
    autoCorrect={isIos && !props.multiline ? false : undefined}
    // The number pads of iPhones have no key to end with; a button above them does it.
    inputAccessoryViewButtonLabel={props.returnKeyType === 'next' ? '下一项' : '完成'}
    {...props}
    {...useLimit(props)}
    allowFontScaling={false}
    style={useTextStyle(style)}
  />
);

/**
 * iPhones also count the letters that a Chinese character is typed with, so that a box for four would never take the
 * fourth. There the box shows all that is typed until it is left, while its owner only hears what fits.
 */
function useLimit({ value = '', maxLength, keyboardType, ...heard }: TextInputProps): TextInputProps {
  const [typed, setTyped] = useState({ all: value, fitting: value });
  if (!isIos || keyboardType || maxLength === undefined) return {};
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
