/*
 * Pins a narrow column of buttons to the lower right of its parent, with a toggle on top that
 * folds the others away. Whether it is open is its own state, so it starts open whenever it is
 * mounted. The parent only decides whether there is a button for adding, by passing `add` or not.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Floats over a list: the tutorial, a new campaign where the list offers it, and the export, which does nothing yet. */
export function MarketingToolbar({ add }: { add?(): void }) {
  const [expanded, setExpanded] = useState(true);
  // Stands below `useState`, since React needs the hooks of a component called in the same order
  // in every render, with no return before them.
  if (pushToAndroid) return null;
  // The arrow shows what a tap will do: down folds the bar, up unfolds it. The name has a capital
  // because JSX takes lower-case names for built-in elements.
  const Arrow = expanded ? ChevronDown : ChevronUp;
  return (
    <View style={styles.bar}>
      <Touch
        accessibilityLabel={expanded ? '收起' : '展开'}
        style={styles.toggle}
        onPress={() => setExpanded(!expanded)}
      >
        <Arrow size={16} color={colors.primary} />
      </Touch>
      {expanded && (
        <>
          <View style={styles.line}>
            <LearnGuideButton
              type="marking"
              text="教程"
              textSize={10}
              row={false}
              height={50}
              paddingL={0}
              paddingR={0}
            />
          </View>
          {add && <Tool icon={CirclePlus} label="新增" onPress={add} />}
          <Tool icon={Upload} label="导出" />
        </>
      )}
    </View>
  );
}

/**
 * `icon` is renamed to `Icon` for use as a JSX element. The button looks the same with and without
 * `onPress`.
 */
const Tool = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress?(): void }) => (
  <Touch style={[styles.tool, styles.line]} onPress={onPress}>
    <Icon size={16} color={colors.primary} />
    <Txt size={10} color="primary">
      {label}
    </Txt>
  </Touch>
);

/**
 * Being absolute, the bar takes no room in the layout, so what lies under it keeps its size.
 * `line` draws only a top border, which parts an entry from the one above it; the toggle comes
 * first and has none.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 16,
    bottom: 64,
    width: 44,
    borderRadius: 8,
    backgroundColor: colors.bg4,
    boxShadow: '0 2px 8px rgba(0, 144, 255, 0.2)',
  },
  toggle: { height: 32, alignItems: 'center', justifyContent: 'center' },
  tool: { height: 50, alignItems: 'center', justifyContent: 'center', gap: 4 },
  line: { borderTopWidth: 1, borderColor: colors.cf },
});
