import type { LimitConfig, Limits, LimitType } from '@/api/record/organization/dataScope';

/** Props of the editor of a limit, which keeps no state of the limit itself. */
export interface LimitEditorProps<Type extends LimitType> {
  /** The key of the action that is limited. */
  field: string;
  config: LimitConfig;
  /** Missing as long as nothing was set. */
  data?: Limits[Type];
  /** Gets the fields that change. */
  changeData(change: NonNullable<Limits[Type]>): void;
}
