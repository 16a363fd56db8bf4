/**
 * Resident ID numbers: an address code of six digits, the birth date, three digits of which the last tells the sex, and
 * since 1999 a check character (ISO 7064 MOD 11-2). The older ones have 15 characters, with two digits of the year.
 */

const provinces: Record<string, string> = {
  11: '北京',
  12: '天津',
  13: '河北',
  14: '山西',
  15: '内蒙古',
  21: '辽宁',
  22: '吉林',
  23: '黑龙江',
  31: '上海',
  32: '江苏',
  33: '浙江',
  34: '安徽',
  35: '福建',
  36: '江西',
  37: '山东',
  41: '河南',
  42: '湖北',
  43: '湖南',
  44: '广东',
  45: '广西',
  46: '海南',
  50: '重庆',
  51: '四川',
  52: '贵州',
  53: '云南',
  54: '西藏',
  61: '陕西',
  62: '甘肃',
  63: '青海',
  64: '宁夏',
  65: '新疆',
  71: '台湾',
  81: '香港',
  82: '澳门',
  91: '国外',
};

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const checkCharacters = '10X98765432';

export const checkIdCardNo = (no: string) => check15IdCardNo(no) || check18IdCardNo(no);

const check18IdCardNo = (no: string) =>
  /^\d{17}[\dXx]$/.test(no) &&
  checkAddressCode(no.slice(0, 6)) &&
  checkBirthDayCode(no.slice(6, 14)) &&
  checkParityBit(no);

const check15IdCardNo = (no: string) =>
  /^\d{15}$/.test(no) && checkAddressCode(no.slice(0, 6)) && checkBirthDayCode(`19${no.slice(6, 12)}`);

const checkAddressCode = (code: string) => /^[1-9]\d{5}$/.test(code) && code.slice(0, 2) in provinces;

/** Whether a YYYYMMDD is a real day that isn't in the future. */
function checkBirthDayCode(code: string): boolean {
  if (!/^[1-9]\d{7}$/.test(code)) return false;
  const [year, month, day] = [code.slice(0, 4), code.slice(4, 6), code.slice(6)].map(Number) as [
    number,
    number,
    number,
  ];
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day && date <= new Date();
}

/** The check character that belongs to the first 17 digits. */
export function getParityBit(no: string): string {
  const sum = weights.reduce((total, weight, i) => total + weight * Number(no[i]), 0);
  return checkCharacters.charAt(sum % 11);
}

const checkParityBit = (no: string) => no.charAt(17).toUpperCase() === getParityBit(no);

/** Reads sex and birthday from a checked number; both are empty when the length is wrong. */
export function getIdCardInfo(no: string): { gender: 'M' | 'F' | ''; birthday: string } {
  const whole = no.length === 15 ? `${no.slice(0, 6)}19${no.slice(6)}` : no;
  if (no.length !== 15 && no.length !== 18) return { gender: '', birthday: '' };
  return {
    gender: Number(whole[16]) % 2 ? 'M' : 'F',
    birthday: `${whole.slice(6, 10)}-${whole.slice(10, 12)}-${whole.slice(12, 14)}`,
  };
}

export function getId15(no: string): string | null {
  if (no.length === 15) return no;
  return no.length === 18 ? no.slice(0, 6) + no.slice(8, 17) : null;
}

export function getId18(no: string): string | null {
  if (no.length === 18) return no;
  if (no.length !== 15) return null;
  const digits = `${no.slice(0, 6)}19${no.slice(6)}`;
  return digits + getParityBit(digits);
}
