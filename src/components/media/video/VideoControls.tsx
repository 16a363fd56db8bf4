/*
 * Draws the bar at the bottom of a video: play button, times, slider, menus and the full screen
 * button. Playback state comes from `playback` and goes back through its methods; the only state
 * kept here is which menu is open. An open menu or a running drag is reported to `bars.hold`, and
 * the bar's place and opacity follow `bars.level`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Maximize from 'lucide-react-native/icons/maximize';
import Minimize from 'lucide-react-native/icons/minimize';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { toMinutes } from '../clock';
import { SeekSlider } from './SeekSlider';
import { SlidingBar } from './SlidingBar';
import type { useBars } from './useBars';
import type { Playback } from './usePlayback';
import { VideoMenu } from './VideoMenu';
import { type Choice, videoSpeeds } from './videoDefinitions';

interface VideoControlsProps {
  playback: Playback;
  bars: ReturnType<typeof useBars>;
  definitions: Choice<string>[];
  fullScreen: boolean;
  /**
   * Passed on to the slider alone, which then measures drags down the screen; `fullScreen` by
   * itself doesn't change that.
   */
  turned: boolean;
  /** The user can only watch, not seek. */
  fixed?: boolean;
  toggleFullScreen(): void;
}

type Menu = 'definition' | 'speed';

export function VideoControls({ playback, bars, definitions, fullScreen, turned, ...props }: VideoControlsProps) {
  const { source, rate, paused, position, duration } = playback;
  // One value for both menus, so opening one closes the other.
  const [menu, setMenu] = useState<Menu | null>(null);
  // The signs show what a tap will do, not the present state: a paused video gets the play sign.
  const PlaySign = paused ? Play : Pause;
  const SizeSign = fullScreen ? Minimize : Maximize;

  // Menu and hold change together here. Calling `setMenu` alone would leave `bars.hold` with an
  // outdated answer.
  const open = (next: Menu | null) => {
    setMenu(next);
    bars.hold(Boolean(next));
  };
  // With `speed` open, a tap on its button gives `null` and closes it, while a tap on the
  // definitions switches straight to them.
  const toggle = (which: Menu) => () => open(menu === which ? null : which);

  // The end of a drag passes `Boolean(menu)` rather than `false`, so it can't release the hold
  // that an open menu still needs. The label of the first menu is looked up by the playing
  // `source` and stays blank if no definition has that address. The speed menu exists in full
  // screen only, and names the rate once it differs from 1, such as `1.5x`.
  return (
    <SlidingBar bottom={0} offsetY={50} level={bars.level}>
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.6)']} style={styles.bar}>
        <Touch
          style={styles.button}
          accessibilityLabel={paused ? '播放' : '暂停'}
          onPress={() => {
            playback.toggle();
            bars.show();
          }}
        >
          <PlaySign size={20} color={colors.cf} fill={colors.cf} />
        </Touch>
        <Txt size={12} color="cf">
          {toMinutes(position)}
        </Txt>
        <SeekSlider
          value={position}
          max={duration}
          turned={turned}
          disabled={props.fixed}
          onDrag={(dragging) => bars.hold(dragging || Boolean(menu))}
          onSeek={playback.seek}
        />
        <Txt size={12} color="cf">
          {toMinutes(duration)}
        </Txt>
        <VideoMenu
          label={definitions.find(({ value }) => value === source)?.label ?? ''}
          choices={definitions}
          value={source}
          open={menu === 'definition'}
          onToggle={toggle('definition')}
          onChoose={(chosen) => {
            // The menu doesn't close by itself on a choice, so `open(null)` must follow, here and
            // for the speed.
            playback.setSource(chosen);
            open(null);
          }}
        />
        {fullScreen && (
          <VideoMenu
            label={rate === 1 ? '倍速' : `${rate}x`}
            highlighted={rate !== 1}
            choices={videoSpeeds}
            value={rate}
            open={menu === 'speed'}
            onToggle={toggle('speed')}
            onChoose={(chosen) => {
              playback.setRate(chosen);
              open(null);
            }}
          />
        )}
        <Touch
          style={styles.button}
          accessibilityLabel={fullScreen ? '退出全屏' : '全屏'}
          onPress={props.toggleFullScreen}
        >
          <SizeSign size={18} color={colors.cf} />
        </Touch>
      </LinearGradient>
    </SlidingBar>
  );
}

/**
 * The height of 50 matches the `offsetY` given to `SlidingBar`: at level 0 the bar has moved down
 * by exactly its own height.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 50, paddingHorizontal: 6 },
  button: { width: 36, height: 44, alignItems: 'center', justifyContent: 'center' },
});
