/*
 * Draws a column of page types as one flat list: the groups, and right below the open one its
 * pages. The chosen type belongs to the caller; which group is open and which is pinned is kept
 * here. A press on a closed group pins it, opens it and chooses its first page, so that the choice
 * is in the part now shown.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type PageGroup, seoPageTypes } from './seoPageTypes';

interface SeoTypeTreeProps {
  activeType: string;
  setType(type: string): void;
}

/** The types of pages in groups, of which at most one is expanded. */
export function SeoTypeTree({ activeType, setType }: SeoTypeTreeProps) {
  const [open, setOpen] = useState<string>();
  // The group that stays in sight while the others scroll.
  const [pinned, setPinned] = useState<string>();
  // Flat rather than nested, since `stickyHeaderIndices` counts the direct children of the scroll
  // view.
  const rows = seoPageTypes.flatMap((group) => [
    { ...group, isTop: true },
    ...(group.key === open ? (group.children ?? []) : []).map((page) => ({ ...page, isTop: false })),
  ]);
  // Looked up on each render because indexes shift: with groups A, B, C and A open over two pages,
  // C is at 4, and at 2 once a press on it has closed A. Before the first press it is -1, and no
  // row sticks. `isTop` keeps a page with the same key from matching.
  const pinnedAt = rows.findIndex(({ key, isTop }) => isTop && key === pinned);

  // A press on the open group closes it and leaves the type alone. A group without children closes
  // whichever is open and is itself the type. A page changes the type and nothing else.
  const press = ({ key, children, isTop }: PageGroup & { isTop: boolean }) => {
    if (isTop) setPinned(key);
    if (isTop) setOpen(children && key !== open ? key : undefined);
    if (!children) setType(key);
    else if (key !== open && children[0]) setType(children[0].key);
  };

  return (
    <ScrollView
      style={styles.column}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={pinnedAt < 0 ? [] : [pinnedAt]}
    >
      {rows.map((row) => {
        const { key, label, children } = row as PageGroup;
        // A group with children is never active itself, so it can still be pressed to close. It is
        // marked as the holder of the active page instead, even while closed.
        const isActive = !children && key === activeType;
        const holdsActive = children?.some((page) => page.key === activeType);
        const Chevron = key === open ? ChevronDown : ChevronRight;
        return (
          <View key={`${row.isTop}${key}`}>
            <Touch
              disabled={isActive}
              accessibilityState={{ selected: isActive, expanded: children && key === open }}
              style={[styles.row, holdsActive && styles.holder, isActive && styles.active]}
              onPress={() => press(row)}
            >
              {children && <Chevron size={12} color={holdsActive ? colors.bg1 : colors.c9} />}
              <Txt size={12} color={isActive ? 'primary' : 'c3'} numberOfLines={1} style={styles.label}>
                {label}
              </Txt>
            </Touch>
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: 110, flexGrow: 0, flexShrink: 0, backgroundColor: colors.cf },
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    backgroundColor: colors.cf,
  },
  holder: { backgroundColor: colors.cf6 },
  active: { backgroundColor: colors.bg3 },
  label: { flexShrink: 1 },
});
