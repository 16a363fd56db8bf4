/*
 * Draws one row of a category tree and, while it is expanded, calls itself for the children. It
 * holds no state: which categories are open and which children are loaded comes from the owner,
 * and each tap goes back to it through toggle, rename or addTo. On the way down depth falls by one
 * and level rises by one, so depth ends the tree and level sets the look.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { KvDict } from '@/api/record/setting/kvDict';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CategoryNodeProps {
  category: KvDict;
  /** How many levels are left, with this one: at 1 a category can have no children. */
  depth: number;
  /** The loaded children of each category, by its id. */
  below: Record<string, KvDict[]>;
  expanded: readonly string[];
  toggle(category: KvDict): void;
  rename(category: KvDict): void;
  addTo(category: KvDict): void;
  level?: number;
}

const indent = 16;
/**
 * Width of the arrow, and also the extra padding of a row that has none, so that names line up by
 * level.
 */
const arrowRoom = 24;
/**
 * Indexed by level, so a tree may have at most three levels before a name is left without a shade.
 */
const shades = ['c3', 'c6', 'c9'] as const;

/** A category and, while it is expanded, those below it. */
export function CategoryNode({ category, level = 0, ...tree }: CategoryNodeProps) {
  // isChildren tells that there is something to open. Without it the arrow's place stays but is
  // empty and disabled.
  const { id, name, isChildren } = category;
  const isExpanded = tree.expanded.includes(id);
  const isLeaf = tree.depth === 1;
  const Arrow = isExpanded ? ChevronDown : ChevronRight;
  // With the arrow, names begin at 36 on level 0 and at 52 on level 1. A leaf on level 1 has no
  // arrow but a padding of 12 + 16 + 24, which is 52 too. An expanded category whose children are
  // not loaded yet draws just its own row.
  return (
    <>
      <View
        style={[styles.row, { paddingLeft: 12 + level * indent + (isLeaf ? arrowRoom : 0) }, level > 0 && styles.below]}
      >
        {!isLeaf && (
          <Touch
            disabled={!isChildren}
            hitSlop={12}
            style={styles.arrow}
            accessibilityLabel={isChildren ? `${isExpanded ? '收起' : '展开'}${name}` : undefined}
            onPress={() => tree.toggle(category)}
          >
            {isChildren && <Arrow size={16} color={colors.c9} />}
          </Touch>
        )}
        <Txt color={shades[level]} style={styles.name}>
          {name}
        </Txt>
        <Touch style={styles.action} accessibilityLabel={`编辑${name}`} onPress={() => tree.rename(category)}>
          <Pencil size={16} color={colors.c9} />
        </Touch>
        {!isLeaf && (
          <Touch style={styles.action} accessibilityLabel={`在${name}下新增`} onPress={() => tree.addTo(category)}>
            <Plus size={18} color={colors.primary} />
          </Touch>
        )}
      </View>
      {isExpanded &&
        tree.below[id]?.map((child) => (
          <CategoryNode key={child.id} {...tree} category={child} depth={tree.depth - 1} level={level + 1} />
        ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  below: { borderTopWidth: 1, borderTopColor: colors.cf6 },
  arrow: { width: arrowRoom, height: 24, justifyContent: 'center' },
  name: { flex: 1 },
  action: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
