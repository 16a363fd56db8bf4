/*
 * Picks the buttons of the floating bar by whether the app runs for the platform. The platform
 * gets settings, import and add; firms get buy. Of these just add is enabled, so the handler
 * answers to that key alone.
 */
import { useAppInfo } from '@/store/useAppInfo';
import { FloatingActionBar } from './FloatingActionBar';

/** The actions of a list of phone numbers, which the platform adds and firms buy. */
export function NumberActionBar({ addText, add }: { addText: string; add(): void }) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  return (
    <FloatingActionBar
      actions={[
        { iconType: 'course', label: '教程', key: 'course' },
        !isPlatform && { iconType: 'buy', label: '购买', key: 'buy', disabled: true },
        isPlatform && { iconType: 'set', label: '通话设置', key: 'set', disabled: true },
        isPlatform && { iconType: 'import', label: '导入', key: 'import', disabled: true },
        isPlatform && { iconType: 'add', label: addText, key: 'add' },
      ]}
      handleAction={(key) => key === 'add' && add()}
    />
  );
}
