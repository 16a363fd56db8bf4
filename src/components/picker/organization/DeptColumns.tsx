/*
 * Shows a tree of departments as columns side by side, in which a tap on a row opens the level
 * below it. Nothing is stored here: the path to the chosen department is found anew from the value
 * on each render, and the columns follow from that path. The parent has to pass the id it gets
 * from onChange back as the value, or no further column opens.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import type { DeptNode } from '@/api/record/organization/department';
import { EmptyLine } from '@/components/list/EmptyLine';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { LevelColumns } from '../LevelColumns';

interface DeptColumnsProps {
  tree: readonly DeptNode[];
  /** The chosen department. */
  value?: string | null;
  /** The field that tells departments apart. */
  idKey?: string;
  onChange(id: string): void;
}

/** Holds two lines, in large texts too. */
const rowHeight = 56;

/** The departments from the top of the tree down to those below the chosen one, a column for each level. */
export function DeptColumns({ tree, value, idKey = 'departmentId', onChange }: DeptColumnsProps) {
  const path = pathTo(tree, value, idKey);
  // With 6 chosen below 5, the path is 5, 6 and the columns are the top, the children of 5 and
  // those of 6. So column n lists the children of path[n - 1] and marks path[n]. Just the last of
  // the path can be without children, and then it adds no column.
  const columns = [tree, ...path.flatMap(({ children }) => (children?.length ? [children] : []))];

  if (!tree.length) return <EmptyLine room={60} text="暂无可选数据" />;
  // The key is the parent's id, so a column for another parent is a new list that starts at its
  // top. getItemLayout relies on rows being exactly rowHeight high.
  return (
    <LevelColumns style={styles.strip}>
      {columns.map((nodes, level) => (
        <FlatList
          key={deptId(path[level - 1], idKey)}
          style={styles.column}
          data={nodes}
          extraData={value}
          keyExtractor={(node) => deptId(node, idKey)}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
          renderItem={({ item }) => {
            const id = deptId(item, idKey);
            const chosen = id === value;
            // Comparing the objects works because pathTo returns the nodes of the tree itself, not
            // copies.
            const onPath = item === path[level];
            return (
              <Touch
                style={styles.row}
                disabled={chosen}
                accessibilityState={{ selected: onPath }}
                onPress={() => onChange(id)}
              >
                <Txt color={onPath ? 'primary' : 'c3'} numberOfLines={2} style={styles.text}>
                  <Txt color={onPath ? 'primary' : 'c3'}>{item.name}</Txt>（{item.children?.length ?? 0}）
                </Txt>
                {chosen && <Check size={14} color={colors.primary} />}
              </Touch>
            );
          }}
        />
      ))}
    </LevelColumns>
  );
}

/**
 * Ids become texts so that numbers match the text value; a missing one becomes empty.
 */
const deptId = (node: DeptNode | undefined, idKey: string) => String(node?.[idKey] ?? '');

/** The departments from the top of the tree to the chosen one; none when the tree doesn't hold it. */
export function pathTo(tree: readonly DeptNode[], value?: string | null, idKey = 'departmentId'): DeptNode[] {
  // Without this an empty value would match a department that lacks an id.
  if (!value) return [];
  for (const node of tree) {
    if (deptId(node, idKey) === value) return [node];
    // An empty result means that this branch doesn't hold the department. Otherwise each level
    // puts its own node in front on the way back; of two departments with the same id the first
    // found wins.
    const below = pathTo(node.children ?? [], value, idKey);
    if (below.length) return [node, ...below];
  }
  return [];
}

const styles = StyleSheet.create({
  strip: { height: 400, borderTopWidth: 1, borderColor: colors.cf6 },
  column: { flex: 1 },
  row: { height: rowHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  text: { flex: 1 },
});
