import { setting } from '@/platform/settings';

export interface ImageSource {
  uri: string;
}

export const man: ImageSource = { uri: `${setting('FRONT_HOST')}/images/man.png` };
export const women: ImageSource = { uri: `${setting('FRONT_HOST')}/images/nv.png` };

/** A person's small photo, or the default picture for their sex. */
export const portraitOf = (photo: string | ImageSource | null | undefined, sex?: string): ImageSource =>
  toUri(photo, 'small', sex === '女' ? women : man);

/** The picture at an address; one of our own image store comes in the size asked for. */
export function toUri(url: string | ImageSource | null | undefined, size = 'small', fallback = man): ImageSource {
  if (!url) return fallback;
  if (typeof url !== 'string') return url;
  const bucket = setting('IMAGE_BUCKET');
  if (!bucket || !url.includes(bucket) || url.includes('-morlyx-com')) return { uri: url };
  return { uri: size.startsWith('/') ? `${url}${size}` : `${url}/${size}-morlyx-com` };
}
