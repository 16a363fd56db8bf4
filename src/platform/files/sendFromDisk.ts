import { File, UploadType } from 'expo-file-system';
import { AppState } from 'react-native';
import { stayAwake } from '../stayAwake';
import type { Files } from './types';

/** React Native itself would build the whole request in an iPhone's memory, however long a video is. */
export const sendFromDisk: NonNullable<Files['send']> = async (url, fields, { uri, type }, options) => {
  const { onProgress, signal, unattended } = options;
  const letSleep = unattended ? () => {} : stayAwake();
  try {
    const response = await new File(uri).upload(url, {
      uploadType: UploadType.MULTIPART,
      parameters: fields,
      fieldName: 'file',
      mimeType: type,
      // What begins in the background there, iOS would put off until it finds the time.
      sessionType: unattended && AppState.currentState === 'active' ? 'background' : 'foreground',
      signal,
      onProgress: ({ bytesSent, totalBytes }) => onProgress({ loaded: bytesSent, total: totalBytes }),
    });
    // A refusal is an answer like any other to it.
    if (response.status !== 200) throw Object.assign(new Error(`${url}: ${response.status}`), { response });
  } finally {
    letSleep();
  }
};
