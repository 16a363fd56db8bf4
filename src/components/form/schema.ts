import type { ReactElement } from 'react';
import type { CountsKeys } from './choice/CardCounts';
import type { DateKeys } from './choice/CardDate';
import type { HouseKeys } from './choice/CardHouse';
import type { RadioKeys } from './choice/CardRadio';
import type { SelectKeys } from './choice/CardSelect';
import type { SelectDepartmentKeys } from './choice/CardSelectDepartment';
import type { SingleDateKeys } from './choice/CardSingleDate';
import type { FieldLook } from './FieldProps';
import type { CityKeys } from './place/CardCity';
import type { MapKeys } from './place/CardMap';
import type { RangeInputKeys } from './text/CardRangeInput';
import type { TextAreaKeys } from './text/CardTextArea';
import type { TextInputKeys } from './text/CardTextInput';
import type { MultipleTextKeys } from './text/MultipleText';
import type { Pair } from './text/textChecks';
import type { AvatarKeys } from './upload/CardAvatar';
import type { LogoKeys } from './upload/CardLogo';
import type { UploadKeys } from './upload/CardUpload';

/** The flat record that a form edits. */
export type FormValues = Record<string, unknown>;

type Key<Values> = Extract<keyof Values, string | number>;

interface Lock<Values> {
  /** Whether the field is read-only, whatever the form's `limitedData` says. */
  disabledFn?(value: unknown, values: Values): boolean;
}

interface TypedLock<Values> extends Lock<Values> {
  disabled?: boolean;
}

interface Rule<Value, Values> {
  /** Answers what is wrong, or an empty text; for a value that is there, in the place of the checks of its form. */
  validate?(value: Value, values: Values): string;
}

/** What a row may say beside what every row can, by the type of its field. */
interface Keys<Values> {
  cardTextArea: TextAreaKeys;
  cardTextInput: Omit<TextInputKeys, 'validate'> & Rule<string, Values> & TypedLock<Values>;
  cardRangeInput: Omit<RangeInputKeys, 'validate'> & Rule<Pair, Values> & TypedLock<Values>;
  multipleText: MultipleTextKeys;
  cardSelect: SelectKeys & Lock<Values>;
  cardRadio: RadioKeys;
  cardDate: DateKeys;
  cardSingleDate: SingleDateKeys;
  cardTime: unknown;
  cardSelectDepartment: SelectDepartmentKeys;
  cardUpLoad: UploadKeys;
  cardAvatar: AvatarKeys;
  cardLogo: LogoKeys;
  cardAddress: unknown;
  cardCity: CityKeys;
  cardMap: MapKeys;
  cardSwitch: unknown;
  cardRate: unknown;
  cardHouse: HouseKeys;
  cardHouseType: CountsKeys;
  cardBuildingType: Lock<Values>;
}

export type FieldType = keyof Keys<FormValues>;

interface Row<Values> {
  /** While it answers true, the row is neither drawn nor checked; its value stays. */
  hidden?(values: Values): boolean;
}

interface Identity<Values> extends Row<Values>, FieldLook {
  /** Where the value is kept; no two rows of a form share one. */
  key: Key<Values>;
}

export type FieldRow<Values = FormValues> = {
  [Type in FieldType]: { type: Type } & Identity<Values> & Keys<Values>[Type];
}[FieldType];

export interface GroupRow<Values = FormValues> extends Row<Values>, Omit<FieldLook, 'underLine'> {
  type: 'cardGroup';
  /** Names the group; the form keeps no value under it. */
  key: string | number;
  items: readonly FieldRow<Values>[];
  /** The form's `limitedData` locks nothing here. */
  unLimited?: boolean;
  /** Shows a strip that keeps the value `lock`. */
  lock?: boolean;
}

interface CustomRow<Values = FormValues> extends Row<Values> {
  type: 'custome';
  key: string | number;
  custome: ReactElement;
}

/** One row of a form. `Values` checks its key against the record that the form edits. */
export type FormFieldSchema<Values = FormValues> = FieldRow<Values> | GroupRow<Values> | CustomRow<Values>;
