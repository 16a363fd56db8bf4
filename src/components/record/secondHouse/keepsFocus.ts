import type { ViewProps } from 'react-native';

/** In a browser, pressing what shows only while a field has the focus would take the focus first, and with it what is pressed. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;
