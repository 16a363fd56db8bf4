import type { AlbumMedia } from '@/api/record/house/album';
import { useAlbumColumns } from '@/components/record/house/album/useAlbumColumns';
import { albumGroups, categoriesOf } from '@/components/record/house/detail/media/houseMedia';
import { useRecord } from '@/components/record/useRecord';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import type { AlbumOwner } from '../routes';
import { mediumRights } from './mediumRights';

/** The addresses of all photos, in the order of their album. */
export function useAlbumPhotos(owner: AlbumOwner): string[] {
  const { data } = useAlbumColumns(owner, 'photo_info|residential_quarter_no');
  return albumGroups(data?.photoInfo, categoriesOf(owner.secondHouseNo).imageTypes).flatMap(({ imageInfo }) =>
    imageInfo.flatMap(({ src }) => src || []),
  );
}

/** The albums of a listing or of a community, with what the user may do with what is in them. */
export function useAlbum(owner: AlbumOwner) {
  const { secondHouseNo, residentialQuarterNo = '', disabled } = owner;
  const user = useAppInfo((info) => info.userInfo);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = useAlbumColumns(owner, 'photo_info|video_info|home_page|residential_quarter_no');
  const isShared = !secondHouseNo;
  /** What the user's company has given to the community. */
  const own = useRecord({
    fetchName: isShared && !isPlatform ? 'getResidentialRecord' : undefined,
    params: { residentialQuarterNo },
  });
  const refresh = () => {
    own.refresh();
    record.refresh();
  };
  useRefreshListener('secondHouse', refresh);
  useRefreshListener('community', refresh);

  // What is opened before it is known would stay without the rights.
  const rightsAwaited = own.loading && !own.data && own.error === undefined;
  const ownMedia = [...(own.data?.photoInfo ?? []), ...(own.data?.videoInfo ?? [])].map(String);
  return {
    record: { ...record, refresh, ...(rightsAwaited && { data: undefined, error: undefined, loading: true }) },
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
