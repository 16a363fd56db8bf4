import { File, UploadType } from 'expo-file-system';
import type { Files } from './types';

/** React Native itself would build the whole request in an iPhone's memory, however long a video is. */
export const sendFromDisk: NonNullable<Files['send']> = async (url, fields, { uri, type }, { onProgress, signal }) => {
  const { status } = await new File(uri).upload(url, {
    uploadType: UploadType.MULTIPART,
    parameters: fields,
    fieldName: 'file',
    mimeType: type,
    // In the background it would go on untold, and be taken for stalled when the user comes back.
    sessionType: 'foreground',
    signal,
    onProgress: ({ bytesSent, totalBytes }) => onProgress({ loaded: bytesSent, total: totalBytes }),
  });
  // A refusal is an answer like any other to it.
  if (status !== 200) throw new Error(`${url}: ${status}`);
};
