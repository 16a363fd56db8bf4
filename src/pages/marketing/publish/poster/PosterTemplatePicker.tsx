/*
 * Shows the templates as small previews in a drawer that slides up from the foot of the screen.
 * The chosen template belongs to the parent: a press on a preview only calls `onChange`, and the
 * mark moves once the new `template` comes back. The drawer itself keeps just whether it is open
 * and how far it is pushed down. The previews use the same `Grid` components as the poster, with
 * plain squares instead of photos, so they follow a change of layout by themselves.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { type PosterTemplate, posterTemplates } from './posterTemplates';

interface PosterTemplatePickerProps {
  /**
   * The current choice, which is compared by `key` and named in the drawer's head.
   */
  template: PosterTemplate;
  /**
   * Isn't called for the active template, whose preview is disabled.
   */
  onChange(template: PosterTemplate): void;
}

/** The height of the closed drawer. */
export const drawerHead = 62;
/**
 * The drawer keeps this height even when closed; it is moved down by 300 - 62 = 238, so that only
 * its head remains in view.
 */
const drawerHeight = 300;

/** A drawer at the foot of the screen that chooses the poster's template. */
export function PosterTemplatePicker({ template, onChange }: PosterTemplatePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // How far the drawer is pushed down. The initializer creates the animated value once; a new one
  // on each render would lose the position and any running animation.
  const [below] = useState(() => new Animated.Value(drawerHeight - drawerHead));
  const toggle = () => {
    // `isOpen` still holds the state before the press here, so an open drawer heads for 238 and a
    // closed one for 0.
    const toValue = isOpen ? drawerHeight - drawerHead : 0;
    // The native driver can animate a transform but not a height, which is why the drawer slides
    // instead of growing. A press during the slide starts from wherever the drawer is at that
    // moment.
    Animated.timing(below, { toValue, duration: 200, useNativeDriver: true }).start();
    // Set without waiting for the animation, so the arrow turns at once and the next press
    // reverses the direction.
    setIsOpen(!isOpen);
  };
  const Mark = isOpen ? ChevronDown : ChevronUp;

  return (
    <Animated.View style={[styles.drawer, { transform: [{ translateY: below }] }]}>
      <Touch aria-expanded={isOpen} style={styles.head} onPress={toggle}>
        <Txt size={16}>选择模板（{template.label}）</Txt>
        <Mark size={18} color={colors.c9} />
      </Touch>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.previews}>
        {posterTemplates.map((one) => {
          const isActive = one.key === template.key;
          return (
            <Touch
              key={one.key}
              accessibilityLabel={one.label}
              accessibilityRole="radio"
              accessibilityState={{ checked: isActive }}
              disabled={isActive}
              style={[styles.preview, isActive && styles.active]}
              onPress={() => onChange(one)}
            >
              <Preview template={one} />
              {isActive && (
                <View style={styles.mark}>
                  <SelectMark isActive />
                </View>
              )}
            </Touch>
          );
        })}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * Passed to the grid and used as the preview's width, and the two must agree. In the first
 * template a cell is 106 / 2 - 11 = 42 wide, and two of them fill exactly the 84 left after 20 of
 * padding and 2 of border.
 */
const previewWidth = 106;

/** A small picture of a template, with grey squares for the photos. */
const Preview = ({ template: { startColor, Grid } }: { template: PosterTemplate }) => (
  <LinearGradient colors={[startColor, colors.cf]} style={styles.page}>
    <View style={styles.title} />
    <Grid width={previewWidth} renderPhoto={() => <View style={styles.photo} />} />
    <View style={styles.code} />
  </LinearGradient>
);

/**
 * `head` must be as high as `drawerHead`, since the closed position is worked out from it.
 */
const styles = StyleSheet.create({
  drawer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: drawerHeight,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.cf,
    boxShadow: '0 -2px 10px rgba(0, 0, 0, 0.1)',
  },
  head: {
    height: drawerHead,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.page,
  },
  previews: { flexGrow: 1, justifyContent: 'space-between', gap: 10, paddingHorizontal: spacings.page, paddingTop: 6 },
  preview: { width: previewWidth, height: 186, borderRadius: 6 },
  active: { boxShadow: `0 0 8px ${colors.bg1}` },
  mark: { position: 'absolute', top: 6, right: 6 },
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 6,
  },
  title: { width: 50, height: 8, marginLeft: 12, borderRadius: 4, backgroundColor: colors.bg1 },
  photo: { flex: 1, borderRadius: 2, backgroundColor: colors.bg2 },
  code: { width: 24, height: 24, alignSelf: 'center', borderRadius: 4, backgroundColor: colors.cd9 },
});
