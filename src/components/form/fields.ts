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
import { CardAddress } from './place/CardAddress';
import { CardCity } from './place/CardCity';
import { CardMap } from './place/CardMap';
import { CardRangeInput } from './text/CardRangeInput';
import { CardTextArea } from './text/CardTextArea';
import { CardTextInput } from './text/CardTextInput';
import { MultipleText } from './text/MultipleText';
import { CardAvatar } from './upload/CardAvatar';
import { CardLogo } from './upload/CardLogo';
import { CardUpload } from './upload/CardUpload';

/** The common fields, by the type that a row names. */
export const fields = {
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
};
