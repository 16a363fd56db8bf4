/*
 * Shows the other names of a house on one cut line and offers a button to unfold them only if they
 * don't fit. An invisible copy of the text, laid out without a line limit, reports its height, and
 * that decides about the button. Once unfolded, the text stays so until the component is mounted
 * anew.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aliasLine } from '@/components/record/house/houseFacts';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

interface AliasLineProps {
  /** Joined by "|". */
  alias?: string;
  /** Called with the name that was tapped. */
  onPress?(name: string): void;
}

/**
 * Both the text style and the measurement use it: one line of 18 stays below the limit of 27, two
 * lines of 36 exceed it.
 */
const lineHeight = 18;

/** What else a house is called: one line, until somebody wants to read all of it. */
export function AliasLine({ alias, onPress }: AliasLineProps) {
  const [isLong, setIsLong] = useState(false);
  const [unfolded, setUnfolded] = useState(false);
  // Without a handler, or without names to split, the plain text from `aliasLine` is shown.
  const names = onPress && alias ? <TappedNames names={alias.split('|')} onPress={onPress} /> : aliasLine(alias);

  if (unfolded)
    return (
      <View>
        <Txt size={12} color="c9" style={styles.text}>
          别名/备案名称：
        </Txt>
        <Txt size={12} color="c6" style={styles.text}>
          {names}
        </Txt>
      </View>
    );
  return (
    <View style={styles.row}>
      <Txt size={12} color="c9" numberOfLines={1} style={[styles.text, styles.line]}>
        别名/备案名：{names}
      </Txt>
      {isLong && (
        <Touch hitSlop={10} onPress={() => setUnfolded(true)}>
          <Txt size={12} color="primary" style={styles.text}>
            展开
          </Txt>
        </Touch>
      )}
      {/* The whole text, invisible, to be measured: a browser doesn't tell where a line was cut. */}
      <View
        aria-hidden
        style={styles.whole}
        onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > 1.5 * lineHeight)}
      >
        <Txt size={12} style={styles.text}>
          别名/备案名：{aliasLine(alias)}
        </Txt>
      </View>
    </View>
  );
}

const TappedNames = ({ names, onPress }: { names: readonly string[]; onPress(name: string): void }) =>
  names.map((name, i) => (
    <Fragment key={name}>
      {i > 0 && '、'}
      <Txt size={12} color="c6" onPress={() => onPress(name)}>
        {name}
      </Txt>
    </Fragment>
  ));

/**
 * `whole` spans the full row and takes no room in it, so the button's appearance doesn't change
 * what is measured.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { lineHeight },
  line: { flex: 1 },
  whole: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
