import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { ExceptionType } from '@/api/record/attendance/attendanceFigures';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { hoursOf } from './hoursOf';

/** What a tile shows: one figure, or two that belong together. */
export interface FigureTile<Key extends string> {
  label: string;
  key: Key;
  second?: Key;
  /** The unit of the second figure. */
  unit?: string;
  /** The tab of `AttendanceDetail` that a tap opens. */
  tab?: ExceptionType;
}

interface FigureTilesProps<Key extends string> {
  tiles: readonly FigureTile<Key>[];
  figures?: Partial<Record<Key, number>>;
  loadedAt?: Date;
  onOpen(tab?: ExceptionType): void;
}

/** Figures of attendance; a tap on one opens the days that it counts. */
export function FigureTiles<Key extends string>({ tiles, figures = {}, loadedAt, onOpen }: FigureTilesProps<Key>) {
  const textOf = (key: Key) => {
    const figure = figures[key] || 0;
    return key === 'averageWorkingHours' ? hoursOf(figure) : figure;
  };
  return (
    <View style={styles.tiles}>
      <Grid
        columns={2}
        items={tiles.map(({ label, key, second, unit, tab }) => (
          <Touch key={label} style={styles.tile} onPress={() => onOpen(tab)}>
            <FitTxt size={16} bold style={styles.value}>
              {textOf(key)}
              {second && (
                <Txt size={16} style={styles.plain}>
                  /{textOf(second)}
                  {unit && <Txt size={12}>{unit}</Txt>}
                </Txt>
              )}
            </FitTxt>
            <Txt size={12} color="c6" style={styles.label}>
              {label}
            </Txt>
          </Touch>
        ))}
      />
      <Txt size={12} color="c9">
        统计截止：{dayjs(loadedAt).format('YYYY-MM-DD HH:mm')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { padding: spacings.page, backgroundColor: colors.cf },
  /** Grows to the height of the tile beside it. */
  tile: {
    flexGrow: 1,
    minHeight: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: 8,
  },
  value: { maxWidth: '100%' },
  label: { textAlign: 'center' },
  plain: { fontWeight: 'normal' },
});
