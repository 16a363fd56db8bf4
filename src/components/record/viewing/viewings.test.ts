/*
 * Runs `toViewings` over three records: one with companions, one that brings its own companion
 * name, and one whose approval data can't be read.
 */
import { toViewings } from './viewings';

/**
 * EP1 lacks a name on purpose, so `keepName` has to come from EP2.
 */
const names = { EP1: { photo: 'a.png' }, EP2: { name: '王雪', photo: 'b.png' } };

test('names who came along and who approves, as far as they are known', () => {
  const [known, unknown, none] = toViewings(
    [
      { id: '1', lookId: 'T1', keepEmployeeId: 'EP1|EP2|EP3', approvalInfo: '{"approver":"EP2"}' },
      { id: '2', lookId: 'T2', keepName: '李娜', approvalInfo: '{"approver":"EP9"}' },
      { id: '3', lookId: 'T3', approvalInfo: 'broken' },
    ],
    names,
  );
  // EP3 isn't among the names, yet keeps its place in `keepPhotos` as undefined.
  expect(known).toMatchObject({
    keepPhotos: ['a.png', 'b.png', undefined],
    keepName: '王雪',
    approver: { name: '王雪' },
  });
  expect(unknown).toMatchObject({ keepPhotos: [], keepName: '李娜', approver: { name: '未知' } });
  // Unreadable approval JSON counts as no approver instead of throwing.
  expect(none?.approver).toBeUndefined();
});
