import type { ImageManipulatorContext } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { device } from '@/platform/device';
import { middleOf } from './middleOf';
import type { MediaChoice, PickedFile } from './types';

export const lastPart = (uri: string) => uri.split('/').at(-1) ?? '';

export const toFile = ({ uri, fileName, mimeType, fileSize, duration, type }: ImagePickerAsset): PickedFile => ({
  uri,
  name: fileName || lastPart(uri),
  type: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  size: fileSize,
  duration: duration ? duration / 1000 : undefined,
});

export function remove({ uri }: Pick<PickedFile, 'uri'>) {
  import('expo-file-system').then(({ File }) => new File(uri).delete()).catch(() => {});
}

interface PictureChange {
  isPng?: boolean;
  compress?: number;
  /** A picture with a longer side, in pixels, is made smaller. */
  maxSide?: number;
  change?(context: ImageManipulatorContext): void;
}

/** Changes a picture and saves it anew, which drops hidden data such as where it was taken. */
export async function changed(
  asset: Pick<PickedFile, 'uri'>,
  { isPng = false, compress = 1, maxSide, change }: PictureChange,
): Promise<PickedFile> {
  try {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    // Made smaller later on, a photo would first be unpacked whole.
    const context = ImageManipulator.manipulate(asset.uri, maxSide ? { maxWidth: maxSide, maxHeight: maxSide } : {});
    change?.(context);
    const picture = await context.renderAsync();
    const { uri } = await picture.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress });
    // Both hold a whole picture, and many of them fill the memory before the phone sees that nobody needs them.
    picture.release();
    context.release();
    return { uri, name: lastPart(uri), type: isPng ? 'image/png' : 'image/jpeg' };
  } finally {
    remove(asset);
  }
}

/** The system's own cropper knows no exact sizes, on iOS not even other shapes than a square. */
export const cut = (asset: ImagePickerAsset, crop: NonNullable<MediaChoice['crop']>) =>
  changed(asset, {
    isPng: asset.mimeType === 'image/png',
    change: (context) => context.crop(middleOf(asset.width, asset.height, crop)).resize(crop),
  });

/** iPhones, and Android before 13, hand over with a photo where it was taken. */
const tellsPlace = device.system === 'ios' || device.systemLevel < 33;
/** Neither browsers nor older phones can show the format in which iPhones take photos. */
const toSave = tellsPlace ? /hei[cf]|jpe?g/i : /hei[cf]/i;

/** What was chosen, as it can be shown and sent. */
export const shown = (asset: ImagePickerAsset) =>
  toSave.test(asset.mimeType ?? '') ? changed(asset, { compress: 0.9 }) : toFile(asset);
