/*
 * Draws the 推 mark and then an icon for each entry of `newHouseShareChannels`, in that order. It
 * takes no props, so it looks the same on every card. The channel is also the React key, so it
 * must be unique there.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { ChannelIcon, newHouseShareChannels } from '../house/HouseCardFoot';

/** The channels on which a project is promoted. */
export const PushStrip = () => (
  <View style={styles.strip}>
    <Txt size={10} color="c9" style={styles.push}>
      推
    </Txt>
    {newHouseShareChannels.map((channel) => (
      <ChannelIcon key={channel} channel={channel} size={14} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  push: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.cf6 },
});
