/*
 * Draws one keyword with its price and match mode, and reports presses through handlers without
 * keeping any state. The upper row is one checkbox for the selection; the removing and editing
 * buttons lie outside it, so they don't toggle it.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { PromoKeyword } from '@/api/record/marketing/campaign';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { matchModeName } from './bids';

/**
 * The owner of the list holds the selection and binds the handlers to this keyword, which is why
 * they take no arguments.
 */
interface NewKeywordCardProps {
  /**
   * The `price` is shown as it is, with no fallback to a unit price; a missing `mode` reads 默认.
   */
  info: PromoKeyword;
  isSelected: boolean;
  toggle(): void;
  edit(): void;
  remove(): void;
}

/** A keyword in `AddKeywords`, where it can still be changed or removed. */
export const NewKeywordCard = ({ info, isSelected, toggle, edit, remove }: NewKeywordCardProps) => (
  <Card apart>
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={info.keyword}
      style={styles.line}
      onPress={toggle}
    >
      <SelectMark isActive={isSelected} />
      <Txt numberOfLines={3} style={styles.keyword}>
        {info.keyword}
      </Txt>
      <Txt bold color="primary">
        {info.price}
      </Txt>
    </Touch>
    <View style={styles.line}>
      <View style={styles.mode}>
        <TagChip bgColor={colors.bg3} color={colors.primary}>
          {matchModeName(info.mode)}
        </TagChip>
      </View>
      <Touch accessibilityLabel={`移除${info.keyword}`} hitSlop={10} onPress={remove}>
        <Trash size={16} color={colors.red} />
      </Touch>
      <Touch accessibilityLabel={`编辑${info.keyword}`} hitSlop={10} onPress={edit}>
        <Pencil size={16} color={colors.primary} />
      </Touch>
    </View>
  </Card>
);

/**
 * `keyword` and `mode` take up the free width of their rows, which keeps the price and the two
 * buttons at the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32 },
  keyword: { flex: 1 },
  mode: { flex: 1, flexDirection: 'row', paddingLeft: 30, marginRight: 10 },
});
