import type { AlbumChange } from '../house/album';

interface AttachmentKind {
  name: string;
  /** One of `attachmentGroups`. */
  belong: 1 | 2 | 3 | 4 | 5;
}

/** The kinds of attachments that a viewing can have, with their names. Only `lookVideo` holds videos. */
export const nameMap = {
  communicationRecord: { name: '通话记录', belong: 1 },
  smsRecord: { name: '短信记录', belong: 1 },
  weChatRecords: { name: '微信记录', belong: 1 },
  reportScreenshot: { name: '报备截图', belong: 2 },
  lookPhoto: { name: '带看照片', belong: 2 },
  lookVideo: { name: '带看视频', belong: 2 },
  numberPlate: { name: '车牌号', belong: 2 },
  withWatch: { name: '带看单照片', belong: 2 },
  billCall: { name: '认筹单', belong: 3 },
  subscriptionForm: { name: '认购单', belong: 3 },
  idCard: { name: '身份证', belong: 4 },
  householdBook: { name: '户口本', belong: 4 },
  other: { name: '其他', belong: 4 },
  originalContract: { name: '合同', belong: 5 },
} as const satisfies Record<string, AttachmentKind>;

export type AttachmentKey = keyof typeof nameMap;

/** The groups of attachments, by the `belong` of their kinds; 0 stands for all. */
export const attachmentGroups = ['全部', '沟通记录', '带看', '预购', '身份证件', '合同'] as const;

export interface AttachmentFile {
  uid: string;
  src: string;
  /** The picture of a video. */
  cover?: string;
  /** In milliseconds, or as text. */
  createTime?: number | string;
  /** Only for videos, as the album gave it. */
  duration?: number;
}

export interface AttachmentGroup {
  /** An `AttachmentKey`; viewings may hold kinds that this app doesn't know. */
  id: string;
  imageInfo?: AttachmentFile[];
}

/** Adds pictures, moves files to another kind or deletes them. */
export type AttachmentChange = { lookId: string } & AlbumChange<{ src: string[] }>;

export interface NewAttachedVideos {
  lookId: string;
  operationType: 1;
  id: string;
  imageInfo: Pick<AttachmentFile, 'cover' | 'duration' | 'src'>[];
}
