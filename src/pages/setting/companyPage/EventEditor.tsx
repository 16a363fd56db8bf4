import { useState } from 'react';
import type { EventEntry } from '@/api/record/organization/companyDetail';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { eventsChange, type PageOwner, withEvent } from './pageChange';

type EventValues = Omit<EventEntry, 'id'>;

interface EventEditorProps {
  page: PageOwner;
  /** Missing for a new one. */
  event?: EventEntry;
  visible: boolean;
  onClose(): void;
}

export function EventEditor({ page, event, visible, onClose }: EventEditorProps) {
  // A new event keeps its id when a save is tried again, so that it isn't added twice.
  const [newId, setNewId] = useState(Math.random);
  const close = () => {
    setNewId(Math.random());
    onClose();
  };
  return (
    <FormSheet<EventValues>
      visible={visible}
      onClose={close}
      title={`${event ? '编辑' : '新增'}大事记`}
      about={[JSON.stringify(page.params), event && String(event.id)]}
      forms={eventForm}
      opened={event && { time: event.time, content: event.content }}
      save={({ time = '', content = '' }, write, onto) =>
        write(
          eventsChange(page, (events) => {
            const now = events.find(({ id }) => id === event?.id);
            return withEvent(now ? onto(now) : { id: event?.id ?? newId, time, content }, !event)(events);
          }),
        )
      }
    />
  );
}

const eventForm: FormFieldSchema<EventValues>[] = [
  { type: 'cardSingleDate', key: 'time', label: '时间', required: true },
  { type: 'cardTextArea', key: 'content', label: '事件信息', required: true, multiline: true },
];
