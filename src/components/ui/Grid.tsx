import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface GridProps {
  items?: readonly ReactNode[];
  columns?: number;
  /** Between the columns and, unless `marginB` is given, under each row. */
  gutter?: number;
  marginT?: number;
  marginB?: number;
}

/** Any number of views in columns of the same width. */
export function Grid({ items = [], columns = 3, gutter = 10, marginT = 0, marginB = gutter }: GridProps) {
  const [width, setWidth] = useState(0);
  const cell = width
    ? Math.floor(width / columns - Math.ceil((gutter * (columns - 1)) / columns))
    : (`${100 / columns}%` as const);
  return (
    <View style={styles.grid} onLayout={({ nativeEvent }) => setWidth(Math.floor(nativeEvent.layout.width))}>
      {items.map((item, i) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={i}
          style={{
            width: cell,
            marginLeft: width && i % columns ? gutter : 0,
            marginTop: marginT,
            marginBottom: marginB,
          }}
        >
          {item}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
