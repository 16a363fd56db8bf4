import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The corner in which a photo's label stands. */
export type Corner = 'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight';

interface PosterGridProps {
  /** The width of the poster. */
  width: number;
  renderPhoto(slot: string, corner: Corner): ReactNode;
}

interface CellProps {
  width: number;
  height?: number;
  gap?: number;
  children: ReactNode;
}

/** A place for a photo with a margin of `gap`. Without a height it takes the rest of the column. */
const Cell = ({ width, height, gap = 0, children }: CellProps) => (
  <View style={[{ width, height, padding: gap }, height === undefined && styles.rest]}>{children}</View>
);

/** Four squares, with their labels in the inner corners. */
function PosterGridOne({ width, renderPhoto }: PosterGridProps) {
  const side = width / 2 - 11;
  const cells = [
    ['1-1', 'bottomRight'],
    ['1-2', 'bottomLeft'],
    ['1-3', 'topRight'],
    ['1-4', 'topLeft'],
  ] as const;
  return (
    <View style={styles.wrap}>
      {cells.map(([slot, corner]) => (
        <Cell key={slot} width={side} height={side} gap={6}>
          {renderPhoto(slot, corner)}
        </Cell>
      ))}
    </View>
  );
}

/** A wide photo above two squares. */
function PosterGridTwo({ width, renderPhoto }: PosterGridProps) {
  const side = width / 2 - 11;
  return (
    <View style={styles.wrap}>
      <Cell width={width - 22} height={side} gap={6}>
        {renderPhoto('2-1', 'topLeft')}
      </Cell>
      <Cell width={side} height={side} gap={6}>
        {renderPhoto('2-2', 'topLeft')}
      </Cell>
      <Cell width={side} height={side} gap={6}>
        {renderPhoto('2-3', 'topLeft')}
      </Cell>
    </View>
  );
}

/** A large square with two small ones below it, beside three stacked photos. */
function PosterGridThree({ width, renderPhoto }: PosterGridProps) {
  const photos = width - 38;
  const big = photos * 0.6;
  const middle = photos * 0.4;
  const small = (big - 2) / 2;
  return (
    <View style={[styles.columns, { width: width - 34 }]}>
      <View style={[styles.column, { width: big }]}>
        <Cell width={big} height={big}>
          {renderPhoto('3-1', 'bottomRight')}
        </Cell>
        <View style={styles.pair}>
          <Cell width={small} height={small}>
            {renderPhoto('3-2', 'bottomRight')}
          </Cell>
          <Cell width={small} height={small}>
            {renderPhoto('3-3', 'bottomRight')}
          </Cell>
        </View>
      </View>
      <View style={[styles.column, { width: middle }]}>
        <Cell width={middle}>{renderPhoto('3-4', 'bottomRight')}</Cell>
        <Cell width={middle}>{renderPhoto('3-5', 'bottomRight')}</Cell>
        <Cell width={middle} height={middle}>
          {renderPhoto('3-6', 'bottomRight')}
        </Cell>
      </View>
    </View>
  );
}

export interface PosterTemplate {
  key: number;
  label: string;
  /** The colour at the top of the poster, which fades to white. */
  startColor: string;
  Grid: ComponentType<PosterGridProps>;
}

export const posterTemplates: readonly [PosterTemplate, PosterTemplate, PosterTemplate] = [
  { label: '模板一', key: 1, startColor: 'rgba(209, 235, 255, 1)', Grid: PosterGridOne },
  { label: '模板二', key: 2, startColor: 'rgba(202, 215, 255, 1)', Grid: PosterGridTwo },
  { label: '模板三', key: 3, startColor: 'rgba(202, 243, 255, 1)', Grid: PosterGridThree },
];

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center' },
  column: { gap: 4 },
  pair: { flexDirection: 'row', justifyContent: 'space-between' },
  rest: { flex: 1 },
});
