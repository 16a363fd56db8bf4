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
  /** The id of the row's record, in lists that use their rows again. */
  owner?: string;
  style?: StyleProp<ImageStyle>;
  onLoad?(): void;
}

/** Somebody's round picture. */
export const Avatar = ({ photo, sex, size, owner, style, onLoad }: AvatarProps) => (
  <Image
    source={portraitOf(photo, sex)}
    recyclingKey={owner}
    style={[{ width: size, height: size, borderRadius: size / 2, backgroundColor: colors.bg }, style]}
    onLoad={onLoad}
  />
);
