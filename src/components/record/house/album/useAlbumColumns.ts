import { useRecord } from '@/components/record/useRecord';

/** Whose album it is: a listing's, or else a community's. New houses use that of their community. */
export interface AlbumHouse {
  secondHouseNo?: string;
  residentialQuarterNo?: string;
}

/** What the record of the house holds in these columns: "photo_info|home_page". */
export function useAlbumColumns({ secondHouseNo, residentialQuarterNo = '' }: AlbumHouse, columns: string) {
  const listing = useRecord({
    fetchName: secondHouseNo ? 'secondHouseDetail' : undefined,
    params: { shNo: secondHouseNo ?? '', selectColumns: `${columns}|second_house_no` },
  });
  const community = useRecord({
    fetchName: !secondHouseNo && residentialQuarterNo ? 'communityDetail' : undefined,
    params: { residentialQuarterNo, selectColumns: columns },
  });
  return secondHouseNo ? listing : community;
}
