import { namesIn } from '../../backend/namesIn';
import { type Operations, Refusal } from '../../backend/operation';
import { records } from '../../backend/records';
import { timeText } from '../../timeText';
import { numbersOf } from '../call/virtualNumbers';

export interface Position {
  time: string;
  latitude: number;
  longitude: number;
  address?: string;
}

/** Where employees reported to be, by employee id, oldest first. */
export const tracks = records(() => new Map<string, Position[]>());

/** What concerns the signed-in employee alone. */
export const self: Operations = {
  /** Virtual numbers: `displayType` 1 shows the agent's own number to the person called. */
  selfPhone: ({ user, firm }) => [
    { phoneNo: '051266182016', belongAddress: '江苏苏州', displayType: 2 },
    { phoneNo: `1705128${user.phone.slice(-4)}`, belongAddress: '江苏苏州', displayType: 1 },
    { phoneNo: '4008206016', belongAddress: '', displayType: 2 },
    ...numbersOf(user, firm),
  ],
  getUserSig: ({ user, firm }) => firm.imSignature(user.employeeId),
  postLocation: ({ headers, user, firm }) => {
    const position = headers.get('position');
    if (!position) throw new Refusal(40030, '缺少位置信息');
    const track = tracks(firm).get(user.employeeId) ?? [];
    tracks(firm).set(user.employeeId, [...track, { time: timeText(), ...JSON.parse(decodeURIComponent(position)) }]);
  },
  /** One identifier, or the JSON text of a record of identifiers joined by "|". */
  translate: ({ params, firm }) => namesIn(params.translateObj.match(/\w+/g), firm),
};
