import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AiNumber, AiNumberQuery } from '@/api/record/call/aiNumber';
import { List, type ListHandle } from '@/components/list/List';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { barRoom, FloatingActionBar } from '../part/FloatingActionBar';
import { ListStrip } from '../part/ListStrip';
import { AddAiNumberSheet } from './AddAiNumberSheet';
import { AiNumberCard } from './AiNumberCard';
import { AiNumberGiver } from './AiNumberGiver';

/** The numbers from which robots call: those of the user's firm, or for the platform all. */
export function AiNumberList(props: RecordListProps<AiNumber, AiNumberQuery>) {
  const { selectMode, extraParams, onConfirm, onClose } = props;
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const [params] = useState({ ...extraParams });
  const list = useRef<ListHandle<AiNumber>>(null);
  useRefreshListener('wisdom', () => list.current?.reload());
  const [adding, setAdding] = useState(false);
  const [choosing, setChoosing] = useState(false);
  const [given, setGiven] = useState<AiNumber>();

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
          <FloatingActionBar
            actions={[
              { iconType: 'course', label: '教程', key: 'course' },
              !isPlatform && { iconType: 'buy', label: '购买', key: 'buy', disabled: true },
              isPlatform && { iconType: 'set', label: '通话设置', key: 'set', disabled: true },
              isPlatform && { iconType: 'import', label: '导入', key: 'import', disabled: true },
              isPlatform && { iconType: 'add', label: '新增AI小号', key: 'add' },
            ]}
            handleAction={(key) => key === 'add' && setAdding(true)}
          />
          <AddAiNumberSheet visible={adding} setVisible={setAdding} />
          <AiNumberGiver title="分配公司" number={given} visible={choosing} onClose={() => setChoosing(false)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
