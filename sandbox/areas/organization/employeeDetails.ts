/*
 * Builds the detail page of one employee from the account, the list row and a set of papers kept
 * per firm. Papers are made when first asked for and then stored, so edits written into them last
 * as long as the firm's store. Their made-up values are drawn from a source seeded with the
 * employee's id. Where papers and row hold the same field, the row wins.
 */
import dayjs from 'dayjs';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { getIdCardInfo, getParityBit } from '@/api/value/idCardValidator';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { dictionaryOf, entryOf } from '../setting/dictionary';
import { rowOf } from './employeeOperations';

/** Made-up past records go back this many days, so whoever they name must have joined before. */
const recordedDays = 600;
const jobs = 'KV601774172208627712280';

/** What only the employee's own page tells. */
const papers = records(() => new Map<string, Partial<EmployeeDetail>>());

/**
 * Hands out the stored object itself, not a copy; the employee edits rely on this when they assign
 * to it.
 */
export function papersOf(employee: Employee, firm: Firm): Partial<EmployeeDetail> {
  const known = papers(firm).get(employee.employeeId);
  if (known) return known;
  const made = firstPapers(employee, firm);
  papers(firm).set(employee.employeeId, made);
  return made;
}

function firstPapers({ employeeId, gender, loginName, phone, ...employee }: Employee, firm: Firm) {
  // Only the digits of the login name count: "100201" stays as it is, while "admin" has none and
  // becomes "000000".
  const employeeNumber = loginName.replace(/\D/g, '').padStart(6, '0');
  // Employees added at run time leave here, before anything is invented for them.
  if (employee.joinedAt) return { employeeNumber, entryDate: timeText(employee.joinedAt) };
  // All draws below share this source in sequence, so adding, removing or moving one changes the
  // values of the fields after it.
  const random = randomBy(`papers ${employeeId}`);
  const any = (dictionary: string) => entryOf(firm, dictionary, random);
  // Adds 0 to 7299 days, which gives birthdays from 1980-01-01 to 1999-12-26.
  const born = dayjs('1980-01-01').add(Math.floor(random() * 7300), 'day');
  // Seventeen digits: six for the region, eight for the birthday, three for the sequence. The last
  // of them is odd for men and even for women, as the identity card standard wants; the check
  // character follows as the eighteenth.
  const digits = `320501${born.format('YYYYMMDD')}24${gender === '男' ? 7 : 6}`;
  // A number held by the account goes first. The birthday is read back from whichever number is
  // used, so the two agree.
  const identityCard = employee.identityCard ?? digits + getParityBit(digits);
  const { birthday } = getIdCardInfo(identityCard);
  const place = pick(places, random);
  const isBare = random() < 0.1;
  const kept: Partial<EmployeeDetail> = {
    employeeNumber,
    entryDate: dayjs(firm.openedAt)
      .subtract(recordedDays + Math.floor(random() * 1500), 'day')
      .format('YYYY-MM-DD 09:00:00'),
    onDuty: '08:30:00',
    offDuty: '18:30:00',
    identityCard,
    bankCard: `6222021102${phone.slice(-9)}`,
    dateOfBirth: birthday,
    birthDate: birthday,
    age: dayjs().diff(birthday, 'year') + 1,
    isEnableIntegral: random() < 0.5,
  };
  // Some records hold only what is required.
  if (isBare) return kept;
  return {
    ...kept,
    employeeTitle: any('KV601792506937475072570'),
    userSource: any('KV601791288668323840857'),
    degree: any('KV601791703862476800848'),
    politic: any('KV601791557976195072541'),
    bloodType: any('KV1541233391601500162'),
    constellation: any('KV1541234238641192962'),
    characterDesc: pick(['做事踏实，善于倾听', '开朗，擅长与业主沟通', '细致，习惯当天回访客户'], random),
    cardFrontImage: `oss://idFront/${phone.slice(-3)}.webp`,
    cardReverseImage: `oss://idBack/${phone.slice(-3)}.webp`,
    email: `${phone}@example.com`,
    wechatQrcode: `oss://code/${phone.slice(-3)}.webp`,
    nativeHome: pick(['江苏苏州', '江苏盐城', '安徽六安', '河南周口', '浙江嘉兴'], random),
    clan: '汉族',
    school: pick(['苏州大学', '苏州科技大学', '常熟理工学院', '江苏开放大学'], random),
    specialty: pick(['市场营销', '工商管理', '房地产经营', '会计'], random),
    address: place && `苏州市${place.district}${place.address}`,
    latitude: place?.latitude,
    longitude: place?.longitude,
    remarks: random() < 0.4 ? '老员工推荐入职' : undefined,
  };
}

export function detailOf(employee: Employee, firm: Firm): EmployeeDetail {
  const { phone, unionId } = employee;
  const row = rowOf(employee, firm);
  // Order matters: the row overrides papers, which may still hold raw values from an edit, and the
  // account's own identity card is laid over both.
  return {
    ...papersOf(employee, firm),
    ...row,
    ...(employee.identityCard && { identityCard: employee.identityCard }),
    loginPhone: phone,
    jobId: dictionaryOf(firm).find(({ pid, name }) => pid === jobs && name === employee.job)?.id,
    unionId,
    // Managers follow the firm's official WeChat account.
    officeOpenId: unionId && /经理$|管理员$/.test(employee.job) ? `office-${unionId}` : undefined,
    wxUserInfo: unionId && JSON.stringify({ unionid: unionId, nickname: employee.name }),
  };
}
