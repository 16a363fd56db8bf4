/*
 * Shows the departments as a tree in a flat list, with a menu on each row and a bar below for
 * adding. useDepartments holds the loaded levels and the open ids, and rowsBelow turns them into
 * the visible rows on each render. Actions from the menus and the bar either push the employee
 * screen or open the one DepartmentForm, whose sheet state lives here. isResign is shared by the
 * tree's queries, the checkbox and the form, which has to read the same list again before it saves
 * an edit.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type DepartmentRecord, noParent } from '@/api/record/organization/department';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { Empty } from '@/components/list/Empty';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { codesOf } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { usePull } from '@/components/record/detail/usePull';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { ScreenProps } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { DepartmentBottomBar } from './DepartmentBottomBar';
import { DepartmentForm, type DepartmentOpening } from './DepartmentForm';
import { type DepartmentAction, DepartmentNodeMenu } from './DepartmentNodeMenu';
import { DepartmentRow } from './DepartmentRow';
import { useDepartments } from './useDepartments';

/**
 * One visible line of the list. Apart from the department its fields go to DepartmentRow as they
 * are, so their names must match the props there.
 */
interface Row {
  department: DepartmentRecord;
  level: number;
  isOpen: boolean;
}

/** The firm's departments as a tree that opens level by level. */
export function Organization({ navigation }: ScreenProps<'Organization'>) {
  // Employees who have left are counted at first. A change makes useDepartments load the top level
  // again, which closes the whole tree.
  const [isResign, setResign] = useState(true);
  const { tree, error, loading, reload, toggle } = useDepartments(isResign);
  // Takes in every loaded level, also those below closed departments, so their names are asked for
  // before they are opened again.
  const known = Object.values(tree?.below ?? {}).flatMap((rows) => rows ?? []);
  const names = useNames(known.flatMap(codesOf));
  const { refreshing, pull } = usePull(loading, reload);
  const editor = useSheet<DepartmentOpening>();

  // 'addEmployee' leaves for another screen and returns early. After that only 'insert' and 'edit'
  // remain, which the form knows as opening types.
  const act = (department: DepartmentRecord, action: DepartmentAction) => {
    if (action === 'addEmployee') return navigation.push('AddEmployee', { departmentId: department.departmentId });
    editor.open({ type: action, department });
  };
  // Walks the tree depth first, so children directly follow their parent. If A is open with child
  // A1 and B is closed, the rows are A at level 1, A1 at level 2 and B at level 1. An open
  // department whose children are still being read has no entry in below and adds just its own
  // row.
  const rowsBelow = (parentId: string, level: number): Row[] =>
    tree?.below[parentId]?.flatMap((department) => {
      // Open state and parent links go by departmentId, while the list's keys use id. The two are
      // not interchangeable.
      const isOpen = tree.open.includes(department.departmentId);
      return [{ department, level, isOpen }, ...(isOpen ? rowsBelow(department.departmentId, level + 1) : [])];
    }) ?? [];
  // What is left in row after taking out the department is level and isOpen.
  const renderItem = ({ item: { department, ...row } }: { item: Row }) => (
    <DepartmentRow
      {...row}
      department={department}
      names={names}
      toggle={() => toggle(department)}
      menu={<DepartmentNodeMenu department={department} onAction={(action) => act(department, action)} />}
    />
  );

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <FilterSearchInput placeholder="搜索" handleChange={(text) => text && notYet()} style={styles.search} />
        }
      />
      <Txt size={12} color="c9" style={styles.filter}>
        筛选组件
      </Txt>
      <WhenLoaded record={{ data: tree, error, loading, refresh: reload }} skeleton={<ListSkeleton />}>
        <FlatList
          data={rowsBelow(noParent, 1)}
          keyExtractor={({ department }) => department.id}
          renderItem={renderItem}
          ListEmptyComponent={<Empty showBtn tips="暂无部门数据~" btnText="重新加载" onRefresh={reload} />}
          refreshControl={<PullRefresh refreshing={refreshing} onRefresh={pull} />}
        />
      </WhenLoaded>
      <DepartmentBottomBar
        isResign={isResign}
        onResign={setResign}
        addEmployee={() => navigation.push('AddEmployee')}
        addDepartment={() => editor.open({ type: 'top' })}
      />
      <DepartmentForm isResign={isResign} opening={editor.about} {...editor.state} />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, marginRight: 16 },
  filter: { paddingVertical: 10, textAlign: 'center' },
});
