/*
 * Draws a round button over the screen and, until it is used that day, a tip beside it. Both run
 * the same `open`, which notes the day in the store and asks for the assistant's page. The noted
 * day alone decides on the tip, so it goes away after the first tap without any state here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Bot from 'lucide-react-native/icons/bot-message-square';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { emitRefresh } from '@/store/emitRefresh';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * Shared by the tip and its arrow, which have to look like one shape.
 */
const bubble = '#383F63';

/** The floating button of the writing assistant, with a tip until the assistant is first used that day. */
export function AiHelperEntry() {
  const hidden = useAppInfo((info) => info.hiddenHelper);
  const today = useToday();
  // Compares days instead of keeping a flag, so the tip returns on a new day and nothing has to be
  // reset.
  const unused = useAppInfo((info) => info.aiTipsTime !== today);
  // Stands below the hooks, which React needs to be called in the same order on each render.
  if (hidden) return null;

  const open = () => {
    // Later taps on the same day would store the same value again, so they skip the dispatch.
    if (unused) store.dispatch(updateInfo({ aiTipsTime: today }));
    emitRefresh('navigation', { path: 'Helper' });
  };
  return (
    <>
      {unused && (
        <View style={styles.tip}>
          <View style={styles.arrow} />
          <Txt size={12} color="cf" style={styles.text}>
            楼盘简介/点评不知道怎么写？试试TesmoraAI小助手吧~
          </Txt>
          <Touch onPress={open} style={styles.try}>
            <Txt size={12} color="cf">
              去试试
            </Txt>
          </Touch>
        </View>
      )}
      <Touch onPress={open} style={styles.entry} accessibilityLabel="智能小助手">
        <LinearGradient colors={['#7982AD', '#383F63']} end={{ x: 1, y: 1 }} style={styles.circle}>
          <Bot size={24} color={colors.cf} />
        </LinearGradient>
      </Touch>
    </>
  );
}

/**
 * The button's lower edge is 150 above the bottom and the tip's upper edge 142, which leaves 8 for
 * the arrow of height 6. The arrow is 10 wide and 20 from the right, so its centre is at 25, the
 * middle of the button of width 50.
 */
const styles = StyleSheet.create({
  entry: { position: 'absolute', right: spacings.page, bottom: 150 },
  circle: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  tip: {
    position: 'absolute',
    right: spacings.page,
    // Places the top edge below the arrow, however high the tip is.
    bottom: 142,
    transform: [{ translateY: '100%' }],
    width: 280,
    minHeight: 48,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: bubble,
  },
  text: { flex: 1, lineHeight: 17 },
  try: {
    minHeight: 20,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: colors.primary,
  },
  // A triangle that points at the button.
  arrow: {
    position: 'absolute',
    top: -6,
    right: 20,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderBottomWidth: 6,
    borderColor: 'transparent',
    borderBottomColor: bubble,
  },
});
