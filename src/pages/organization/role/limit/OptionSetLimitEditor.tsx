/*
 * Edits a flat set of options, storing which are closed. A tap writes the opposite mark for one
 * option and sets limit while at least one is closed.
 */
import { Grid } from '@/components/ui/Grid';
import { Tick } from '../Tick';
import type { LimitEditorProps } from './LimitEditorProps';

/** Allows or closes single options; all are allowed at first. */
export function OptionSetLimitEditor({ config, data, changeData }: LimitEditorProps<5>) {
  const closed = data?.value ?? {};
  const toggle = (key: string) => {
    // Reopening a writes close false rather than removing the key, so limit has to look at the
    // marks, not at the number of keys.
    const value = { ...closed, [key]: { close: !closed[key]?.close } };
    changeData({ value, limit: Object.values(value).some((option) => option?.close) });
  };
  return (
    <Grid
      columns={2}
      marginB={0}
      items={(config.options ?? []).map(({ key = '', label, tips }) => (
        <Tick key={key} label={label} tips={tips} checked={!closed[key]?.close} onPress={() => toggle(key)} />
      ))}
    />
  );
}
