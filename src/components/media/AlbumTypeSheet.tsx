/*
 * Shows the categories for one kind of media as a grid of buttons on a panel near the bottom of an
 * overlay. The caller holds both the chosen key and the visibility. A press is passed on through
 * `handleToggle`, and the new choice shows once the caller hands back a new `activeKey`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Grid } from '@/components/ui/Grid';
import { colors, radii, spacings } from '@/components/ui/theme';

interface AlbumType<Key> {
  key: Key;
  label: string;
}

interface AlbumTypeSheetProps<Key> {
  types: { imageTypes: readonly AlbumType<Key>[]; videoTypes: readonly AlbumType<Key>[] };
  type: 'photo' | 'video';
  /**
   * Without it no button is filled, and a press on each of them is reported.
   */
  activeKey?: Key;
  visible: boolean;
  /** The sheet stays until its caller hides it. */
  handleToggle(key: Key): void;
  /**
   * The argument is `false` each time, so a state setter for the visibility fits here.
   */
  onClose(visible: false): void;
}

/** Chooses the category of a picture or video in an album. */
export function AlbumTypeSheet<Key extends string | number>({ types, type, ...props }: AlbumTypeSheetProps<Key>) {
  const choices = type === 'photo' ? types.imageTypes : types.videoTypes;
  return (
    <Overlay visible={props.visible} at="fill" onClose={() => props.onClose(false)}>
      <View style={styles.panel}>
        <Grid
          items={choices.map(({ key, label }) => {
            // Pressing the category that is already active does nothing, so `handleToggle` can't
            // be used to clear the choice.
            const active = key === props.activeKey;
            return (
              <Button
                key={key}
                label={label}
                size="small"
                kind={active ? 'filled' : 'light'}
                style={styles.choice}
                onPress={() => !active && props.handleToggle(key)}
              />
            );
          })}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: spacings.page,
    right: spacings.page,
    bottom: 98,
    padding: 16,
    paddingBottom: 6,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  choice: { paddingHorizontal: 0 },
});
