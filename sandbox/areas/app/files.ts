import type { VideoVersions } from '@/api/record/app/video';
import type { Operations } from '../../backend/operation';
import { uploadSign } from '../../storage';

/** The transcoded versions of a video; among the start data only the tour has any. */
export const transcoded = (url: string): VideoVersions =>
  url.endsWith('/media/tour.mp4') ? { smoothVideo: url.replace('tour', 'tour-smooth'), hdVideo: url } : {};

export const files: Operations = {
  getUploadSign: ({ params, user, origin }) =>
    uploadSign(`${origin}/oss`, `${Number(params.type) === 1 ? 'video' : 'file'}/${user.companyId}/`),
  getVariousDefinitionUrl({ params: { url } }) {
    const versions = transcoded(url);
    return versions.hdVideo ? { ...versions, videoName: '湖东公馆 三室两厅 实景看房' } : versions;
  },
};
