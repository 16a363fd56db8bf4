/*
 * Lays out one message of the conversation: the user's own at the right with their avatar, an
 * answer at the left without one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

interface HelperBubbleProps {
  /** The message is the user's, and stands on the right. */
  self?: boolean;
  children: ReactNode;
}

export const HelperBubble = ({ self, children }: HelperBubbleProps) => (
  <View style={[styles.row, self && styles.own]}>
    <View style={[styles.bubble, self ? styles.ownBubble : styles.answer]}>{children}</View>
    {self && <Avatar size={36} />}
  </View>
);

/**
 * The nearly square corner points to the speaker: top right for the user, top left for an answer.
 * A bubble takes at most 80% of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  own: { justifyContent: 'flex-end' },
  bubble: { maxWidth: '80%', padding: 12, borderRadius: 12 },
  ownBubble: { borderTopRightRadius: 2, backgroundColor: '#D5EBFF' },
  answer: { borderTopLeftRadius: 2, backgroundColor: colors.cf, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)' },
});
