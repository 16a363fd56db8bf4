/*
 * Shows groups of cities as one flat list, in which headers and cities are rows of the same
 * height. A scroll target is therefore a row's index times that height, and nothing has to be
 * measured. The letter strip reports positions among the groups, which `headers` turns into
 * positions among the rows. The chosen code belongs to the caller; what is kept here is the letter
 * under the finger and the row to open at.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CityGroup, PlaceCode } from '@/api/record/app/place';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { PickerRow, pickerRowHeight } from '../PickerRow';
import { LetterIndex } from './LetterIndex';

interface CityIndexListProps {
  citys: CityGroup[];
  cityCode?: string;
  changeCityCode(code: string): void;
}

/**
 * The presence of `initials` tells a header from a city, both for the keys and for drawing.
 */
type Row = { initials: string } | PlaceCode;

/** Cities under their initials, with an index of the letters at the right edge. */
export function CityIndexList({ citys, cityCode, changeCityCode }: CityIndexListProps) {
  const list = useRef<FlatList<Row>>(null);
  // An empty string stands for no finger on the strip and hides the bubble.
  const [letter, setLetter] = useState('');
  const rows = citys.flatMap(({ initials, data }): Row[] => [{ initials }, ...data]);
  // Row index of each header: groups with one and two cities give rows 0 to 4 and headers [0, 2],
  // so the second letter leads to row 2.
  const headers = rows.flatMap((row, i) => ('initials' in row ? i : []));

  // Settled when the list opens: cities that arrive later leave it where the user has it.
  const [start] = useState(() => rows.findIndex((row) => 'codeId' in row && String(row.codeId) === cityCode));
  // Row 5 scrolls to four row heights. A city that isn't listed has start -1, which becomes 0, the
  // top.
  useEffect(() => {
    // One row less, since the header with the letter covers the first one.
    const offset = Math.max(0, start - 1) * pickerRowHeight;
    const timer = setTimeout(() => list.current?.scrollToOffset({ offset, animated: false }), 200);
    // A list closed within the delay must not be scrolled afterwards.
    return () => clearTimeout(timer);
  }, [start]);

  return (
    <View style={styles.body}>
      <FlatList
        ref={list}
        data={rows}
        initialNumToRender={20}
        getItemLayout={(_, index) => ({ length: pickerRowHeight, offset: pickerRowHeight * index, index })}
        stickyHeaderIndices={headers}
        keyExtractor={(row) => ('initials' in row ? row.initials : String(row.codeId))}
        renderItem={({ item }) =>
          'initials' in item ? (
            <View style={styles.header}>
              <Txt color="c9">{item.initials}</Txt>
            </View>
          ) : (
            <PickerRow
              name={item.name}
              chosen={String(item.codeId) === cityCode}
              onPress={() => changeCityCode(String(item.codeId))}
            />
          )
        }
      />
      <LetterIndex
        letters={citys.map(({ initials }) => initials)}
        onTouch={(index) => setLetter(citys[index]?.initials ?? '')}
        onPick={(index) =>
          list.current?.scrollToOffset({ offset: (headers[index] ?? 0) * pickerRowHeight, animated: true })
        }
        onLeave={() => setLetter('')}
      />
      {letter !== '' && (
        <View style={styles.bubble}>
          <Txt color="cf" bold>
            {letter}
          </Txt>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  header: {
    height: pickerRowHeight,
    justifyContent: 'center',
    paddingHorizontal: spacings.page,
    backgroundColor: colors.cf9,
  },
  bubble: {
    position: 'absolute',
    top: 60,
    right: 68,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
});
