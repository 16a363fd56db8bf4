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
  /** Says what belongs here. */
  tips: string;
  /** Of the picture, on the device or stored. */
  uri?: string;
  /** While something is on its way. */
  percent?: number;
  onPress(): void;
}

/** The place of the one picture or video that a record is known by. */
export const UploadBox = ({ icon: Icon, tips, uri, percent, onPress }: UploadBoxProps) => (
  <Touch style={styles.box} accessibilityLabel={tips} onPress={onPress}>
    {uri ? (
      <Image source={toUri(uri, 'middle')} contentFit="contain" style={StyleSheet.absoluteFill} />
    ) : (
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
