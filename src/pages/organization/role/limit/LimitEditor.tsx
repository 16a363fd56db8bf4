/*
 * Picks the editor that fits a limit's type and passes all props on to it unchanged. A type
 * without an entry in the table ends in a short text that names it, so the rest of the screen can
 * still be drawn.
 */
import type { ComponentType } from 'react';
import type { LimitConfig, Limits, LimitType } from '@/api/record/organization/dataScope';
import { Txt } from '@/components/ui/Txt';
import { CompanyScopeLimitEditor } from './CompanyScopeLimitEditor';
import { CountLimitEditor } from './CountLimitEditor';
import { GroupedOptionLimitEditor } from './GroupedOptionLimitEditor';
import { HouseLimitEditor } from './HouseLimitEditor';
import type { LimitEditorProps } from './LimitEditorProps';
import { OptionSetLimitEditor } from './OptionSetLimitEditor';
import { RangeLimitEditor } from './RangeLimitEditor';
import { RegionLimitEditor } from './RegionLimitEditor';
import { SwitchLimitEditor } from './SwitchLimitEditor';

/**
 * The mapped type demands an entry for each LimitType, with props of that same type. House limits
 * and exclusions, 3 and 9, share an editor.
 */
const editors: { [Type in LimitType]: ComponentType<LimitEditorProps<Type>> } = {
  1: RangeLimitEditor,
  2: RegionLimitEditor,
  3: HouseLimitEditor,
  4: CountLimitEditor,
  5: OptionSetLimitEditor,
  6: SwitchLimitEditor,
  7: GroupedOptionLimitEditor,
  8: CompanyScopeLimitEditor,
  9: HouseLimitEditor,
};

/**
 * Looser than LimitEditorProps, because the type is known just at run time.
 */
interface AnyLimitProps {
  field: string;
  config: LimitConfig;
  data?: Limits[LimitType];
  changeData(change: object): void;
}

/** The editor for one limit, by its type. The backend may have types that the app doesn't know. */
export function LimitEditor(props: AnyLimitProps) {
  const { type } = props.config;
  // The cast gives up the link between type and data, and adds undefined so that the fallback
  // below has to be handled.
  const Editor = editors[type as LimitType] as ComponentType<AnyLimitProps> | undefined;
  return Editor ? <Editor {...props} /> : <Txt color="c9">未知限制类型:{type}</Txt>;
}
