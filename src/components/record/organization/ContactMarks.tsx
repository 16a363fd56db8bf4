/*
 * Draws a row of small round buttons, one for each entry of `ways`; a press just calls `notYet`.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

/**
 * The buttons show only an icon, so the label is what a screen reader speaks. It is the React key
 * too, so labels must differ.
 */
const ways = [
  { label: '打电话', Icon: Phone },
  { label: '发消息', Icon: MessageCircle },
];

/** The buttons to contact somebody, at the end of their row. */
export const ContactMarks = () => (
  <View style={styles.marks}>
    {ways.map(({ label, Icon }) => (
      <Touch key={label} accessibilityLabel={label} hitSlop={4} style={styles.mark} onPress={notYet}>
        <Icon size={14} color={colors.cf} />
      </Touch>
    ))}
  </View>
);

/**
 * The gap of 8 is twice the `hitSlop` of 4, so neighbouring touch areas meet without overlapping.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: 8 },
  mark: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg2,
  },
});
