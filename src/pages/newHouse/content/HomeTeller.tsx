/*
 * Lays out the head of a story: picture, name, a line filled by the caller, and the report mark.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BuyerShowRecord } from '@/api/record/newHouse/userContent';
import { ReportMark } from '@/components/record/comment/ContentFrame';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface HomeTellerProps {
  /**
   * Visitors' records are passed in as well, so nothing beyond `avatar` and `name` is read from
   * it.
   */
  told: BuyerShowRecord;
  /** Below the name. */
  children: ReactNode;
}

/** The buyer or visitor who tells of a home. */
export const HomeTeller = ({ told: { avatar, name }, children }: HomeTellerProps) => (
  <View style={styles.row}>
    <Avatar size={40} photo={avatar} />
    <View style={styles.texts}>
      <Txt bold numberOfLines={1}>
        {name || '匿名用户'}
      </Txt>
      <View style={styles.line}>{children}</View>
    </View>
    <ReportMark />
  </View>
);

/**
 * `flex: 1` on the texts keeps a long name from pushing the mark out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
