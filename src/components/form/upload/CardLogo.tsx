import { colors } from '@/components/ui/theme';
import { files } from '@/platform/files';
import type { MediaChoice } from '@/platform/files/types';
import type { FieldProps } from '../FieldProps';
import { PictureField } from './PictureField';

interface LogoKeys {
  width?: number;
  height?: number;
  radius?: number;
  crop?: MediaChoice['crop'];
  /** Picks a document of `fileType` in place of a picture. */
  document?: boolean;
  fileType?: string | string[];
}

/** A logo picture, or one document such as a site's icon. */
export function CardLogo({ width = 64, height = 64, radius = 10, ...props }: LogoKeys & FieldProps<string>) {
  const { tips, crop, document, fileType, ...field } = props;
  const choose = async () => (document ? files.pickDocument(fileType) : (await files.pickMedia({ crop }))[0]);
  return (
    <PictureField
      {...field}
      note={tips}
      choose={choose}
      pictureSize="middle"
      frame={{ width, height, borderRadius: radius }}
      emptyFrame={{ borderWidth: 1, borderStyle: 'dashed', borderColor: colors.cd9 }}
    />
  );
}
