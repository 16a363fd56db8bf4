import type { ViewProps } from 'react-native';

/** For buttons shown only while a text box has the focus: in a browser, a press would end the focus and hide them. */
export const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;
