import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { usePictureWait } from './pictureWaits';
import { StatLoadingMask } from './StatLoadingMask';

interface ReportCardProps {
  Icon: LucideIcon;
  title: string;
  /** Shown at the right end of the title. */
  right?: ReactNode;
  /** Shown above the figures, also while they load. */
  head?: ReactNode;
  /** The record that the figures come from. */
  record?: Pick<LoadedRecord<unknown>, 'data' | 'loading' | 'error' | 'refresh'>;
  children: ReactNode;
}

/** A section of the report, which loads by itself. */
export const ReportCard = ({ Icon, title, right, head, record, children }: ReportCardProps) => (
  <Card apart style={styles.card}>
    <View style={styles.titleRow}>
      <Icon size={18} color={colors.primary} />
      <Txt size={16} bold style={styles.title} accessibilityRole="header">
        {title}
      </Txt>
      {right}
    </View>
    {head}
    <WithFigures record={record}>{children}</WithFigures>
  </Card>
);

/** Covers figures while they load, and offers to try again if that fails. */
export function WithFigures({ record, children }: Pick<ReportCardProps, 'record' | 'children'>) {
  usePictureWait(Boolean(record?.loading));
  const hasFailed = record && !record.data && record.error !== undefined;
  return (
    <>
      {hasFailed ? retryLine(record.refresh) : children}
      {record?.loading && <StatLoadingMask />}
    </>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', gap: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 28 },
  title: { flex: 1 },
});
