import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { NoticeRecord } from '@/api/record/app/notice';
import { List, type ListHandle } from '@/components/list/List';
import { PillButton } from '@/components/ui/PillButton';
import { spacings } from '@/components/ui/theme';
import { FourProhibitions } from '@/pages/resource/lead/FourProhibitions';
import { useWrite } from '@/store/useWrite';
import { NoticeItem } from './NoticeItem';

interface NoticeListProps {
  ref?: Ref<{ reload(): void }>;
  /** The key of a group of notices. */
  group: string;
}

export function NoticeList({ ref, group }: NoticeListProps) {
  const [params] = useState(group === 'all' ? {} : { type: group });
  const list = useRef<ListHandle<NoticeRecord>>(null);
  const { write } = useWrite();
  const [showsRules, setShowsRules] = useState(false);
  const hideRules = () => setShowsRules(false);
  useImperativeHandle(ref, () => ({ reload: () => list.current?.reload() }));

  const markRead = ({ id }: NoticeRecord) =>
    write({
      fetchName: 'readOrDelete',
      record: String(id),
      params: { id: String(id), validStatus: 0 },
      success: () => list.current?.update({ id, validStatus: 0 }),
      // It stays unread.
      fail: () => {},
    });

  return (
    <>
      <List
        ref={list}
        fetchName="getSystemList"
        params={params}
        showTotal={false}
        endRoom={spacings.raisedTab}
        renderItem={(notice) => (
          <NoticeItem notice={notice} markRead={() => markRead(notice)} showRules={() => setShowsRules(true)} />
        )}
      />
      <FourProhibitions visible={showsRules} close={hideRules}>
        <PillButton label="知道了" onPress={hideRules} />
      </FourProhibitions>
    </>
  );
}
