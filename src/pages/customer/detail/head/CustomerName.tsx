import { useWindowDimensions } from 'react-native';
import { Txt } from '@/components/ui/Txt';

const longest = 15;
/** What the bar needs beside the name: the way back, the score and the tutorials. */
const besideName = 166;

/** The name as the page's title; `hidden` it only keeps its room. */
export function CustomerName({ name = '', hidden }: { name?: string; hidden?: boolean }) {
  const { width } = useWindowDimensions();
  return (
    <Txt
      size={16}
      bold
      numberOfLines={1}
      aria-hidden={hidden}
      style={[{ maxWidth: width - besideName, lineHeight: 22 }, hidden && { color: 'transparent' }]}
    >
      {name.length > longest ? `${name.slice(0, longest)}...` : name || '—'}
    </Txt>
  );
}
