/*
 * Lists the top categories of one kind and loads the children of each when it is opened.
 * `expanded` says what is open and `below` keeps what was loaded; both are keyed by category id
 * and shared by all levels, so a child opens the same way as its parent. A single sheet serves
 * renaming, adding below a category and adding at the top, depending on what it is opened with.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type KvDict, kvTypes } from '@/api/record/setting/kvDict';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { List, type ListHandle } from '@/components/list/List';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CategoryDialog, type CategoryEdit } from './CategoryDialog';
import { CategoryNode } from './CategoryNode';

export type CategoryType = typeof kvTypes.article | typeof kvTypes.recruitment;

/** How many levels of categories there are. */
const depths = { [kvTypes.article]: 2, [kvTypes.recruitment]: 3 };

/** The categories of one kind, each with those below it. */
export function CategoryTree({ kvType }: { kvType: CategoryType }) {
  // State keeps this the same object on every render. It holds the kvType of the first one, so a
  // mounted tree stays with one kind.
  const [query] = useState({ kvType });
  const list = useRef<ListHandle<KvDict>>(null);
  // The loaded children of each category, by its id.
  const [below, setBelow] = useState<Record<string, KvDict[]>>({});
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  /** Cancels an older request for the same category. */
  const [flags] = useState(() => new Map<string, CancelFlag>());
  const editor = useSheet<CategoryEdit>();

  // Requests for one category share a flag object, while other categories have their own, so
  // opening one does not cancel the loading of another.
  const readBelow = (id: string) => {
    const cancelFlag = flags.get(id) ?? {};
    flags.set(id, cancelFlag);
    request({
      fetchName: 'fetchKvChildren',
      params: { pid: id },
      cancelFlag,
      // Merges into the latest state, since answers for several categories can arrive in any
      // order.
      success: (children) => setBelow((known) => ({ ...known, [id]: children })),
      // Children from an earlier load are kept and stay open; only a category that had none is
      // closed again.
      fail({ message }) {
        Toast.failedLoad(message);
        // Left expanded, the category would look empty.
        if (!below[id]) setExpanded((open) => open.filter((one) => one !== id));
      },
    });
  };
  // Only open categories are read again. A closed one may keep outdated children, but toggle reads
  // them anew when it is opened.
  useRefreshListener('kv', () => {
    list.current?.reload();
    expanded.forEach(readBelow);
  });
  // Opens before the answer is there: children known from earlier show at once and are replaced
  // when the new ones arrive. Closing requests nothing and leaves the loaded children in place.
  const toggle = ({ id }: KvDict) => {
    if (expanded.includes(id)) return setExpanded(expanded.filter((one) => one !== id));
    setExpanded([...expanded, id]);
    readBelow(id);
  };

  // When the list fetches as a refresh, all categories are closed.
  return (
    <>
      <List
        ref={list}
        hiddenSort
        fetchName="fetchKvList"
        params={query}
        size={30}
        handleFetch={(kind) => kind === 'refresh' && setExpanded([])}
        renderItem={(category) => (
          <Card apart style={styles.card}>
            <CategoryNode
              category={category}
              depth={depths[kvType]}
              below={below}
              expanded={expanded}
              toggle={toggle}
              rename={(renamed) => editor.open({ renamed })}
              addTo={(parent) => editor.open({ parent })}
            />
          </Card>
        )}
      />
      <BottomActions hiddenLeftText rightText="新增分类" onRight={() => editor.open()} />
      <CategoryDialog {...editor.state} {...editor.about} kvType={kvType} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacings.card, marginBottom: 0, padding: 0 },
});
