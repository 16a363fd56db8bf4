import { Image } from 'expo-image';
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { UploadVeil } from '@/components/form/upload/UploadVeil';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

interface UploadBoxProps {
  icon: LucideIcon;
  /** Text that says what to upload. */
  tips: string;
  /** Address of the picture, on the phone or stored. */
  uri?: string;
  /** Progress of an upload; missing when there is none. */
  percent?: number;
  onPress(): void;
}

/** Shows and uploads the cover of a course, or the video of a section. */
export const UploadBox = ({ icon: Icon, tips, uri, percent, onPress }: UploadBoxProps) => (
  <Touch style={styles.box} accessibilityLabel={tips} onPress={onPress}>
    {uri && <Image source={toUri(uri, 'middle')} contentFit="contain" style={StyleSheet.absoluteFill} />}
    {!uri && percent === undefined && (
      <>
        <Icon size={32} color={colors.caf} />
        <Txt color="c9">{tips}</Txt>
      </>
    )}
    {percent !== undefined && <UploadVeil percent={percent} />}
  </Touch>
);

const styles = StyleSheet.create({
  box: {
    height: 164,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
});
