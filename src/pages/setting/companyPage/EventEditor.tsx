/*
 * Adds a milestone or edits an existing one in a sheet with a date and a text. Saving does not
 * send the list on screen: eventsChange hands over the list as stored at that moment, and the
 * callback returns it with one entry replaced or appended.
 */
import type { EventEntry } from '@/api/record/organization/companyDetail';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { eventsChange, type PageOwner } from './pageChange';

type EventValues = Omit<EventEntry, 'id'>;

interface EventEditorProps {
  page: PageOwner;
  /** Missing for a new one. */
  event?: EventEntry;
  visible: boolean;
  onClose(): void;
}

export const EventEditor = ({ page, event, ...sheet }: EventEditorProps) => (
  <FormSheet<EventValues>
    {...sheet}
    title={`${event ? '编辑' : '新增'}大事记`}
    about={[JSON.stringify(page.params), event && String(event.id)]}
    forms={eventForm}
    opened={event && { time: event.time, content: event.content }}
    save={({ time = '', content = '' }, write, onto, tried) =>
      write({
        isOnce: !event,
        ...eventsChange(page, (events) => {
          // An edited milestone is found again by id in the stored list. If it is gone, the
          // callback returns undefined, and eventsChange then shows a toast and asks for a
          // refresh.
          const now = event ? events.find(({ id }) => id === event.id) : tried(events);
          if (now) return events.map((one) => (one === now ? onto(now) : one));
          return event ? undefined : [...events, { id: Math.random(), time, content }];
        }),
      })
    }
  />
);

const eventForm: FormFieldSchema<EventValues>[] = [
  { type: 'cardSingleDate', key: 'time', label: '时间', required: true },
  { type: 'cardTextArea', key: 'content', label: '事件信息', required: true, multiline: true },
];
