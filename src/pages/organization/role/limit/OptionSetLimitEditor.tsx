import { Grid } from '@/components/ui/Grid';
import { Tick } from '../Tick';
import type { LimitEditorProps } from './LimitEditorProps';

/** Which of some things, each open until it is closed. */
export function OptionSetLimitEditor({ config, data, changeData }: LimitEditorProps<5>) {
  const closed = data?.value ?? {};
  const toggle = (key: string) => {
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
