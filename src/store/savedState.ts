/*
 * Turns the untyped JSON of an earlier run into a typed state by checking it at run time. Small
 * readers for single values are combined into readers of lists and records, up to the one for the
 * whole state. A reader answers undefined for what it can't accept, and the combining readers
 * leave that out, so a bad value costs its field, its list item or the record that needs it. The
 * token has to be back in `loginInfo` before the state is read, or the sign-in isn't restored.
 */
import type { LoginInfo, PhoneEntry, UserInfo } from '@/api/record/app/signIn';
import type { AISeatInfo } from '@/api/record/call/seat';
import type { DataScope } from '@/api/record/organization/dataScope';
import type { DeptNode } from '@/api/record/organization/department';
import type { ImageSource } from '@/api/value/toUri';
import type { DeviceInfo } from '@/platform/device/types';
import type { PositionInfo } from '@/platform/location/types';
import type { CommonInfo, DidCallInfo, RecordUpload } from './section/commonInfo';
import type { SavedFilter } from './section/filterInfo';
import type { State } from './section/sections';
import type { TempCity } from './section/tempCity';
import type { SignalKey } from './signals';

/** Reads a saved value; undefined when it isn't of the expected type. */
type Reader<Value> = (saved: unknown) => Value | undefined;

type Values = Record<string, unknown>;

/** A reader for each field that a type names. */
type Readers<Fields> = {
  /**
   * `string extends Key` holds for an index signature, not for a named field, so only named ones
   * remain. `-?` asks for a reader even where the field is optional: a field newly added to a type
   * doesn't compile without one.
   */
  [Key in keyof Fields as string extends Key ? never : number extends Key ? never : Key]-?: Reader<Fields[Key]>;
};

interface Rest<Fields> {
  /** A record without one of these fields isn't restored. */
  needed?: (keyof Fields & string)[];
  /** Reads the fields that the type doesn't name. */
  others?: Reader<unknown>;
}

const text: Reader<string> = (saved) => (typeof saved === 'string' ? saved : undefined);
const number: Reader<number> = (saved) => (typeof saved === 'number' ? saved : undefined);
const flag: Reader<boolean> = (saved) => (typeof saved === 'boolean' ? saved : undefined);
/**
 * For a field that is either `false` or a record: a saved `true` is left out.
 */
const off: Reader<false> = (saved) => (saved === false ? saved : undefined);
/** The backend sends some codes as numbers. */
const code: Reader<string> = (saved) => (typeof saved === 'number' ? String(saved) : text(saved));
/**
 * `typeof` also says 'object' for null and for arrays, so both are ruled out here.
 */
const record: Reader<Values> = (saved) =>
  typeof saved === 'object' && saved && !Array.isArray(saved) ? (saved as Values) : undefined;
const anything: Reader<unknown> = (saved) => saved;
/** Never restored: it means nothing to a new process. */
const dropped = () => undefined;

/**
 * `??` goes on only after undefined or null, so a `false`, 0 or empty text that the first reader
 * accepts stands.
 */
function either<One, Other>(one: Reader<One>, other: Reader<Other>): Reader<One | Other> {
  return (saved) => one(saved) ?? other(saved);
}

/**
 * Bad items go and the rest close up: read with `code`, [1, {}, 'a'] becomes ['1', 'a']. An empty
 * list stays a list.
 */
function listOf<Item>(read: Reader<Item>): Reader<Item[]> {
  return (saved) =>
    Array.isArray(saved) ? saved.map(read).filter((item): item is Item => item !== undefined) : undefined;
}

/** Reads a record. A field of a wrong type is left out, and the others are kept. */
function fieldsOf<Fields extends object>(readers: Readers<Fields>, rest: Rest<Fields> = {}): Reader<Fields> {
  const { needed = [], others = dropped } = rest;
  // In a plain object, a saved key such as `constructor` would find an inherited member instead of
  // a reader.
  const named = new Map<string, Reader<unknown>>(Object.entries(readers));
  return (saved) => {
    const found = record(saved);
    if (!found) return;
    const fields: Values = {};
    // Goes through what was saved, not through the readers: absent fields stay absent, and
    // `others` gets to see the unnamed ones.
    for (const [key, value] of Object.entries(found)) {
      const field = (named.get(key) ?? others)(value);
      if (field !== undefined) fields[key] = field;
    }
    // Tests presence, not truth, so 0 or `false` will do. A needed field of a wrong type was left
    // out above and fails here.
    return needed.every((key) => key in fields) ? (fields as Fields) : undefined;
  };
}

/**
 * With no named reader, all keys go to `others`: read with `number`, { a: 1, b: 'x' } becomes { a:
 * 1 }.
 */
const each = <Item>(read: Reader<Item>) => fieldsOf<Record<string, Item>>({}, { others: read });

/**
 * The arrow function puts off the use of `departments`, which is declared below and needs this
 * reader itself; named directly, it would throw on loading. A child without an id is dropped with
 * all below it, while its siblings stay.
 */
const department: Reader<DeptNode> = fieldsOf<DeptNode>(
  { departmentId: code, name: text, children: (saved) => departments(saved) },
  { needed: ['departmentId'], others: anything },
);
const departments = listOf(department);

/**
 * Menu id, then path id, then the rule as JSON text, which is parsed only when a right is asked
 * for.
 */
const rights: Reader<DataScope> = each(each(text));

/**
 * Unnamed fields are kept unchecked. A numeric `employeeId` such as 17 becomes '17', so strict
 * comparisons with text work.
 */
const user = fieldsOf<UserInfo>(
  {
    employeeId: code,
    name: text,
    loginName: code,
    departmentId: code,
    companyId: code,
    companyName: text,
    companyAlias: text,
    logo: text,
    departmentName: text,
    gender: text,
    photo: either(text, fieldsOf<ImageSource>({ uri: text }, { needed: ['uri'] })),
    avatar: text,
    cityCode: code,
    areaCode: code,
    businessCode: code,
    mainCityCode: code,
    unionId: text,
    referralEmployeeId: code,
    recommendName: text,
    identityCard: text,
  },
  { others: anything },
);

const phone = fieldsOf<PhoneEntry>(
  { belongAddress: text, phoneNo: code, displayType: either(text, number) },
  { needed: ['phoneNo'] },
);

/**
 * `ossUri` may be missing; without one of the others the recording leaves the list.
 */
const recording = fieldsOf<RecordUpload>(
  { id: code, lookId: code, employeeId: code, duration: number, file: text, ossUri: text },
  { needed: ['id', 'lookId', 'employeeId', 'duration', 'file'] },
);

/**
 * Nothing is needed here, so the section survives the loss of any field. The records inside are
 * stricter: a seat without its `sipPwd` is dropped whole.
 */
const commonInfo = fieldsOf<CommonInfo>({
  isSolo: flag,
  isAgree: flag,
  isPrivacy: flag,
  preFetchPhone: flag,
  forbidTime: number,
  registerInfo: dropped,
  showIntro: flag,
  showBindWechat: flag,
  showReminder: dropped,
  showConfig: flag,
  hiddenHelper: dropped,
  aiTipsTime: text,
  dontReminderPay: flag,
  didCallInfo: either(
    off,
    fieldsOf<DidCallInfo>(
      { taskNo: code, resourceNo: code, isRelated: either(flag, number), customer: record },
      { needed: ['taskNo', 'resourceNo'] },
    ),
  ),
  linkedLead: fieldsOf<NonNullable<CommonInfo['linkedLead']>>(
    { resourceNo: code, myCustomerNos: listOf(text) },
    { needed: ['resourceNo', 'myCustomerNos'] },
  ),
  AITaskId: code,
  heldAITaskId: code,
  AISeatInfo: fieldsOf<AISeatInfo>(
    { serverIp: text, sipName: code, sipPwd: code, agentName: code, agentPwd: code },
    { needed: ['serverIp', 'sipName', 'sipPwd', 'agentName', 'agentPwd'] },
  ),
  RecordLookId: code,
  RecordUploadList: listOf(recording),
  unReadNoticeCount: number,
  unReadNoticeCountDetail: each(number),
  unReadMsgCount: number,
  phones: listOf(phone),
  phoneX: code,
  cityHistorys: listOf(code),
  expandTime: text,
  __FIP__: text,
});

/**
 * Only `initOtherValue` may be missing. An incomplete filter loses its own key in `filterInfo`,
 * not the other filters.
 */
const filter = fieldsOf<SavedFilter>(
  { date: text, formatValue: record, originValue: record, initValue: record, initOtherValue: record },
  { needed: ['date', 'formatValue', 'originValue', 'initValue'] },
);

/**
 * A latitude saved as text is left out, not converted as codes are.
 */
const position = fieldsOf<Partial<PositionInfo>>(
  {
    latitude: number,
    longitude: number,
    province: text,
    city: text,
    district: text,
    street: text,
    streetNumber: text,
    poiName: text,
    description: text,
    address: text,
  },
  { others: anything },
);

const device = fieldsOf<Partial<DeviceInfo>>({
  macAddress: text,
  systems: text,
  brand: text,
  operatingSystem: text,
  systemVersion: text,
  version: text,
  hardwareNum: text,
  operator: text,
});

/** Reads the saved sections field by field, as their types state them. What has a wrong type isn't restored. */
export const savedState = fieldsOf<State>({
  loginInfo: fieldsOf<LoginInfo>(
    { token: text, userInfo: user, deptTree: departments, dataScope: dropped, deptMap: dropped, baseUrl: text },
    { needed: ['token', 'userInfo'] },
  ),
  // Signals only ask open screens to reload, and after a restart every screen loads anyway.
  systemInfo: fieldsOf<Omit<State['systemInfo'], SignalKey>>({
    barHeight: number,
    vHeight: number,
    screenHeight: number,
    baseUrl: text,
  }),
  deviceInfo: device,
  positionInfo: position,
  filterInfo: each(filter),
  currentCity: code,
  authInfo: rights,
  commonInfo,
  currentPhone: code,
  tempCity: fieldsOf<TempCity>({ cityCode: code, date: text }, { needed: ['cityCode', 'date'] }),
});
