/*
 * Lays out the share channels as a grid of round icons with labels and reports the key of the one
 * pressed. The list comes from `shareChannels`, and `limits` can narrow it further. Channels that
 * can't be used stay in the grid, greyed out, so the layout is the same everywhere.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type ShareChannelKey, shareChannels } from './shareChannels';

interface ShareChannelGridProps {
  /** Only these channels, as far as they can be used at all. */
  limits?: ShareChannelKey[];
  handleAction(key: ShareChannelKey): void;
}

export function ShareChannelGrid({ limits, handleAction }: ShareChannelGridProps) {
  return (
    <View style={styles.grid}>
      {shareChannels.map(({ label, key, Icon, color, ...channel }) => {
        // `limits` can't enable a channel that is disabled by itself. Without `limits` the
        // channel's own flag decides, while an empty list disables them all.
        const disabled = channel.disabled || Boolean(limits && !limits.includes(key));
        return (
          <Touch key={key} disabled={disabled} onPress={() => handleAction(key)} style={styles.channel}>
            <View style={[styles.icon, { backgroundColor: disabled ? colors.cf6 : color }]}>
              <Icon size={24} color={disabled ? colors.cc : colors.cf} />
            </View>
            <Txt size={12} color={disabled ? 'cc' : 'c6'}>
              {label}
            </Txt>
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * At 20% width five channels fit in a row, and the rest wrap.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingHorizontal: 10, paddingBottom: 24 },
  channel: { width: '20%', alignItems: 'center', gap: 8 },
  icon: { width: 45, height: 45, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
