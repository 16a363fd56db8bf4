/*
 * Follows one finished section whose report fails, through a change of user, until the backend
 * confirms it. The request is mocked to succeed or fail at once, and session.selfEmpId decides
 * whose reports count.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { TrainVideo } from '@/api/record/training/train';
import { type RequestOptions, request } from '@/api/request';
import { session } from '@/api/session';
import { catchUp, forgetKnown, reportWatched, useWatched } from './watched';

jest.mock('@/api/request', () => ({ ...jest.requireActual('@/api/request'), request: jest.fn() }));
const answers = (ok: boolean) =>
  jest.mocked(request).mockImplementation((options: RequestOptions) => {
    // Success comes before final, as catchUp needs: its final compares what is still kept.
    if (ok) options.success?.(undefined as never, {});
    options.final?.(ok);
  });
const section: TrainVideo = {
  courseNo: 'TC1',
  videoNo: 'TV1',
  trainVideoUserBean: { watchProgress: 4, examStatus: 2 },
};
const end = { courseNo: 'TC1', videoNo: 'TV1', watchProgress: 12, watchFinishFlag: 1 } as const;

test('an end that the backend didn’t get counts for its learner alone, and is told again until it is heard', () => {
  session.selfEmpId = 'EP1';
  const { result, rerender } = renderHook(() => useWatched([section])[0]?.trainVideoUserBean);
  answers(false);
  act(() => reportWatched(end));
  // The section has progress on the backend, which would drop its report, but the unconfirmed end
  // protects it.
  act(() => forgetKnown([section]));
  // The report replaces the progress of 4 with 12, while examStatus comes from the section.
  expect(result.current).toEqual({ watchProgress: 12, watchFinishFlag: 1, examStatus: 2 });

  session.selfEmpId = 'EP2';
  // A change of user calls no listener, so the hook must be drawn again to read the reports of the
  // new one.
  rerender({});
  expect(result.current).toEqual(section.trainVideoUserBean);
  const done = jest.fn();
  jest.mocked(request).mockClear();
  catchUp(done);
  expect(request).not.toHaveBeenCalled();

  session.selfEmpId = 'EP1';
  answers(true);
  catchUp(done);
  expect(request).toHaveBeenCalledWith(expect.objectContaining({ fetchName: 'watchProgress', params: end }));
  // Nothing is kept after the confirmation, so this calls done without a request.
  catchUp(done);
  expect(request).toHaveBeenCalledTimes(1);
  expect(done).toHaveBeenCalledTimes(3);
});
