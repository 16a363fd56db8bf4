/*
 * Floats a small column of buttons at the right edge of a list, which the user can fold down to
 * its arrow. Where `pushToAndroid` is set it renders nothing, and `toolbarRoom` shrinks to match,
 * so both must keep testing the same flag.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { FloatButton } from '@/components/ui/button/FloatButton';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { batchBarRoom } from './BatchActionBar';

/** Buttons that float over a list: tutorial, new campaign (with `add`), and export, which isn't built yet. */
export function MarketingToolbar({ add }: { add?(): void }) {
  // Starts unfolded. The state is local, so a toolbar that is mounted anew is unfolded again.
  const [expanded, setExpanded] = useState(true);
  // Stands after `useState` because hooks must run in the same order on every render.
  if (pushToAndroid) return null;
  // The arrow points the way the column will move: down to fold it, up to unfold it.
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
          {add && <FloatButton icon={CirclePlus} label="新增" style={styles.line} onPress={add} />}
          <FloatButton icon={Upload} label="导出" style={styles.line} />
        </>
      )}
    </View>
  );
}

/** The height that a list leaves free for the toolbar; builds without it only need room for the `BatchActionBar`. */
export const toolbarRoom = pushToAndroid ? batchBarRoom : 200;

/**
 * The toolbar's bottom of 64 clears the batch bar, which is 50 high at the foot of the same frame,
 * and leaves a gap of 14 between them. Lowering it below 50 would make the two overlap as soon as
 * a row is ticked.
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
  line: { borderTopWidth: 1, borderColor: colors.cf },
});
