import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface CodeRowProps {
  name: string;
  chosen: boolean;
  onPress(): void;
}

/** Fixed, so that lists of places can jump without measuring. */
export const codeRowHeight = 46;

export function CodeRow({ name, chosen, onPress }: CodeRowProps) {
  return (
    <Touch style={styles.row} onPress={onPress} accessibilityState={{ selected: chosen }}>
      <Txt color={chosen ? 'primary' : 'c3'} numberOfLines={1} style={styles.name}>
        {name}
      </Txt>
      {chosen && <Check size={18} color={colors.primary} />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    height: codeRowHeight,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: spacings.page,
    paddingRight: 40,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  name: { flex: 1 },
});
