/*
 * Shows the notices of one group and reloads them on a 'notice' refresh event or through
 * useAppActive. Marking a notice read sends the write first and then patches the loaded row in
 * place.
 */
import { useRef, useState } from 'react';
import type { NoticeRecord } from '@/api/record/app/notice';
import { List, type ListHandle } from '@/components/list/List';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { NoticeItem } from './NoticeItem';

interface NoticeListProps {
  /** The key of a group of notices. */
  group: string;
}

export function NoticeList({ group }: NoticeListProps) {
  // State keeps one params object over all renders, and its initial value counts at mount only.
  // 'all' sends no type, while group '2' gives { type: '2' }.
  const [params] = useState(group === 'all' ? {} : { type: group });
  const list = useRef<ListHandle<NoticeRecord>>(null);
  const { write } = useWrite();
  const reload = () => list.current?.reload();
  useRefreshListener('notice', reload);
  useAppActive(reload);

  const markRead = ({ id }: NoticeRecord) =>
    write({
      fetchName: 'readOrDelete',
      params: { id, validStatus: 0 },
      // Patches the one row by its id, so the list needs no reload.
      success: () => list.current?.update({ id, validStatus: 0 }),
      // The user needn't be told that a notice stays unread.
      fail: () => {},
    });

  return (
    <List
      ref={list}
      fetchName="getSystemList"
      params={params}
      showTotal={false}
      endRoom={spacings.raisedTab}
      renderItem={(notice) => <NoticeItem notice={notice} markRead={() => markRead(notice)} />}
    />
  );
}
