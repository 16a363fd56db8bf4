/*
 * Checks `approvalChange` from both sides: a step that fits the present status gives the next
 * status and the right facts, and one that doesn't fit gives nothing.
 */
import { approvalStatuses } from '@/api/record/viewing/takeLook';
import { type ApprovalStepName, approvalChange } from './approvalSteps';

const { open, underReview, approved, rejected } = approvalStatuses;
/**
 * The date differs from `today`, which shows that deciding keeps the date of the application while
 * resubmitting replaces it.
 */
const submitted = { applicant: 'EP1', applicantTime: '2024/05/01' };
const today = '2027/01/05';

// A time without a zone counts as local, and the step formats local time too, so `today` holds in
// any zone.
beforeAll(() => jest.useFakeTimers({ now: new Date('2027-01-05T10:00:00') }));
afterAll(() => jest.useRealTimers());

test.each<[ApprovalStepName, string, string, object]>([
  ['submit', open, underReview, { applicant: 'EP1', applicantTime: today }],
  ['resubmit', rejected, underReview, { applicant: 'EP1', applicantTime: today }],
  ['withdraw', underReview, open, {}],
  ['agree', underReview, approved, { ...submitted, approver: 'EP1' }],
  ['reject', underReview, rejected, { ...submitted, approver: 'EP1', reason: '缺少照片' }],
])('to %s leads from %s to %s', (name, from, to, info) => {
  const approvalInfo = JSON.stringify(submitted);
  const change = approvalChange(
    name,
    { approvalStatus: from, approvalInfo },
    'EP1',
    name === 'reject' ? '缺少照片' : undefined,
  );
  expect(change?.approvalStatus).toBe(to);
  // An undefined `reason` disappears in `JSON.stringify`, which is why withdrawing can be compared
  // with an empty object.
  expect(JSON.parse(change?.approvalInfo ?? '')).toEqual(info);
});

test('nothing overwrites what has been decided, withdrawn or submitted by somebody else meanwhile', () => {
  expect(approvalChange('agree', { approvalStatus: open, approvalInfo: '{}' }, 'EP2')).toBeUndefined();
  expect(approvalChange('withdraw', { approvalStatus: approved }, 'EP1')).toBeUndefined();
  // The status fits a withdrawal here, so only the applicant can stop it: EP1 applied, EP2 tries
  // to withdraw.
  const colleagues = { approvalStatus: underReview, approvalInfo: JSON.stringify(submitted) };
  expect(approvalChange('withdraw', colleagues, 'EP2')).toBeUndefined();
});
