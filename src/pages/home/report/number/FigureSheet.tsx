import type { ReactNode } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { Empty } from '@/components/list/Empty';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';

interface FigureSheetProps {
  visible: boolean;
  /** The number of rows stands after it. */
  title: string;
  record: LoadedRecord<readonly unknown[]>;
  onClose(): void;
  /** The rows. */
  children: ReactNode;
}

/** What a figure of the report counts. */
export function FigureSheet({ visible, title, record, onClose, children }: FigureSheetProps) {
  const height = useWindowDimensions().height * 0.8;
  return (
    <Popup visible={visible} title={`${title}(${record.data?.length ?? '—'})`} backToClose onClose={onClose}>
      <ScrollView style={{ maxHeight: height }} contentContainerStyle={{ minHeight: 240, paddingBottom: 24 }}>
        <WhenLoaded record={record}>{record.data?.length ? children : <Empty />}</WhenLoaded>
      </ScrollView>
    </Popup>
  );
}
