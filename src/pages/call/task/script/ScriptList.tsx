/*
 * Lists scripts under a search field and serves both as a screen's list and as the content of a
 * picker. The typed text goes through useListFilter, which combines it with extraParams into the
 * parameters of the list's query. With selectMode the list reports choices through onConfirm;
 * without it, a tap on a row opens the script's details.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { CallScript } from '@/api/record/call/callScript';
import { FilterBar } from '@/components/filter/FilterBar';
import type { BarValues, FilterDefinition } from '@/components/filter/FilterDefinition';
import { useListFilter } from '@/components/filter/useListFilter';
import { List, type ListHandle } from '@/components/list/List';
import type { ListParams } from '@/components/list/pageQuery';
import type { RecordListProps } from '@/components/record/RecordList';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ScriptItem, scriptHeight } from './ScriptItem';

interface ScriptValues extends BarValues {
  fuzzySearch?: string;
}

/**
 * The key fuzzySearch must match the searchKey given to the bar, or the typed text wouldn't reach
 * the query.
 */
const scriptFilters: FilterDefinition<'procedureList', ScriptValues> = {
  formatFilter: ({ fuzzySearch }) => ({ fuzzySearch }),
};

/** The scripts for robots; in a picker a tap chooses one. */
export function ScriptList(props: RecordListProps<CallScript, ListParams<'procedureList'>>) {
  const { selectMode, extraParams, onConfirm, onClose } = props;
  const navigation = useNavigation<Navigation>();
  const { params, bar } = useListFilter(scriptFilters, { hiddenCity: true, base: extraParams });
  const list = useRef<ListHandle<CallScript>>(null);
  // The ref is read when the refresh arrives, not when the listener is set, so it reaches the list
  // mounted at that moment and does nothing if there is none.
  useRefreshListener('procedure', () => list.current?.reload());
  return (
    <FilterBar {...bar} hiddenCity hiddenDept hiddenMain searchKey="fuzzySearch" searchPosition="city">
      <List
        ref={list}
        fetchName="procedureList"
        params={params}
        idKey="scriptId"
        translateKeys={['createId']}
        rowHeight={scriptHeight}
        selectMode={selectMode}
        onConfirm={onConfirm}
        onClose={() => onClose?.(false)}
        renderItem={(script, _index, _isLast, isActive) => (
          <ScriptItem
            script={script}
            selectMode={selectMode}
            isActive={isActive}
            onPress={() => navigation.push('ProcedureDetail', { id: script.scriptId })}
          />
        )}
      />
    </FilterBar>
  );
}
