import type { MediaType } from 'expo-image-picker';
import { device } from '@/platform/device';
import { encodedUrl } from '../encodedUrl';
import { secondTry } from '../secondTry';
import { stayAwake } from '../stayAwake';
import { albumClosed } from './albumClosed';
import { changed, cut, lastPart, remove, shown, toFile } from './picked';
import { sendFromDisk } from './sendFromDisk';
import type { Files, MediaChoice, PickedFile } from './types';
import { wholeRecording } from './wholeRecording';

const mediaTypes: Record<NonNullable<MediaChoice['kind']>, MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  mixed: ['images', 'videos'],
};

/** For files that are deleted afterwards. */
async function toAlbum(file: PickedFile): Promise<string> {
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) throw albumClosed;
  const { id } = await Asset.create(file.uri).catch(async (error) => {
    if (!file.type.startsWith('image')) throw error;
    // Many websites deliver WebP under a name that ends in ".jpg", which the album refuses.
    const picture = await changed(file, { compress: 0.9 });
    return Asset.create(picture.uri).finally(() => remove(picture));
  });
  // iOS knows its album entries by their ids without the package's prefix.
  return id.replace(/^ph:\/\//, '');
}

export const files: Files = {
  async pickMedia({ kind = 'photo', limit = 1, crop, quality = 1 } = {}) {
    const picker = await import('expo-image-picker');
    const { assets } = await picker.launchImageLibraryAsync({
      mediaTypes: mediaTypes[kind],
      allowsMultipleSelection: limit !== 1,
      selectionLimit: limit,
      allowsEditing: Boolean(crop),
      aspect: crop && [crop.width, crop.height],
      quality,
      // On many iPhones most videos lie in the cloud only.
      shouldDownloadFromNetwork: true,
    });
    const chosen: PickedFile[] = [];
    // One after the other: large photos together would need more memory than a phone has.
    for (const asset of assets ?? []) chosen.push(await (crop ? cut(asset, crop) : shown(asset)));
    return chosen;
  },

  async takePhoto({ front, quality = 1, maxSide } = {}) {
    const picker = await import('expo-image-picker');
    // On iOS the camera itself asks nobody.
    const { granted } = await picker.requestCameraPermissionsAsync();
    if (!granted) return;
    const cameraType = front ? picker.CameraType.front : picker.CameraType.back;
    const { assets } = await picker.launchCameraAsync({
      mediaTypes: mediaTypes.photo,
      cameraType,
      // A picture that is made smaller is compressed then, not twice.
      quality: maxSide ? 1 : quality,
    });
    const [photo] = assets ?? [];
    return photo && (maxSide ? changed(photo, { maxSide, compress: quality }) : toFile(photo));
  },

  async pickDocument(type = '*/*') {
    const { getDocumentAsync } = await import('expo-document-picker');
    const { assets } = await getDocumentAsync({ type, copyToCacheDirectory: true });
    const [chosen] = assets ?? [];
    if (!chosen) return;
    const { uri, name, mimeType, size } = chosen;
    // Not every app that offers documents knows what they are, and Android sends none without a type.
    return { uri, name, type: mimeType ?? 'application/octet-stream', size };
  },

  async download(url, name) {
    const file = await files.copy(url, name);
    if (!/^(image|video)/.test(file.type)) {
      // Users never look into the folders that the app may write to, so they choose where the file goes. The copy stays
      // until the system clears the cache.
      const { shareAsync } = await import('expo-sharing');
      return shareAsync(file.uri, { mimeType: file.type || undefined });
    }
    await toAlbum(file).finally(() => remove(file));
  },

  async copy(url, name, { onProgress, signal } = {}) {
    const { File, Paths } = await import('expo-file-system');
    const file = new File(Paths.cache, name);
    const load = () =>
      File.downloadFileAsync(encodedUrl(url), file, {
        idempotent: true,
        signal,
        onProgress:
          onProgress && (({ bytesWritten, totalBytes }) => totalBytes > 0 && onProgress(bytesWritten / totalBytes)),
      });
    const letSleep = stayAwake();
    try {
      await secondTry(load, () => Boolean(signal?.aborted));
    } catch (error) {
      // Android leaves behind the part that had arrived.
      remove(file);
      throw error;
    } finally {
      letSleep();
    }
    return { uri: file.uri, name, type: file.type };
  },

  send: device.system === 'ios' ? sendFromDisk : undefined,

  async capture(view) {
    const { captureRef } = await import('react-native-view-shot');
    const { File } = await import('expo-file-system');
    const path = await captureRef(view, { format: 'jpg', quality: 0.9, result: 'tmpfile' });
    const uri = path.startsWith('/') ? `file://${path}` : path;
    if (!new File(uri).size) throw new Error('the picture is empty');
    return { uri, name: lastPart(uri), type: 'image/jpeg' };
  },

  // A JPEG ends at 65,500. iPhones take the picture through their graphics chip, which leaves a higher one blank.
  tallest: device.system === 'ios' ? 16_384 : 65_500,

  keep: toAlbum,

  remove,

  async findKept(name) {
    const { File, Paths } = await import('expo-file-system');
    const { exists, uri, size, type } = await wholeRecording(new File(Paths.document, name));
    if (exists && size) return { uri, name: lastPart(uri), type: type || 'application/octet-stream', size };
  },

  async removeKept(name) {
    const { File, Paths } = await import('expo-file-system');
    const file = new File(Paths.document, name);
    if (file.exists) file.delete();
  },
};
