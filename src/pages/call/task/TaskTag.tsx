import { TagList } from '@/components/ui/tag/TagList';
import type { TagLook } from './taskStates';

/** How far a task, or one of its calls, has got. */
export const TaskTag = ({ look: { text, ...colors } }: { look: TagLook }) => (
  <TagList tint small tags={[text]} {...colors} />
);
