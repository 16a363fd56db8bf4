import type { Operations } from '../../backend/operation';
import { uploadSign } from '../../storage';

export const files: Operations = {
  getUploadSign: ({ params, user, origin }) =>
    uploadSign(`${origin}/oss`, `${Number(params.type) === 1 ? 'video' : 'file'}/${user.companyId}/`),
  /** Only the tour was transcoded. */
  getVariousDefinitionUrl: ({ params: { url } }) =>
    url.endsWith('/media/tour.mp4')
      ? { smoothVideo: url.replace('tour', 'tour-smooth'), hdVideo: url, videoName: '湖东公馆 三室两厅 实景看房' }
      : {},
};
