import {
  type AttachmentFile,
  type AttachmentGroup,
  type AttachmentKey,
  attachmentGroups,
  nameMap,
} from '@/api/record/viewing/attachment';
import { readList } from '@/api/value/readJson';

export interface AttachmentKind {
  key: AttachmentKey;
  label: string;
  belong: number;
}

const kinds = (Object.keys(nameMap) as AttachmentKey[]).map((key): AttachmentKind => {
  const { name, belong } = nameMap[key];
  return { key, label: name, belong };
});

export const mediaOf = ({ key }: Pick<AttachmentKind, 'key'>) => (key === 'lookVideo' ? 'video' : 'photo');

/** Whether a kind belongs to a group; group 0 holds all. */
export const isIn = (group: number) => (kind: Pick<AttachmentKind, 'belong'>) => !group || kind.belong === group;

export const attachmentKindGroups = attachmentGroups.map((label, key) => ({
  key,
  label,
  categories: kinds.filter(isIn(key)),
}));

interface KeptKind extends AttachmentKind {
  files: AttachmentFile[];
}

/** The attachments of a viewing by kind, without empty kinds. */
export function keptKinds(attachment?: string, group = 0): KeptKind[] {
  const stored = readList<AttachmentGroup>(attachment);
  const categories = attachmentKindGroups[group]?.categories ?? [];
  return categories.flatMap((kind) => {
    const files = stored.flatMap(({ id, imageInfo }) => (id === kind.key && imageInfo) || []);
    return files.length ? { ...kind, files } : [];
  });
}

/** All files with what is known of their kinds, group by group and within each as they are stored. */
export const storedFiles = (attachment?: string) =>
  readList<AttachmentGroup>(attachment)
    .flatMap(({ id, imageInfo = [] }) => {
      const kind = kinds.find(({ key }) => key === id);
      return kind ? imageInfo.map((file) => ({ ...file, ...kind })) : [];
    })
    .sort((a, b) => a.belong - b.belong);
