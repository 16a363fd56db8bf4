import type { Names } from '@/api/record/names';
import { request } from '@/api/request';

/** Asks for the names of place codes; the callback gets nothing when they can't be had. */
export function translateCodes(codes: string[], callback: (names?: Names) => void, token?: string) {
  let names: Names | undefined;
  request({
    fetchName: 'translateCode',
    params: codes,
    token,
    success: (answer) => {
      names = answer;
    },
    final: () => callback(names),
  });
}
