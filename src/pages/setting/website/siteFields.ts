/*
 * Describes the form of a website or mini program and converts between its flat values and a
 * stored site, which keeps some fields on the record and others inside the JSON texts `commonJson`
 * and `appletJson`. `siteValues` flattens a record to fill the form. `newSite` and `siteEdit` go
 * the other way, both through `partsOfSite`, which sorts the values by two lists of keys. A new
 * site is written out whole, while an edit is merged into what is stored by then.
 */
import type { PlaceCodes } from '@/api/record/app/place';
import type {
  AppletKeys,
  ApplicationRecord,
  MiniProgram,
  NewSite,
  SiteFiles,
  SiteSettings,
} from '@/api/record/setting/application';
import { partsOf } from '@/api/value/partsOf';
import { readJson } from '@/api/value/readJson';
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { toPlaceValue } from '@/components/picker/city/place';
import { device } from '@/platform/device';
import { withKeys } from '@/store/readFirst';
import { siteChange } from './siteChange';

/** The settings of a site as the form holds them. */
export interface SiteValues extends AppletKeys, Omit<SiteSettings, keyof PlaceCodes>, SiteFiles {
  domain?: string;
  pushToken?: string;
  promotionCompany?: string;
  fullName?: string;
  alias1?: string;
  /** City, area and business circle, joined by "|". */
  address?: string;
}

const text = { type: 'cardTextInput' } as const;
const required = true;
const hiddenText = true;
/**
 * Used by the form's rows and by the uploads in `SiteImages`, so that both show the same size and
 * hint.
 */
export const logoLook = { width: 122, height: 45, radius: 4, tips: '上传尺寸：122px*45px' };
export const iconLook = {
  tips: '上传尺寸：32px*32px',
  // On Android the photo picker doesn't offer icon files.
  ...(device.system === 'android' && { document: true, fileType: 'image/vnd.microsoft.icon' }),
};

/** The form's fields for a website, or for a kind of mini program. Logos of a `stored` site are edited elsewhere. */
export function siteFields(kind?: MiniProgram, stored?: SiteValues): FormFieldSchema<SiteValues>[] {
  const isWebsite = !kind;
  const isNew = !stored;
  // Each row stands next to its condition, and the order here is the order in the form. For
  // 'baidu' the rows kept begin with `appId`, `appKey`, `appSecret` and `promotionCompany`.
  const facts: [isAsked: boolean, row: FieldRow<SiteValues>][] = [
    [!isWebsite, { ...text, key: 'appId', label: 'AppId', required }],
    [kind === 'baidu', { ...text, key: 'appKey', label: 'AppKey', required }],
    [!isWebsite && kind !== 'alipay', { ...text, key: 'appSecret', label: 'AppSecret', required, hiddenText }],
    [kind === 'alipay', { ...text, key: 'alipayPublicKey', label: '支付宝公钥', required }],
    [kind === 'alipay', { ...text, key: 'decryptKey', label: '内容解密密钥', required, hiddenText }],
    [kind === 'wechat', { ...text, key: 'appletOriginalId', label: isNew ? '原始ID' : '原始Id', required }],
    [
      isWebsite,
      {
        ...text,
        key: 'domain',
        label: '域名',
        required,
        keyboardType: 'url',
        isDomain: true,
        validateValue: stored?.domain,
      },
    ],
    [isWebsite, { ...text, key: 'msgSign', label: '短信签名', required }],
    [isWebsite, { ...text, key: 'msgNum', label: '短信编号', required }],
    [isWebsite, { ...text, key: 'recordInfo', label: '备案信息', required }],
    [isWebsite, { ...text, key: 'recordName', label: '公安局备案名称' }],
    [isWebsite, { ...text, key: 'recordNum', label: '公安局备案号码' }],
    [isWebsite, { ...text, key: 'pushToken', label: '推送TOKEN', hiddenText }],
    [isWebsite, { ...text, key: 'baiduBridge', label: '百度商桥' }],
    [isWebsite, { ...text, key: 'k53', label: 'K53' }],
    [true, { ...text, key: 'promotionCompany', label: '推广公司名', required, maxLength: 4 }],
    [true, { ...text, key: 'fullName', label: '网站全名', required }],
    [true, { ...text, key: 'alias1', label: '网站别名', required }],
    [true, { ...text, key: 'copyright', label: '公司版权名称' }],
    [
      true,
      {
        ...text,
        key: 'hotLine',
        label: '服务热线',
        required,
        keyboardType: 'numbers-and-punctuation',
        // Takes one or more digits and hyphens: '400-1' passes, while '400 1' or an empty text
        // gets the message.
        validate: (number) => (/^[\d-]+$/.test(number) ? '' : '不合法'),
      },
    ],
  ];
  const files: [isAsked: boolean, row: FieldRow<SiteValues>][] = [
    [true, { type: 'cardLogo', key: 'logo', label: '首页LOGO', ...logoLook }],
    [isWebsite, { type: 'cardLogo', key: 'ico', label: 'ICO图标', ...iconLook }],
    [isWebsite, { type: 'cardLogo', key: 'bottomLogo', label: '底部LOGO', ...logoLook }],
  ];
  // A row that isn't asked for turns into an empty array, which `flatMap` drops.
  const asked = (rows: typeof facts) => rows.flatMap(([isAsked, row]) => (isAsked ? row : []));
  return [
    { type: 'cardGroup', key: 'facts', items: asked(facts) },
    { type: 'cardCity', key: 'address', label: '办公地址', level: 3 },
    { type: 'cardTextArea', key: 'detailAddress', label: '办公详细地址', multiline: true },
    ...(isNew ? [{ type: 'cardGroup', key: 'files', items: asked(files) } as const] : []),
  ];
}

/**
 * These are stored inside `appletJson`.
 */
const appletKeys = ['appId', 'appKey', 'appSecret', 'alipayPublicKey', 'decryptKey', 'appletOriginalId'] as const;
/**
 * These are stored inside `commonJson`, next to the three place codes made from `address`. A form
 * key that is in neither list is sent as a field of the record itself, so a new setting has to be
 * added here too.
 */
const settingKeys = [
  'msgSign',
  'msgNum',
  'recordInfo',
  'recordName',
  'recordNum',
  'baiduBridge',
  'k53',
  'copyright',
  'hotLine',
  'detailAddress',
] as const;

/** Splits the form's values into the parts that a site stores. */
function partsOfSite({ address, ...values }: SiteValues) {
  // Undefined values are left out, so that an edit doesn't touch their keys. An emptied field
  // stays in as ''.
  const trimmed = Object.entries(values).flatMap(([key, value]) =>
    value === undefined ? [] : [[key, String(value).trim()]],
  );
  const take = (keys: readonly string[]) => Object.fromEntries(trimmed.filter(([key = '']) => keys.includes(key)));
  // '320500|320571' gives the city 320500, the area 320571 and '' for the business circle.
  const [cityCode = '', areaCode = '', businessCode = ''] = partsOf(address);
  // Without an `address` no code is set, so an edit of other values keeps the stored place. With
  // one, all three are set, so that no area of an earlier city stays behind.
  return {
    applet: take(appletKeys) as AppletKeys,
    settings: {
      ...take(settingKeys),
      ...(address !== undefined && { cityCode, areaCode, businessCode }),
    } as SiteSettings,
    site: Object.fromEntries(
      trimmed.filter(([key = '']) => ![...appletKeys, ...settingKeys].some((other) => other === key)),
    ) as Partial<ApplicationRecord>,
  };
}

/** What is sent for a new site. A mini program has its AppId in place of a domain. */
export function newSite(values: SiteValues, place: Pick<NewSite, 'companyId' | 'application'>): NewSite {
  const { applet, settings, site } = partsOfSite(values);
  // The order of the spreads matters: an AppId replaces a `domain` among the values, and `place`
  // wins over both. Without an AppId the domain stays as entered.
  return {
    ...site,
    ...(applet.appId && { domain: applet.appId }),
    ...place,
    commonJson: JSON.stringify(settings),
    appletJson: JSON.stringify(applet),
  };
}

/** The form's values of a stored site. */
export function siteValues({ commonJson, appletJson, ...site }: ApplicationRecord): SiteValues {
  // The codes are taken out of the settings, since the form holds them as one `address`.
  const { cityCode, areaCode, businessCode, ...settings } = readJson<SiteSettings>(commonJson);
  const { domain, pushToken, promotionCompany, fullName, alias1 } = site;
  const address = toPlaceValue({ cityCode, areaCode, businessCode });
  const plain = { domain, pushToken, promotionCompany, fullName, alias1 };
  // `plain` comes after the JSON texts, so the record's own fields win over keys of the same name
  // in them.
  return { ...readJson<AppletKeys>(appletJson), ...settings, ...plain, address };
}

/** Parameters for `write` that change only the edited values of a site. */
export const siteEdit = (id: string, changes: SiteValues) =>
  siteChange(id, (now) => {
    // Both texts are rebuilt from `now`, so keys that the form doesn't know, and those that others
    // have changed since it was opened, are kept.
    const { applet, settings, site } = partsOfSite(changes);
    return {
      ...site,
      commonJson: withKeys<SiteSettings>(now.commonJson, settings),
      appletJson: withKeys<AppletKeys>(now.appletJson, applet),
    };
  });
