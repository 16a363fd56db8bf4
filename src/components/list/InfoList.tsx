import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';

export interface InfoRow {
  key: string;
  label?: string;
  value?: string | number | null;
  /** What a missing value reads, in place of "—". */
  missing?: string;
  /** The value is a password or a key: it only shows that there is one. */
  masked?: boolean;
  hidden?: boolean;
  hiddenLabel?: boolean;
  /** Its share of the line, "50%" for two rows side by side. It takes more before its value breaks. */
  width?: DimensionValue;
  /** False puts the value under the label. */
  inLine?: boolean;
  /** In place of the value's text. */
  renderValue?: ReactNode;
  showCopy?: boolean;
  /** The most lines of a long text; without it all of it is shown. */
  numberOfLines?: number;
}

interface InfoListProps {
  infos?: readonly (InfoRow | false | null | undefined)[];
  paddingTop?: number;
  /** At the sides; none in a card that has room of its own. */
  paddingH?: number;
}

/** Always of the same length, which tells nothing of the value's. */
const mask = '******';
/**
 * A figure stays on one line with its unit, below the label if there is no room beside it, and so do coordinates, times
 * and long numbers. Words take as many lines as they need.
 */
const figure = /^[-+\d](\S{0,14}|[\w.:至-]{0,24})$/;

/** The labels and values of a detail section. */
export function InfoList({ infos = [], paddingTop = 10, paddingH = 10 }: InfoListProps) {
  return (
    // Phones work out the least width of a row from all the room there is, so the list has no padding of its own.
    <View style={{ paddingTop, paddingHorizontal: paddingH }}>
      <View style={styles.list}>{infos.map((info) => info && !info.hidden && <Row key={info.key} info={info} />)}</View>
    </View>
  );
}

function Row({ info }: { info: InfoRow }) {
  const { label, hiddenLabel, width = '100%', inLine = true, missing = '—' } = info;
  const isKnown = info.value !== undefined && info.value !== null && info.value !== '';
  const known = info.masked ? mask : info.value;
  const value = isKnown ? known : missing;
  const isFigure = figure.test(String(value));
  return (
    <View
      style={[
        styles.row,
        inLine ? styles.inLine : styles.stacked,
        inLine && isFigure && styles.wrap,
        { minWidth: width },
      ]}
    >
      {!hiddenLabel && (
        <Txt color="c9" style={styles.label}>
          {label}：
        </Txt>
      )}
      {info.renderValue ?? (
        <View style={styles.value}>
          {isFigure ? (
            <FitTxt style={styles.text}>{value}</FitTxt>
          ) : (
            <Txt color={isKnown ? 'c3' : 'c9'} numberOfLines={info.numberOfLines} style={styles.text}>
              {value}
            </Txt>
          )}
          {info.showCopy && isKnown && <CopyMark text={String(value)} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { maxWidth: '100%', paddingBottom: 10, paddingRight: 8 },
  inLine: { flexDirection: 'row', alignItems: 'flex-start' },
  wrap: { flexWrap: 'wrap' },
  stacked: { gap: 10 },
  label: { flexShrink: 0 },
  // Beside a longer row it stays on the line of its label.
  value: { flexShrink: 1, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 6 },
  // A long address breaks before it pushes its mark out.
  text: { flexShrink: 1, minWidth: 0 },
});
