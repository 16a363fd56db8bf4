import type { ReplyRecord } from './comment';

/**
 * What people write about a house, by kind. Each has its signal for changes, the record's field with the number of an
 * item or a reply, three names of parameters (for that number, for the item replied to and for the house), and its
 * operations. All operations but `add` and `reply` treat items and replies alike.
 */
export const contentKinds = {
  comment: {
    signal: 'comment',
    numberField: 'commonNo',
    itemParam: 'commentNo',
    parentParam: 'parentId',
    houseParam: 'houseId',
    list: 'commentList',
    detail: 'commentDetail',
    replies: 'replyList',
    add: 'addComment',
    reply: 'addReply',
    edit: 'editComment',
    remove: 'deleteComment',
    top: 'toggleCommentTop',
    shield: 'shieldComment',
  },
  dynamic: {
    signal: 'dynamic',
    numberField: 'dynamicsNo',
    itemParam: 'dynamicsNo',
    parentParam: 'parentNo',
    houseParam: 'houseNo',
    list: 'dynamicList',
    detail: 'dynamicDetail',
    replies: 'dynamicReplyList',
    add: 'addDynamic',
    reply: 'dynamicReply',
    edit: 'editDynamic',
    remove: 'deleteDynamic',
    top: 'toggleDynamicTop',
    shield: 'toggleDynamicSheild',
  },
  buyshow: {
    signal: 'buyshow',
    numberField: 'buyerNo',
    itemParam: 'buyerNo',
    parentParam: 'parentNo',
    houseParam: 'houseNo',
    list: 'buyersShowList',
    detail: 'buyShowDetail',
    replies: 'buyShowReplyList',
    add: 'addBuyerShow',
    reply: 'buyShowReply',
    edit: 'editBuyerShow',
    remove: 'deleteBuyShow',
    top: 'toggleBuyShowTop',
    shield: 'toggleBuyShowShield',
  },
  watchexp: {
    signal: 'watchexp',
    numberField: 'perceptNo',
    itemParam: 'perceptNo',
    parentParam: 'parentNo',
    houseParam: 'houseNo',
    list: 'watchExpList',
    detail: 'watchExpDetail',
    replies: 'watchExpReplyList',
    add: 'addWatchExp',
    reply: 'watchExpReply',
    edit: 'editWatchExp',
    remove: 'deleteWatchExp',
    top: 'toggleWatchExpTop',
    shield: 'toggleWatchExpShield',
  },
} as const;

export type ContentKind = keyof typeof contentKinds;

/** The number of an item or a reply. */
export const noOf = (kind: ContentKind, written: ReplyRecord) => written[contentKinds[kind].numberField] ?? '';

type Param<Name extends 'itemParam' | 'parentParam' | 'houseParam'> = (typeof contentKinds)[ContentKind][Name];
type OneOf<Name extends string> = { [One in Name]: Record<One, string> }[Name];

/** What an operation on an item or a reply is sent. */
export const itemParams = (kind: ContentKind, no: string) =>
  ({ [contentKinds[kind].itemParam]: no }) as OneOf<Param<'itemParam'>>;
/** What the operation that lists the replies to an item is sent. */
export const parentParams = (kind: ContentKind, no: string) =>
  ({ [contentKinds[kind].parentParam]: no }) as OneOf<Param<'parentParam'>>;
/** What the operation that lists the items of a house is sent. */
export const houseParams = (kind: ContentKind, houseNo: string) =>
  ({ [contentKinds[kind].houseParam]: houseNo }) as OneOf<Param<'houseParam'>>;
