import { mergedList } from '@/api/value/mergedList';

const listed = (words = '') => words.split(',').flatMap((word) => word.trim() || []);

/** Edited words with what others have added and removed since the editor was opened with `opened`. */
export const withOthers = (edited: string, opened?: string, now?: string): string =>
  mergedList(listed(now), listed(opened), listed(edited)).join(',');
