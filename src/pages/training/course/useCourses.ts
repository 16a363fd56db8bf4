import type { CourseQuery } from '@/api/record/training/train';
import { useRecord } from '@/components/record/useRecord';
import { useRefreshListener } from '@/store/useRefreshListener';

/** The first courses of a list, with their tags and authors by name. */
export function useCourses(params: CourseQuery) {
  const answer = useRecord({ fetchName: 'courseList', params, translateKeys: ['courseTag', 'createId'] });
  useRefreshListener('courseDetail', answer.refresh);
  return answer;
}
