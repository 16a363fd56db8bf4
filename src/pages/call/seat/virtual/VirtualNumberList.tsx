import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VirtualNumber, VirtualNumberQuery } from '@/api/record/call/virtualNumber';
import { FilterBar } from '@/components/filter/FilterBar';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { CardButtonKey } from '../part/CardActionButtons';
import { barRoom } from '../part/FloatingActionBar';
import { NumberActionBar } from '../part/NumberActionBar';
import { AddVirtualNumberSheet } from './AddVirtualNumberSheet';
import { NumberAttributionPicker } from './NumberAttributionPicker';
import { useNumberActions } from './useNumberActions';
import { VirtualNumberCard } from './VirtualNumberCard';
import { virtualNumberFilters } from './virtualNumberFilters';

const translateKeys = ['distributeCompanyId', 'distributeEmployeeId', 'operatorCompanyEmployee'];

/** The numbers through which employees call customers: those of the user's firm, or for the platform all. */
export function VirtualNumberList(props: RecordListProps<VirtualNumber, VirtualNumberQuery>) {
  const { selectMode, extraParams, onConfirm, onClose } = props;
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { params, bar } = useListFilter(virtualNumberFilters, { hiddenCity: true, base: extraParams });
  const list = useRef<ListHandle<VirtualNumber>>(null);
  useRefreshListener('phone', () => list.current?.reload());
  const [adding, setAdding] = useState(false);
  const [choosing, setChoosing] = useState(false);
  const [given, setGiven] = useState('');
  const actions = useNumberActions();

  const act = (key: CardButtonKey, phoneNo: string) => {
    if (key === 'delete') return actions.remove(phoneNo);
    if (key !== 'distribute') return actions.giveBack(phoneNo, isPlatform ? undefined : '');
    setGiven(phoneNo);
    setChoosing(true);
  };

  return (
    <View style={styles.page}>
      <FilterBar
        {...bar}
        config={bar.config?.filter(({ key }) => isPlatform || key !== 'distributeCompanyFlag')}
        hiddenTop
        hiddenOther
        headerExtra={(value, changeValue) => <NumberAttributionPicker value={value} changeValue={changeValue} />}
      >
        <List
          ref={list}
          fetchName="phoneList"
          params={params}
          translateKeys={translateKeys}
          endRoom={selectMode ? 0 : barRoom}
          selectMode={selectMode}
          onConfirm={onConfirm}
          onClose={() => onClose?.(false)}
          renderItem={(number, _index, _isLast, isActive) => (
            <VirtualNumberCard
              number={number}
              selectMode={selectMode}
              isActive={isActive}
              onPress={() => navigation.push('PhoneDetail', { phoneNo: number.phoneNo })}
              handleAction={(key) => act(key, number.phoneNo)}
            />
          )}
        />
      </FilterBar>
      {!selectMode && (
        <>
          <NumberActionBar addText="新增小号" add={() => setAdding(true)} />
          <AddVirtualNumberSheet visible={adding} setVisible={setAdding} />
          <CompanyPickerModal
            visible={choosing}
            onClose={setChoosing}
            onConfirm={([company]) => company && actions.distribute(given, company.companyId)}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
