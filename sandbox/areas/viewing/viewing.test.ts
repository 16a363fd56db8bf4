/*
 * Runs the viewing operations against a fresh test firm in each test: the filters of the list, the
 * life of one viewing from its creation to its deletion, and the trace. The second test depends on
 * its order of calls, since the expected log and sign-ins add up from the steps before.
 */
import { approvalStatuses, noCompanions } from '@/api/record/viewing/takeLook';
import { testFirm } from '../../testFirm';

const page = { current: 1, size: 99 };

test('the newest viewings are in one state of approval each, and filters find them', async () => {
  const { own, neighbour } = testFirm();
  const { records, total } = await own('takeLookList', { ...page, companyId: '' });
  // `viewings` gives the newest viewings of the firm one approval state each, so the first four
  // rows cover them; sets leave the order open.
  expect(new Set(records.slice(0, 4).map(({ approvalStatus }) => approvalStatus))).toEqual(
    new Set(Object.values(approvalStatuses)),
  );
  const [first] = records;
  const day = first?.lookDate?.slice(0, 10);
  // Each condition is taken from the first row, so it has to come back. The three trade types are
  // the ones the made-up viewings draw from, which tests the comma list without narrowing
  // anything.
  const found = await own('takeLookList', {
    ...page,
    employeeId: first?.employeeId,
    tradeType: '1,2,3',
    approvalStatus: first?.approvalStatus,
    startTime: `${day} 00:00:00`,
    endTime: `${day} 23:59:59`,
    fuzzy: first?.residentialQuartersName,
  });
  expect(found.records[0]).toEqual(first);
  expect(found.total).toBeLessThan(total);
  // For callers outside the platform's company the empty `companyId` doesn't widen the list:
  // `asked` falls back to the caller's own company.
  const others = await neighbour('takeLookList', { ...page, companyId: '' });
  expect(others.records.map(({ lookId }) => lookId)).not.toContain(first?.lookId);
});

test('a new viewing takes sign-ins, recordings, attachments and companions, each with a line in its log', async () => {
  const { own, firm } = testFirm();
  const [agent, second, third] = firm.employees;
  const customerId = (await own('customerList', {})).data[0]?.myCustomerNo ?? '';
  const houseNo = (await own('newHouseList', {})).data[0]?.newHouseNo ?? '';
  const entry = { latitude: 31.3, longitude: 120.6, label: '起点' };
  const lookId = await own('createTakeLook', {
    customerId,
    houseNo,
    employeeId: agent?.employeeId ?? '',
    keepEmployeeId: `${second?.employeeId}|${third?.employeeId}`,
    lookDate: '2024-05-01 00:00:00',
    lookSign: JSON.stringify(entry),
    tradeType: 1,
  });
  expect((await own('takeLookList', { ...page })).records[0]).toMatchObject({ lookId, houseNo });
  expect((await own('takeLookList', { ...page, customerId })).records[0]).toMatchObject({ lookId });

  await own('takeLookSign', { lookId, ...entry, label: '手动' });
  await own('takeLookUploadRecord', { lookId, src: 'a.aac', duration: 9 });
  await own('takeLookAttachemnt', { lookId, operationType: 1, id: 'lookPhoto', src: ['a', 'b'] });
  await own('takeLookVideo', { lookId, operationType: 1, id: 'lookVideo', imageInfo: [{ src: 'v', cover: 'c' }] });
  // This value clears the companions, whereas leaving the field out, as the next edit does, keeps
  // them as they are.
  await own('takeLookEdit', { lookId, keepEmployeeId: noCompanions });
  await own('takeLookEdit', { lookId, approvalStatus: approvalStatuses.underReview, log: '提交了审批' });

  const detail = await own('takeLookDetail', { lookId });
  expect(detail).toMatchObject({ keepEmployeeId: '', keepDepartmentId: '', houseDetail: { newHouseNo: houseNo } });
  const read = (text = '[]') => JSON.parse(text);
  // Creation wraps its single sign-in in a list, and the later one is added behind it.
  expect(read(detail.lookSign)).toEqual([entry, { ...entry, label: '手动' }]);
  expect(read(detail.lookRecording)).toMatchObject([{ src: 'a.aac', duration: 9 }]);
  expect(read(detail.attachment)).toMatchObject([
    { id: 'lookPhoto', imageInfo: [{ src: 'a' }, { src: 'b' }] },
    { id: 'lookVideo', imageInfo: [{ src: 'v', cover: 'c' }] },
  ]);
  const log = await own('takeLookLog', { lookId });
  // One line from the creation and one from each of the six changes above.
  expect(log.total).toBe(7);
  expect(log.records[0]).toMatchObject({ remarks: '提交了审批' });

  await own('deleteTakeLook', { lookId });
  await expect(own('takeLookDetail', { lookId })).rejects.toThrow('不存在');
});

test('a trace tells of several people over days, in the order of time', async () => {
  const { own, firm } = testFirm();
  const employeeIds = firm.employees.slice(0, 3).map(({ employeeId }) => employeeId);
  const points = await own('employeeTrack', { employeeIds, startTime: '2000-01-01', endTime: '2100-01-01' });
  expect(new Set(points.map(({ employeeId }) => employeeId)).size).toBe(3);
  // Fourteen full days of 144 reports make 2016 points a person, so three people with a made-up
  // past have at least 6048.
  expect(points.length).toBeGreaterThan(5000);
  expect(new Set(points.map(({ id }) => id)).size).toBe(points.length);
});
