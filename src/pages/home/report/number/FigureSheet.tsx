/*
 * Shows the rows of a loaded record in a popup whose height follows their number. The caller
 * supplies the record, the row height and the drawing of a row; `visible` and `onClose` go
 * straight to the popup.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';

interface FigureSheetProps<Row> {
  visible: boolean;
  /** The sheet adds the number of rows. */
  title: string;
  record: LoadedRecord<readonly Row[]>;
  rowHeight: number;
  renderRow(row: Row): ReactNode;
  onClose(): void;
}

/**
 * Space below the last row, counted in the sheet's height as well.
 */
const end = 24;

/** Lists what a figure of the report counts. */
export function FigureSheet<Row>({ title, record, rowHeight, renderRow, ...sheet }: FigureSheetProps<Row>) {
  const window = useWindowDimensions();
  const rows = record.data ?? [];
  // At least 240, at most 80% of the window. With a window of 800 and rows of 64, 3 rows give 240,
  // 5 give 344 and 20 give 640.
  const height = Math.min(window.height * 0.8, Math.max(240, rows.length * rowHeight + end));
  // The title shows a dash until there is data, but 0 for an empty list.
  return (
    <Popup {...sheet} title={`${title}(${record.data?.length ?? '—'})`} backToClose>
      <View style={{ height, flexShrink: 1 }}>
        <WhenLoaded record={record}>
          {rows.length ? (
            <StaticRecyclerList infos={rows} height={rowHeight} paddingB={end} renderItem={renderRow} />
          ) : (
            <Empty />
          )}
        </WhenLoaded>
      </View>
    </Popup>
  );
}
