/*
 * Shows a fixed conversation: a greeting with suggestions, then the sample messages, each in a
 * `HelperBubble`, above the input bar. Nothing is sent or loaded. While the screen is mounted it
 * keeps a flag in the store that hides the button leading here, and shortly after opening it
 * scrolls to the end of the conversation.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { HelperBubble } from './HelperBubble';
import { HelperInputBar } from './HelperInputBar';
import { sampleMessages } from './sampleMessages';

/**
 * The texts are also the React keys of their rows, so they must differ from each other.
 */
const suggestions = ['写一个楼盘简介', '写一个楼盘点评'];

/** A preview of the writing assistant: what it can be asked, and how it answers. */
export function Helper({ navigation }: ScreenProps<'Helper'>) {
  // Becomes the top margin of the row of buttons, while the coloured backdrop starts at the very
  // top of the page.
  const barHeight = useAppInfo((info) => info.barHeight);
  const scroll = useRef<ScrollViewInstance>(null);
  // Tied to mounting, not to focus: with the empty dependency list it runs once, and its cleanup
  // runs when the screen is removed.
  useEffect(() => {
    // Hides the floating button that leads here.
    store.dispatch(updateInfo({ hiddenHelper: true }));
    // The delay leaves the greeting in view for a second before the list moves. The ref is read
    // only when the timer fires, by which time the list has been mounted.
    const timer = setTimeout(() => scroll.current?.scrollToEnd({ animated: true }), 1000);
    // Undoes both steps. The flag lives in the shared store and would otherwise outlast this
    // screen.
    return () => {
      clearTimeout(timer);
      store.dispatch(updateInfo({ hiddenHelper: false }));
    };
  }, []);
  // The backdrop comes first and is placed absolutely, so it takes no room and the later elements
  // are drawn over it. The list fills what the two bars leave.
  return (
    <Page immersion>
      <LinearGradient colors={['#CFE8FF', colors.cf]} style={styles.backdrop} />
      <View style={[styles.bar, { marginTop: barHeight }]}>
        <BackButton style={styles.mark} onPress={navigation.goBack} />
        <View style={styles.mark}>
          <Plus size={22} color={colors.primary} />
        </View>
      </View>
      <ScrollView ref={scroll} style={styles.scroll} contentContainerStyle={styles.content}>
        <HelperBubble>
          <Txt bold>Hi 我是TesmoraAI智能小助手</Txt>
          <Txt style={styles.text}>有什么可以帮您？</Txt>
          <Txt style={styles.text}>您可以试着问我：</Txt>
          {suggestions.map((suggestion) => (
            <View key={suggestion} style={styles.suggestion}>
              <Txt color="c6" style={styles.asked}>
                ”{suggestion}“
              </Txt>
              <Txt size={12} color="cf" style={styles.try}>
                去试试
              </Txt>
            </View>
          ))}
        </HelperBubble>
        {sampleMessages.map(({ id, self, text, showRefresh }) => (
          <View key={id} style={styles.message}>
            <HelperBubble self={self}>
              <Txt style={styles.text}>{text}</Txt>
            </HelperBubble>
            {showRefresh && (
              <Txt size={12} color="primary">
                换一个
              </Txt>
            )}
          </View>
        ))}
      </ScrollView>
      <HelperInputBar />
    </Page>
  );
}

/**
 * In a suggestion only the text may shrink, so a long one wraps while its label keeps its width.
 * The label's radius of 11 is half its line height, which rounds its ends; `overflow` clips the
 * background to that shape.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, height: 320 },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  mark: { width: 46, height: 44, alignItems: 'center', justifyContent: 'center' },
  scroll: { flex: 1 },
  content: { gap: 16, padding: spacings.page },
  message: { gap: 8 },
  text: { lineHeight: 22 },
  suggestion: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  asked: { flexShrink: 1 },
  try: {
    flexShrink: 0,
    paddingHorizontal: 10,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    backgroundColor: colors.primary,
  },
});
