/*
 * Lays a `BackButton` over the screen's content, with its own arrow and style. It is positioned
 * absolutely, so it takes no room in the layout, and starts below the status bar's height.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { colors, spacings } from '../../theme';
import { BackButton } from './BackButton';

/** The way back over a map or a picture at the top of the screen. */
export function FloatingBack({ goBack }: { goBack(): void }) {
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <BackButton onPress={goBack} hitSlop={8} style={[styles.back, { top: barHeight + spacings.page }]}>
      <ArrowLeft size={16} color={colors.c3} />
    </BackButton>
  );
}

/**
 * An icon of 16 with a padding of 8 makes 32, which a radius of 16 turns into a circle.
 */
const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    left: spacings.page,
    padding: 8,
    borderRadius: 16,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
