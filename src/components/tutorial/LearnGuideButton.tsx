/*
 * Draws a graduation cap, with a text if given, and mounts the guide of its place beside it. A
 * press reaches the guide through a ref and calls its show, which loads the tutorials afresh. With
 * impose the guide also opens without a press.
 */
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, type FontSize } from '@/components/ui/theme';
import { LearnGuide, type LearnGuideHandle, type LearnGuideProps } from './LearnGuide';

/**
 * noModal isn't among the picked props, so a guide opened from here uses the modal overlay.
 */
interface LearnGuideButtonProps extends Pick<LearnGuideProps, 'impose' | 'dontReplace' | 'callback'> {
  /** The place in the app that the courses explain. */
  type?: string;
  /**
   * Without it the icon stands alone; the accessibility label names the button either way.
   */
  text?: string;
  /** The label stands beside the icon, not below it. */
  row?: boolean;
  size?: number;
  color?: string;
  /**
   * Left out, the size is up to Txt.
   */
  textSize?: FontSize;
  textColor?: string;
  height?: number;
  paddingL?: number;
  paddingR?: number;
  /**
   * Applied last, so it wins over height and direction set by the other props.
   */
  style?: StyleProp<ViewStyle>;
}

/** Opens the tutorials of the place it stands in. */
export function LearnGuideButton({ type, text, row = true, size = 16, height = 44, ...props }: LearnGuideButtonProps) {
  // A second step for the looks; impose, dontReplace and callback stay in props and are passed to
  // the guide below.
  const { color = colors.primary, textSize, textColor = colors.primary, paddingL = 10, paddingR = 10, style } = props;
  // Stays null without a type, since no guide is mounted then, and the ?. makes a press do
  // nothing.
  const guide = useRef<LearnGuideHandle>(null);
  return (
    <>
      <Touch
        accessibilityLabel="教程"
        onPress={() => guide.current?.show()}
        style={[
          styles.button,
          { height, paddingLeft: paddingL, paddingRight: paddingR, flexDirection: row ? 'row' : 'column' },
          style,
        ]}
      >
        <GraduationCap size={size} color={color} />
        {text && (
          <Txt size={textSize} style={{ color: textColor }}>
            {text}
          </Txt>
        )}
      </Touch>
      {type && (
        <LearnGuide
          ref={guide}
          type={type}
          impose={props.impose}
          dontReplace={props.dontReplace}
          callback={props.callback}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', gap: 4 },
});
