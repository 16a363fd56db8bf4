/*
 * Draws the bar at the foot of the assistant's screen. Its one state says whether speaking or
 * typing is shown, and the hint, its alignment, the icon and the accessibility label all follow
 * from it.
 */
import Command from 'lucide-react-native/icons/command';
import Keyboard from 'lucide-react-native/icons/keyboard';
import Mic from 'lucide-react-native/icons/mic';
import Send from 'lucide-react-native/icons/send-horizontal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Shows that questions can be typed or spoken; neither is built yet. */
export function HelperInputBar() {
  // Starts with typing. The choice is local, so it is forgotten when the bar is unmounted.
  const [byVoice, setByVoice] = useState(false);
  // Shows the way that a press switches to, not the present one: a keyboard while speaking is
  // shown. The capital letter is needed, as JSX takes lower-case names for built-in elements.
  const Mark = byVoice ? Keyboard : Mic;
  return (
    <FootBar style={styles.bar}>
      <View style={styles.command}>
        <Command size={14} color={colors.primary} />
        <Txt size={12} color="primary">
          指令
        </Txt>
      </View>
      <View style={[styles.box, byVoice && styles.voice]}>
        <Txt color={byVoice ? 'c3' : 'cc'}>{byVoice ? '按住说话' : '输入框/按钮'}</Txt>
      </View>
      <Touch
        style={styles.mark}
        accessibilityLabel={byVoice ? '改用文字' : '改用语音'}
        onPress={() => setByVoice(!byVoice)}
      >
        <Mark size={22} color={colors.c6} />
      </Touch>
      <View style={styles.mark}>
        <Send size={22} color={colors.primary} />
      </View>
    </FootBar>
  );
}

/**
 * The middle box takes the width that the fixed marks leave. Its hint stands at the left for
 * typing and is centred for speaking.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingLeft: 12,
    paddingRight: 6,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.08)',
  },
  command: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: colors.bg3,
  },
  box: {
    flex: 1,
    height: 38,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.cf6,
  },
  voice: { alignItems: 'center' },
  mark: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center' },
});
