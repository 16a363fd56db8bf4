import { SwitchLine } from '../SwitchLine';
import type { LimitEditorProps } from './LimitEditorProps';

/** Allows or denies one status, whose key is stored when it is denied. */
export function SwitchLimitEditor({ config, data, changeData }: LimitEditorProps<6>) {
  const { key = 'unknow', label = '未知', tips } = config.options?.[0] ?? {};
  return (
    <SwitchLine
      label={label}
      tips={tips}
      value={!data?.limit}
      onChange={(isOpen) => changeData({ limit: !isOpen, value: isOpen ? null : key })}
    />
  );
}
