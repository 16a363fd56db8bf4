import { Image } from 'expo-image';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { useZoom } from './useZoom';

interface ZoomImageProps {
  url: string;
  width: number;
  height: number;
  onClose(): void;
}

/** One picture of the preview. */
export function ZoomImage({ url, width, height, onClose }: ZoomImageProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const { panHandlers, transform } = useZoom({ width, height, onClose });
  return (
    <View style={[styles.frame, { width, height }]} {...panHandlers}>
      <Animated.View style={[styles.picture, { transform: [...transform, { scale: 0.5 }] }]}>
        <Image
          source={url}
          contentFit="contain"
          enforceEarlyResizing
          style={StyleSheet.absoluteFill}
          onLoad={() => setState('loaded')}
          onError={() => setState('failed')}
        />
      </Animated.View>
      {state !== 'loaded' && <Txt color="cc">{state === 'loading' ? '努力加载中..' : '图片加载失败'}</Txt>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  // Phones keep no more of a picture than its place can show: twice as large, it still has detail when it is zoomed.
  picture: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    pointerEvents: 'none',
  },
});
