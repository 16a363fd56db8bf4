import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { NetError } from '@/components/list/NetError';
import { colors } from '@/components/ui/theme';
import type { LoadedRecord } from './useRecord';

export type RecordState = Pick<LoadedRecord<unknown>, 'data' | 'loading' | 'error' | 'refresh'>;

interface WhenLoadedProps {
  /** Missing when there is nothing to wait for. */
  record?: RecordState;
  /** Stands where the record will be, in place of a spinner. */
  skeleton?: ReactNode;
  children: ReactNode;
}

/** What is drawn of a record once it is there; until then the wait, or why it failed and the way to try again. */
export function WhenLoaded({ record, skeleton, children }: WhenLoadedProps) {
  if (!record || record.data) return children;
  if (record.error !== undefined)
    return <NetError message={record.error} refresh={record.refresh} busy={record.loading} />;
  if (!record.loading) return children;
  return skeleton ?? <ActivityIndicator color={colors.primary} style={styles.loading} />;
}

const styles = StyleSheet.create({ loading: { flexGrow: 1, justifyContent: 'flex-start', marginTop: 120 } });
