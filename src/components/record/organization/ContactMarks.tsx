import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

/** A telephone and a message at the end of somebody's row; they take no taps. */
export const ContactMarks = () => (
  <View style={styles.marks}>
    {[Phone, MessageCircle].map((Icon) => (
      <View key={Icon.displayName} style={styles.mark}>
        <Icon size={14} color={colors.cf} />
      </View>
    ))}
  </View>
);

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
