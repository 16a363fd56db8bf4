import { rsaEncrypt } from '@/api/rsa';
import type { SharePayload } from './SharePayload';

/** The address with its sender, so that the firm learns who brought a visitor. */
export const withEid = (url: string, employeeId = '') =>
  `${url}${url.includes('?') ? '&' : '?'}eid=${rsaEncrypt(employeeId)}`;

/** The page of the mini program that shows what is shared. */
export const miniPathOf = ({ path, middlePath, phonetic }: SharePayload, employeeId?: string) =>
  path || withEid(`pages/${middlePath}/index?id=${phonetic}`, employeeId);
