import type { ComponentType, Ref } from 'react';
import { CardBuildingType } from './choice/CardBuildingType';
import { CardDate } from './choice/CardDate';
import { CardHouse } from './choice/CardHouse';
import { CardHouseType } from './choice/CardHouseType';
import { CardRadio } from './choice/CardRadio';
import { CardRate } from './choice/CardRate';
import { CardSelect } from './choice/CardSelect';
import { CardSelectDepartment } from './choice/CardSelectDepartment';
import { CardSingleDate } from './choice/CardSingleDate';
import { CardSwitch } from './choice/CardSwitch';
import { CardTime } from './choice/CardTime';
import type { FieldHandle } from './FieldProps';
import { CardAddress } from './place/CardAddress';
import { CardCity } from './place/CardCity';
import { CardMap } from './place/CardMap';
import type { FieldType } from './schema';
import { CardRangeInput } from './text/CardRangeInput';
import { CardTextArea } from './text/CardTextArea';
import { CardTextInput } from './text/CardTextInput';
import { MultipleText } from './text/MultipleText';
import { CardAvatar } from './upload/CardAvatar';
import { CardLogo } from './upload/CardLogo';
import { CardUpload } from './upload/CardUpload';

const components = {
  cardTextArea: CardTextArea,
  cardTextInput: CardTextInput,
  cardRangeInput: CardRangeInput,
  multipleText: MultipleText,
  cardSelect: CardSelect,
  cardRadio: CardRadio,
  cardDate: CardDate,
  cardSingleDate: CardSingleDate,
  cardTime: CardTime,
  cardSelectDepartment: CardSelectDepartment,
  cardUpLoad: CardUpload,
  cardAvatar: CardAvatar,
  cardLogo: CardLogo,
  cardAddress: CardAddress,
  cardCity: CardCity,
  cardMap: CardMap,
  cardSwitch: CardSwitch,
  cardRate: CardRate,
  cardHouse: CardHouse,
  cardHouseType: CardHouseType,
  cardBuildingType: CardBuildingType,
} satisfies Record<FieldType, unknown>;

/** What the form gives to a field beside the keys of its row, which the row's own type has checked. */
interface GivenProps {
  ref: Ref<FieldHandle>;
  value: unknown;
  changeValue(value: unknown): void;
  limitedInfo: unknown;
  initData: unknown;
  disabled?: boolean;
}

/** The component of each type of field. */
export const fields = components as unknown as Partial<Record<string, ComponentType<GivenProps>>>;
