import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { useTextStyle } from './textScale';

/** Every text box on screen. */
export const TxtInput = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput {...props} allowFontScaling={false} style={useTextStyle(style)} />
);
