import { useWindowDimensions } from 'react-native';
import { shortened } from '@/api/value/format';
import { Txt } from '@/components/ui/Txt';

const longest = 15;
/** The width of the bar's other parts: the back button, the score and the tutorials. */
const besideName = 156;
const sizes = [16, 14] as const;

/** The name as the page's title, smaller if it is too long; with `hidden` it is invisible, but takes the same space. */
export function CustomerName({ name = '', hidden }: { name?: string; hidden?: boolean }) {
  const room = useWindowDimensions().width - besideName;
  const shown = shortened(name, longest) || '—';
  return (
    <Txt
      size={sizes.find((size) => size * Math.min(name.length, longest) <= room) ?? 12}
      bold
      numberOfLines={1}
      aria-hidden={hidden}
      style={[{ maxWidth: room, lineHeight: 22 }, hidden && { color: 'transparent' }]}
    >
      {shown}
    </Txt>
  );
}
