import type { AlbumMedia } from '@/api/record/house/album';

interface Asker {
  employeeId?: string;
  companyId?: string;
  isPlatform: boolean;
  /** The company of whoever uploaded the medium, where that is known. */
  uploaderCompany?: unknown;
  /** What the user's company has uploaded to the album of a community; a listing's album has none. */
  ownMedia?: readonly string[];
  /** The album can only be looked at. */
  disabled?: boolean;
}

/**
 * What a user may do with a photo or a video. In the album of a listing they belong to the employee who uploaded them,
 * in that of a community to the whole company.
 */
export function mediumRights({ uid, creator }: AlbumMedia, asker: Asker) {
  const { employeeId, companyId, isPlatform, uploaderCompany, ownMedia, disabled } = asker;
  const isOwn = ownMedia ? ownMedia.includes(uid) : Boolean(creator) && creator === employeeId;
  const isEdit = (isPlatform || isOwn) && !(ownMedia && disabled);
  const isColleagues = Boolean(companyId) && uploaderCompany === companyId;
  return { isEdit, isDownLoad: isEdit || isColleagues, isColleagues };
}
