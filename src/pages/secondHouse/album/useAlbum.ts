import { useEffect, useState } from 'react';
import type { AlbumMedia } from '@/api/record/house/album';
import { useAlbumColumns } from '@/components/record/house/album/useAlbumColumns';
import { namedGroups } from '@/components/record/house/detail/media/houseMedia';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { AlbumOwner } from '../routes';
import { mediumRights } from './mediumRights';

/** Loads the albums of a listing or of a community, and reloads them after changes. */
function useAlbumRecord(owner: AlbumOwner, onChange?: () => void) {
  const record = useAlbumColumns(owner, true);
  const refresh = () => {
    onChange?.();
    record.refresh();
  };
  useRefreshListener('secondHouse', refresh);
  useRefreshListener('community', refresh);
  return { ...record, refresh };
}

/** Where a photo or a video stands in the albums of its house. */
interface Place {
  /** Its category. */
  activeKey: string;
  /** It is the cover. */
  isHome: boolean;
}

/** The place of a photo or a video, and the addresses of all photos. */
export function useAlbumPlace(medium: ScreenProps<'HouseAlbumDetail'>['route']['params']) {
  const { secondHouseNo, type, uid, src, cover } = medium;
  const { data } = useAlbumRecord(medium);
  const groups = namedGroups({ ...data, secondHouseNo }, type);
  const [changed, setChanged] = useState<Partial<Place>>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: newly loaded albums tell the place themselves
  useEffect(() => setChanged({}), [data]);
  return {
    /** Shows what was just saved, until the albums are loaded anew. */
    show: (change: Partial<Place>) => setChanged((before) => ({ ...before, ...change })),
    photos: type === 'photo' ? groups.flatMap(({ imageInfo }) => imageInfo.flatMap((one) => one.src || [])) : [],
    activeKey: groups.find(({ imageInfo }) => imageInfo.some((one) => one.uid === uid))?.id ?? medium.activeKey,
    isHome: data ? data.homePage === (cover || src) : medium.isHome,
    ...changed,
  };
}

/** The albums of a listing or of a community, with what the user may do with what is in them. */
export function useAlbum(owner: AlbumOwner) {
  const { secondHouseNo, residentialQuarterNo = '', disabled } = owner;
  const user = useAppInfo((info) => info.userInfo);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const isShared = !secondHouseNo;
  /** The photos and videos that the user's company has uploaded for the community. */
  const own = useRecord({
    fetchName: isShared && !isPlatform ? 'getResidentialRecord' : undefined,
    params: { residentialQuarterNo },
  });
  const record = useAlbumRecord(owner, own.refresh);

  // Rights are passed on when a photo opens, so the album waits until they are known.
  const rightsAwaited = own.loading && !own.data && own.error === undefined;
  const ownMedia = [...(own.data?.photoInfo ?? []), ...(own.data?.videoInfo ?? [])].map(String);
  return {
    record: { ...record, ...(rightsAwaited && { data: undefined, error: undefined, loading: true }) },
    rightsOf: (medium: AlbumMedia) =>
      mediumRights(medium, {
        employeeId: user.employeeId,
        companyId: user.companyId,
        isPlatform,
        uploaderCompany: record.names[medium.creator ?? '']?.companyId,
        ownMedia: isShared ? ownMedia : undefined,
        disabled,
      }),
  };
}
