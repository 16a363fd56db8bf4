/*
 * Lists AI numbers as a page tab or, with selectMode, inside a picker. As a tab it also holds the
 * add sheet and the giver, one instance of each for all cards: a card's distribute stores its
 * number and opens the giver, which does the writing. The list itself reloads on the 'wisdom'
 * refresh.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AiNumber, AiNumberQuery } from '@/api/record/call/aiNumber';
import { List, type ListHandle } from '@/components/list/List';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { barRoom } from '../part/FloatingActionBar';
import { ListStrip } from '../part/ListStrip';
import { NumberActionBar } from '../part/NumberActionBar';
import { AddAiNumberSheet } from './AddAiNumberSheet';
import { AiNumberCard } from './AiNumberCard';
import { AiNumberGiver } from './AiNumberGiver';

/** The numbers from which robots call: those of the user's firm, or for the platform all. */
export function AiNumberList(props: RecordListProps<AiNumber, AiNumberQuery>) {
  const { selectMode, extraParams, onConfirm, onClose } = props;
  const navigation = useNavigation<Navigation>();
  // Copied once at the first render, so the list keeps one query object; later changes of
  // extraParams are ignored until it is mounted again.
  const [params] = useState({ ...extraParams });
  const list = useRef<ListHandle<AiNumber>>(null);
  useRefreshListener('wisdom', () => list.current?.reload());
  const [adding, setAdding] = useState(false);
  const [choosing, setChoosing] = useState(false);
  // Undefined until a first number is distributed, and kept after the giver closes, so visibility
  // needs its own flag.
  const [given, setGiven] = useState<AiNumber>();

  // Sets the number together with the flag, so the giver never opens on the number of an earlier
  // card.
  const distribute = (number: AiNumber) => {
    setGiven(number);
    setChoosing(true);
  };

  return (
    <View style={styles.page}>
      <ListStrip text="筛选组件" />
      <List
        ref={list}
        fetchName="lineList"
        params={params}
        endRoom={selectMode ? 0 : barRoom}
        selectMode={selectMode}
        onConfirm={onConfirm}
        onClose={() => onClose?.(false)}
        renderItem={(number, _index, _isLast, isActive) => (
          <AiNumberCard
            number={number}
            selectMode={selectMode}
            isActive={isActive}
            onPress={() => navigation.push('WisdomDetail', { id: number.id })}
            distribute={() => distribute(number)}
          />
        )}
      />
      {!selectMode && (
        <>
          <NumberActionBar addText="新增AI小号" add={() => setAdding(true)} />
          <AddAiNumberSheet visible={adding} setVisible={setAdding} />
          <AiNumberGiver title="分配公司" number={given} visible={choosing} onClose={() => setChoosing(false)} />
        </>
      )}
    </View>
  );
}

/**
 * The page fills the height, as the action bar is laid over the list; endRoom leaves space for
 * that bar and is 0 in a picker, which has none.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
