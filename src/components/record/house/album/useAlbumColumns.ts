import { useRecord } from '@/components/record/useRecord';

/** Whose album it is: a listing's, or else a community's. New houses use that of their community. */
export interface AlbumHouse {
  secondHouseNo?: string;
  residentialQuarterNo?: string;
}

const albums = 'photo_info|video_info|home_page';

/** The albums and the cover of a house, and the community of a listing where that is asked for. */
export function useAlbumColumns({ secondHouseNo, residentialQuarterNo = '' }: AlbumHouse, withCommunity = false) {
  const listing = useRecord({
    fetchName: secondHouseNo ? 'secondHouseDetail' : undefined,
    params: {
      shNo: secondHouseNo ?? '',
      selectColumns: `${albums}|second_house_no${withCommunity ? '|residential_quarter_no' : ''}`,
    },
  });
  const community = useRecord({
    fetchName: !secondHouseNo && residentialQuarterNo ? 'communityDetail' : undefined,
    params: { residentialQuarterNo, selectColumns: `${albums}|residential_quarter_no` },
  });
  return secondHouseNo ? listing : community;
}
