import { Image } from 'expo-image';
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Counts the pictures that aren't drawn yet: 1 when one starts loading, -1 when it is drawn or removed. */
export type AwaitPicture = (change: 1 | -1) => void;

interface PosterPictureProps {
  src: string;
  onAwait: AwaitPicture;
}

/** A picture that fills its slot. The poster can be shared only once all its pictures are drawn. */
export const PosterPicture = (props: PosterPictureProps) => <Picture key={props.src} {...props} />;

function Picture({ src, onAwait }: PosterPictureProps) {
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<'loading' | 'drawn' | 'failed'>('loading');
  const isAwaited = state !== 'drawn';
  const tell = useEffectEvent(onAwait);
  useEffect(() => {
    if (!isAwaited) return;
    tell(1);
    return () => tell(-1);
  }, [isAwaited]);

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  return (
    <View style={StyleSheet.absoluteFill}>
      <Image
        key={attempt}
        source={src}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
        onLoad={() => setState('drawn')}
        onError={() => setState('failed')}
      />
      {state === 'failed' && <Retry onPress={retry} />}
    </View>
  );
}

/** A button over a picture that couldn't be loaded. */
export const Retry = ({ onPress }: { onPress(): void }) => (
  <View style={styles.failed}>
    <Touch hitSlop={8} style={styles.retry} onPress={onPress}>
      <RotateCw size={14} color={colors.primary} />
      <Txt size={10} color="primary">
        重试
      </Txt>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  failed: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.cf6 },
  retry: { alignItems: 'center', gap: 4, padding: 4 },
});
