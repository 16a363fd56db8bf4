import { Image } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import { type ImageSource, portraitOf } from '@/api/value/toUri';
import { colors } from '../theme';

interface AvatarProps {
  photo?: string | ImageSource | null;
  /** Tells who is drawn where there is no photo. */
  sex?: string;
  /** Its diameter. */
  size: number;
  style?: StyleProp<ImageStyle>;
  onLoad?(): void;
}

/** Somebody's round picture. */
export function Avatar({ photo, sex, size, style, onLoad }: AvatarProps) {
  const source = portraitOf(photo, sex);
  return (
    <Image
      source={source}
      // Lists reuse their rows: the photo of the person before would stay until the new one has loaded.
      recyclingKey={source.uri}
      style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: colors.bg }, style]}
      onLoad={onLoad}
    />
  );
}
