/*
 * Loads a course only after `catchUp` has called back, and sends every refresh the same way. The
 * sections it returns have passed through `useWatched`.
 */
import { useEffect, useState } from 'react';
import { useRecord } from '@/components/record/useRecord';
import { catchUp, forgetKnown, useWatched } from '@/components/tutorial/watched';
import { useRefreshListener } from '@/store/useRefreshListener';

/** A course with its sections, and the user's progress in them. */
export function useCourse(courseNo: string) {
  const [ready, setReady] = useState(false);
  // No request is named until then, nor for an empty `courseNo`.
  const answer = useRecord({
    fetchName: ready && courseNo ? 'courseDetail' : undefined,
    params: { courseNo, videoFlag: true, courseUserFlag: true, videoUserFlag: true, videoCompressionFlag: true },
    translateKeys: ['courseTag', 'createId', 'cityCode'],
  });
  const { trainVideoBeanList = [] } = answer.data ?? {};
  const sections = useWatched(trainVideoBeanList);

  useEffect(() => catchUp(() => setReady(true)), []);
  useEffect(() => {
    forgetKnown(answer.data?.trainVideoBeanList ?? []);
  }, [answer.data]);
  const refresh = () => catchUp(answer.refresh);
  useRefreshListener('courseDetail', refresh);
  // `sections` and `refresh` come after the spread, so this `refresh` replaces the plain one of
  // the answer.
  return { ...answer, sections, refresh };
}
