/*
 * Keeps for each firm the devices that employees signed in from and a log of the sign-ins, and
 * answers the requests to list, authorise and revoke them. Made-up start data and real sign-ins
 * both go through `enter`, which logs the visit and then adds or refreshes the device. The
 * operations look only at records of the user's own company.
 */
import type { LoginDevice } from '@/api/record/app/signIn';
import type { DeviceAuthDetail, DeviceLoginRecord } from '@/api/record/organization/loginDevice';
import { type Operations, Refusal } from '../../../backend/operation';
import { page } from '../../../backend/paging';
import { records } from '../../../backend/records';
import { day, hour } from '../../../durations';
import type { Employee, Firm } from '../../../firm';
import { places } from '../../../map/places';
import { pick, randomBy } from '../../../pictures/randomBy';
import { timeText } from '../../../timeText';

type Device = DeviceAuthDetail & { updateTime: string };

/**
 * New entries go to the front of both lists. A known device is refreshed where it stands, so
 * `devices` is ordered by first entry, not by last sign-in.
 */
interface LoginRecords {
  devices: Device[];
  signIns: (DeviceLoginRecord & { macAddress: string; companyId: string })[];
}

const models = [
  { brand: 'HUAWEI', systems: 'HUAWEI Mate 60', operatingSystem: 'Android', operator: '中国移动' },
  { brand: 'Apple', systems: 'iPhone 15 Pro', operatingSystem: 'iOS', operator: '中国联通' },
  { brand: 'Xiaomi', systems: 'Xiaomi 14', operatingSystem: 'Android', operator: '中国电信' },
] as const;

const kept = records((firm) => {
  const made: LoginRecords = { devices: [], signIns: [] };
  const staff = firm.employees.filter(({ locked }) => !locked).slice(0, 40);
  for (const [i, user] of staff.entries()) {
    const random = randomBy(`device ${user.employeeId}`);
    const macAddress = `${Math.floor(random() * 2 ** 48).toString(16)}${i}`;
    const model = pick(models, random);
    // Counts down so that the oldest visit is entered first, which leaves the first and last login
    // times in the right order. Employee 2 starts at 14 and gets 15 sign-ins; employee 0 gets one.
    for (let visit = (i * 7) % 23; visit >= 0; visit--) {
      const place = pick(places, random);
      const device = {
        ...model,
        macAddress,
        version: '1.7.2',
        hardwareNum: `Mozilla/5.0 (${model.systems})`,
        // Some phones don't tell where they are.
        ...(place && i % 5 !== 4 && { address: `苏州市${place.district}${place.address}`, ...at(place) }),
      };
      enter(made, device, user, firm, firm.openedAt - visit * day - i * hour);
    }
    const [newest] = made.devices;
    // The device just entered is at the front, as each employee here has one. Every fourth
    // employee, from index 0, stays unauthorised.
    if (newest && i % 4) authorise(newest, staff[0]?.employeeId, pick(['日常办公', '新换手机', '门店平板'], random));
  }
  return made;
});

const at = ({ longitude, latitude }: { longitude: number; latitude: number }) => ({ longitude, latitude });

/**
 * Copies `updateTime` into `authorizedTime`, so a caller must set `updateTime` first.
 */
const authorise = (device: Device, authorizedEmployeeId: string | undefined, remarks: string) =>
  Object.assign(device, { status: true, remarks, authorizedEmployeeId, authorizedTime: device.updateTime });

function enter(
  { devices, signIns }: LoginRecords,
  { deviceType, macAddress = '', ...told }: Partial<LoginDevice>,
  { employeeId, companyId, loginName }: Employee,
  firm: Firm,
  time = Date.now(),
) {
  const now = timeText(time);
  const { address, longitude, latitude } = told;
  const user = { employeeId, companyId, accountNumber: loginName };
  signIns.unshift({ id: firm.newId('LH'), macAddress, ...user, loginTime: now, address, longitude, latitude });
  // A phone shared by two employees counts as two devices, each authorised separately.
  const known = devices.find((one) => one.macAddress === macAddress && one.employeeId === employeeId);
  // Fields that this sign-in doesn't tell, such as a missing address, keep their earlier values.
  if (known) Object.assign(known, told, { lastLoginTime: now, updateTime: now });
  else {
    const times = { firstLoginTime: now, lastLoginTime: now, updateTime: now };
    devices.unshift({ id: firm.newId('SB'), macAddress, ...user, status: false, ...told, ...times });
  }
}

export const recordSignIn = (device: Partial<LoginDevice>, user: Employee, firm: Firm) =>
  enter(kept(firm), device, user, firm);

/**
 * A device of another company gets the same refusal as one that doesn't exist.
 */
function deviceOf(id: string, { companyId }: Employee, firm: Firm): Device {
  const found = kept(firm).devices.find((one) => one.id === id && one.companyId === companyId);
  if (!found) throw new Refusal(40040, '设备不存在');
  return found;
}

export const loginDevices: Operations = {
  loginAuthList: ({ params, user, firm }) =>
    page(
      kept(firm).devices.filter(({ companyId }) => companyId === user.companyId),
      params,
    ),
  loginAuthDetail: ({ params, user, firm }) => deviceOf(params.id, user, firm),
  toggleLoginAuth({ params, user, firm }) {
    const device = deviceOf(params.id, user, firm);
    device.updateTime = timeText();
    // Revoking changes only the status; the last remark, authoriser and time of authorisation stay
    // on the record.
    if (params.status) authorise(device, user.employeeId, params.remarks);
    else device.status = false;
  },
  loginHistory: ({ params, user, firm }) =>
    page(
      kept(firm).signIns.filter(({ companyId }) => companyId === user.companyId),
      params,
      { oneOf: ['macAddress'] },
    ),
};
