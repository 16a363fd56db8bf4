import type { ScrollViewProps } from 'react-native';
import { ScrollView } from '../scroll/ScrollView';

/** The scroll area of a page with text boxes: iPhones would leave the one that is typed in under the keyboard. */
export const FormScroll = (props: ScrollViewProps) => <ScrollView automaticallyAdjustKeyboardInsets {...props} />;
