import type { LimitConfig, Limits, LimitType } from '@/api/record/organization/dataScope';

/** Every editor of one kind of limit: it keeps nothing of it. */
export interface LimitEditorProps<Type extends LimitType> {
  /** The key of the action that is limited. */
  field: string;
  config: LimitConfig;
  /** Missing as long as nothing was set. */
  data?: Limits[Type];
  /** Gets the fields that change. */
  changeData(change: NonNullable<Limits[Type]>): void;
}
