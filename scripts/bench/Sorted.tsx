/*
 * Keeps the order of some names in state, hands it to SortableList and takes a new order back
 * through `onOrder`. The same state feeds the joined text above the list, so both show one order
 * after a move.
 */
import { useState } from 'react';
import { SortableList } from '@/components/list/sortable/SortableList';
import { Card } from '@/components/ui/Card';
import { Page } from '@/components/ui/screen/Page';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * Each name is also its row's key, so no two may be equal.
 */
const layouts = ['两室一厅', '三室一厅', '三室两厅', '四室两厅'];

/** Rows that are put in order by hand. */
export default function Sorted() {
  const [names, setNames] = useState(layouts);
  const [opened, setOpened] = useState('');
  return (
    <Page backgroundColor={colors.bg}>
      <Txt accessibilityLabel="order">{names.join(' ')}</Txt>
      <Txt>{`打开${opened}`}</Txt>
      <SortableList
        records={names}
        keyOf={(name) => name}
        onOrder={setNames}
        renderItem={(name, index) => (
          <Touch onPress={() => setOpened(name)}>
            <Card>
              <Txt>{`${index + 1} ${name}`}</Txt>
            </Card>
          </Touch>
        )}
      />
    </Page>
  );
}
