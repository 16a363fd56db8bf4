import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import SquareMinus from 'lucide-react-native/icons/square-minus';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { SelectMode } from './useSelection';

interface SelectFooterProps {
  selectMode?: SelectMode;
  /** How many rows are loaded. */
  total: number;
  selected: number;
  disabled?: boolean;
  toggleData(kind: 'all' | 'none'): void;
  onClose?(): void;
  onConfirm?(): void;
}

/** The bar under a list in which rows are chosen. */
export function SelectFooter({ selectMode, total, selected, disabled, ...props }: SelectFooterProps) {
  const isAll = selected > 0 && selected >= total;
  const OtherMark = selected ? SquareMinus : Square;
  const Mark = isAll ? SquareCheck : OtherMark;
  return (
    <FootBar style={styles.bar}>
      {selectMode !== 'single' && (
        <>
          <Touch onPress={() => props.toggleData(isAll ? 'none' : 'all')} style={styles.all}>
            <Mark size={18} color={selected ? colors.primary : colors.cc} />
            <Txt>全选（{total}）</Txt>
          </Touch>
          <Txt size={12} color="c9">
            已选{selected}个
          </Txt>
        </>
      )}
      <Touch onPress={props.onClose} style={styles.cancel}>
        <Txt color="primary">取消</Txt>
      </Touch>
      <Button square label="确定" disabled={disabled} onPress={props.onConfirm} style={styles.ok} />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: spacings.page,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 36, marginRight: 8 },
  cancel: { height: 36, justifyContent: 'center', paddingHorizontal: 16 },
  ok: { flex: 1 },
});
