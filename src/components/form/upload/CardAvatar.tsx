/*
 * Shows a picture field as a small round or square frame. Pressing through to `choose` asks the
 * platform for one picture with a crop of 300 by 300, and the remaining props go to the picture
 * field unchanged.
 */
import { colors } from '@/components/ui/theme';
import { files } from '@/platform/files';
import type { FieldProps } from '../FieldProps';
import { PictureField } from './PictureField';

interface AvatarKeys {
  size?: number;
  square?: boolean;
  squareRadius?: number;
}

const crop = { width: 300, height: 300 };
/**
 * Gives undefined when the list of picked files is empty.
 */
const choose = async () => (await files.pickMedia({ crop }))[0];

/** A photo of a person. */
export function CardAvatar({ size = 34, square, squareRadius = 10, ...props }: AvatarKeys & FieldProps<string>) {
  // Half the size makes a circle: 34 gives a radius of 17.
  const borderRadius = square ? squareRadius : size / 2;
  return (
    <PictureField
      {...props}
      choose={choose}
      frame={{ width: size, height: size, borderRadius }}
      emptyFrame={{ backgroundColor: colors.bg3 }}
    />
  );
}
