/*
 * Runs the seat operations as a client would, together with those for numbers, AI lines and
 * projects that they depend on. The tests start from a testFirm of their own and act through own,
 * which belongs to one firm, or neighbour, which doesn't. They lean on the seats and numbers that
 * the sandbox starts with, so changes to those tables can break them.
 */
import { seatBinding } from '@/api/record/call/seat';
import { namesIn } from '../../backend/namesIn';
import { testFirm } from '../../testFirm';
import { suzhou, wuxi } from '../organization/companies';

test('a firm gives a seat its employee, numbers and projects, and gets all of them back', async () => {
  const { firm, own } = testFirm();
  const query = { distributeCompanyFlag: 1 } as const;
  const before = (await own('seatList', query)).total;
  await own('distributeSeat', { companyId: suzhou, count: 3 });
  // The query counts only seats that have a company, so seats reused and seats newly made raise it
  // alike.
  expect((await own('seatList', query)).total).toBe(before + 3);
  const free = (await own('seatList', { distributeEmployeeFlag: 2 })).records;
  // The exact counts expected later, two projects and one AI line, need a seat that starts with
  // neither.
  const seatNo = free.at(-1)?.seatNo ?? '';
  // A function, so that each use reads the seat again after the latest changes.
  const detail = () => own('seatDetail', { seatNo });
  const employee = firm.employees.find(({ name }) => name === '何静')?.employeeId ?? '';

  const [number] = (await own('phoneList', { distributeFlag: 2 })).records;
  const related = {
    phoneNoList: [number?.phoneNo ?? ''],
    seatNo,
    distributeEmployeeId: employee,
    type: seatBinding.bind,
  };
  // A number takes its employee from the seat, so the same request fails now and works once the
  // seat is bound.
  await expect(own('phoneRelatedPerson', related)).rejects.toThrow('坐席未绑定人员');
  await own('toggleBindSeat', { seatNo, distributeEmployeeId: employee, type: 1 });
  await own('phoneRelatedPerson', related);
  // A number can't go back while an employee holds it.
  await expect(own('sendBackPhoneCompany', related)).rejects.toThrow('请先解绑关联人员');

  const [line] = (await own('lineList', { distributeFlag: 2 })).records;
  await own('BindLine', { companyId: suzhou, seatNo, waLines: [line?.linePhone ?? ''] });
  const { waSeatBean } = await detail();
  await own('editAICount', { id: waSeatBean?.id ?? '', maxCallCount: 3, companyId: suzhou });

  const unbound = (await own('newHouseList', { excludeSeatNo: seatNo, companyId: suzhou })).data;
  const extNoList = unbound.slice(0, 2).map(({ extNo }) => extNo ?? '');
  await own('bindExt', { seatNo, extNoList });
  await own('toggleExt', { seatNo, extNoList: extNoList.slice(0, 1), status: 2 });
  const bound = await own('newHouseList', { bindSeatNo: seatNo, companyId: suzhou, seatNoFlag: true });
  // One project was paused and the other left in use; sorting makes their order irrelevant.
  expect(bound.data.map(({ extNoStatus }) => extNoStatus).toSorted()).toEqual([1, 2]);
  expect(namesIn(bound, firm)).toMatchObject({
    [seatNo]: { distributeEmployeeId: employee },
    [employee]: { name: '何静' },
  });

  expect(await detail()).toMatchObject({
    distributeEmployeeId: employee,
    extNum: 2,
    callResourcePnList: [{ phoneNo: number?.phoneNo }],
    waSeatBean: { maxCallCount: 3, lines: [{ linePhone: line?.linePhone }] },
  });
  expect(await own('LineDetail', { id: line?.id ?? '' })).toMatchObject({ employeeIds: [{ seatNo }] });

  await own('sendBackSeat', { seatNoList: [seatNo] });
  // The seat still exists but has no company now, so this firm no longer sees it.
  await expect(detail()).rejects.toThrow('坐席不存在');
  // The firm keeps the number itself and can still open it; only the tie to the employee is gone.
  expect(await own('phoneDetail', { phoneNo: number?.phoneNo ?? '' })).not.toHaveProperty('distributeEmployeeId');
  expect((await own('lineList', { distributeFlag: 2 })).records).toContainEqual(line);
});

test('clearing a seat keeps the projects that nobody else has, unless it is forced', async () => {
  const { own } = testFirm();
  const { records } = await own('seatList', {});
  // Only the first seat starts with 13 projects. The next largest has 12 from the same list, which
  // leaves exactly one that nobody else has.
  const seat = records.find(({ extNum }) => extNum === 13);
  const seatNo = seat?.seatNo ?? '';
  expect(await own('onlyOneExtCount', { seatNo })).toBe(1);
  await own('unBindExt', { seatNo, forceType: false, type: 2 });
  // Without force, 12 of the 13 go and the unshared one stays.
  expect((await own('seatDetail', { seatNo })).extNum).toBe(1);
  await own('unBindExt', { seatNo, forceType: true, type: 2 });
  expect((await own('newHouseList', { bindSeatNo: seatNo })).totalNum).toBe(0);
});

test('what a seat has goes to another one with its employee', async () => {
  const { own } = testFirm();
  const { records } = await own('seatList', { distributeEmployeeFlag: 1 });
  // The receiving seat must have an employee, or the numbers would be released instead of moved.
  // It starts without numbers, so that its count can be compared directly with the old one.
  const [from, to] = [records.find(({ pnNum }) => pnNum), records.find(({ pnNum }) => !pnNum)];
  const [seatNo, toSeatNo] = [from?.seatNo ?? '', to?.seatNo ?? ''];
  await own('conversionSeat', { seatNo, toSeatNo });
  expect(await own('seatDetail', { seatNo })).toMatchObject({ pnNum: 0, extNum: 0, waNum: 0 });
  expect((await own('seatDetail', { seatNo: toSeatNo })).pnNum).toBe(from?.pnNum);
  expect((await own('phoneList', { distributeFlag: 1 })).records).toContainEqual(
    expect.objectContaining({ seatNo: toSeatNo, distributeEmployeeId: to?.distributeEmployeeId }),
  );
});

test('firms see only what is theirs, and only the platform hands out numbers', async () => {
  const { own, neighbour } = testFirm();
  const [seat] = (await own('seatList', {})).records;
  // Another firm's seat gives the same answer as one that doesn't exist.
  await expect(neighbour('seatDetail', { seatNo: seat?.seatNo ?? '' })).rejects.toThrow('坐席不存在');
  await expect(own('distributeSeat', { companyId: wuxi, count: 1 })).rejects.toThrow();
  await expect(own('addLine', { linePhone: '17051289999', ydLineNo: '1', cityCode: '苏州' })).rejects.toThrow(
    '只有平台',
  );
  const { records } = await own('phoneList', {});
  // Numbers that no firm has yet would show up here as undefined, so this also checks that they
  // stay hidden.
  expect(new Set(records.map(({ distributeCompanyId }) => distributeCompanyId))).toEqual(new Set([suzhou]));
});
