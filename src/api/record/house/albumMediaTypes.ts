/** A category of an album; `key` is the id under which the backend keeps it. */
export interface AlbumCategory {
  key: string;
  label: string;
}

/** The categories of a kind of house, in the order in which albums show them. */
export interface AlbumCategories {
  videoTypes: readonly AlbumCategory[];
  imageTypes: readonly AlbumCategory[];
  /** What photos can be uploaded as, where that differs. */
  specialTypes?: readonly AlbumCategory[];
}

/** The pictures of layouts, in the albums of every house. */
export const layoutPhotos = 'KV601832585298968576116';
/** Pictures of the community as it is. */
export const realScenePhotos = 'KV601832303148138496964';
/** Chosen to take over the pictures of one of the community's layouts. */
export const communityLayout = 'COMMUNITY';

/** The categories in albums of communities and new houses. */
export const communityType: AlbumCategories = {
  videoTypes: [
    { label: '小区视频', key: 'KV1582621734328262658' },
    { label: '小区管理', key: 'KV1565153306733113346' },
    { label: '小区设施', key: 'KV1565153379747557378' },
    { label: '停车管理', key: 'KV1565153439780630530' },
    { label: '小区楼栋', key: 'KV1565153502368034817' },
    { label: '周边配套', key: 'KV1565153541777715201' },
    { label: '其他视频', key: 'KV6018326429035397126' },
  ],
  imageTypes: [
    { label: '效果图', key: 'KV601832603946844160273' },
    { label: '实景图', key: realScenePhotos },
    { label: '户型图', key: layoutPhotos },
    { label: '沙盘图', key: 'KV601832796368928768291' },
    { label: '现场图片', key: 'KV601832691834290176806' },
    { label: '小区配套', key: 'KV601832665368231936820' },
    { label: '位置图', key: 'KV601832813657849856650' },
    { label: '样板间', key: 'KV601832620392710144660' },
    { label: '预售许可证', key: 'KV601832721794203648450' },
    { label: '营业执照', key: 'KV60183276839711539224' },
    { label: '其他', key: 'KV616315708392865792757' },
  ],
};

// Listings keep most of their pictures under the ids of communities, with names of their own.
const rooms: AlbumCategory[] = [
  { label: '客厅', key: 'KV601832603946844160273' },
  { label: '餐厅', key: 'KV601832691834290176806' },
  { label: '主卧', key: realScenePhotos },
];
const furtherRooms: AlbumCategory[] = [
  { label: '次卧', key: 'KV601832813657849856650' },
  { label: '客卧', key: 'KV601832620392710144660' },
  { label: '厨房', key: 'KV60178915705172787249' },
  { label: '卫生间', key: 'KV601832796368928768291' },
  { label: '其他', key: 'KV601832665368231936820' },
];

export const secondHouseType = {
  videoTypes: [{ label: '房屋视频', key: 'KV1666350532169777152' }],
  imageTypes: [...rooms, { label: '户型图', key: layoutPhotos }, ...furtherRooms],
  specialTypes: [
    ...rooms,
    { label: '户型(本地)', key: layoutPhotos },
    { label: '户型(小区)', key: communityLayout },
    ...furtherRooms,
  ],
} satisfies AlbumCategories;
