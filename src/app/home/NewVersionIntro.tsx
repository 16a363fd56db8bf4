/*
 * Shows the slides in a carousel that fills the page, until the last slide's button or the skip
 * button is pressed. Both call `finish`, which clears `showIntro` in the store, and Home then
 * renders the tabs in its place. The page hands its measured size to the carousel, which in turn
 * reports the slide for the dots.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/components/ui/button/PillButton';
import { Carousel } from '@/components/ui/Carousel';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * The titles are also the keys of the dots, so no two may be the same. The button goes with
 * whichever entry is last.
 */
const slides = [
  { picture: require('@/asset/img/intro/1.svg'), title: '社区专家', tip: '精耕到社区的每一户' },
  { picture: require('@/asset/img/intro/2.svg'), title: '百城互通', tip: '减少「人口红利消失」带来的高人力成本' },
  { picture: require('@/asset/img/intro/3.svg'), title: '数字化营销系统', tip: '一站式服务' },
  { picture: require('@/asset/img/intro/4.svg'), title: '企业品牌专区', tip: '为企业建立线上网站，定制化品牌' },
  { picture: require('@/asset/img/intro/5.svg'), title: '重新定义房产交易', tip: '精准 高效 降本增效' },
];

const finish = () => store.dispatch(updateInfo({ showIntro: false }));

/** What is new, once after a sign-in. */
export function NewVersionIntro() {
  const barHeight = useAppInfo((info) => info.barHeight);
  // The size isn't known before the first layout, so the carousel starts at 0 by 0; `onLayout`
  // then sets the real size and follows later changes too.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [index, setIndex] = useState(0);
  // Later siblings are drawn on top, so the dots and the skip button have to come after the
  // carousel, or it would lie over them.
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Carousel
        items={slides}
        width={size.width}
        height={size.height}
        window={3}
        onSettle={setIndex}
        renderItem={({ picture, title, tip }, i) => (
          <>
            <Image source={picture} style={styles.picture} contentFit="cover" />
            <Txt size={20} bold color="primary" style={styles.text}>
              {title}
            </Txt>
            <Txt color="c9" style={styles.text}>
              {tip}
            </Txt>
            {i === slides.length - 1 && (
              <View style={styles.rest}>
                <PillButton label="立即体验新版" onPress={finish} />
              </View>
            )}
          </>
        )}
      />
      <View style={styles.dots}>
        {slides.map(({ title }, i) => (
          <View key={title} style={[styles.dot, i === index && styles.current]} />
        ))}
      </View>
      <Touch onPress={finish} style={[styles.skip, { top: barHeight + 16 }]}>
        <Txt color="cf">跳过</Txt>
      </Touch>
    </View>
  );
}

/**
 * Where the last slide fills the page, its button stays clear of the dots: `rest` pads 50 at its
 * foot, while the dots take up 36 to 40 from the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.cf },
  // Shrinks on a low screen, so that the button below fits. A browser would drag the picture instead of turning the
  // page.
  picture: { width: '100%', height: 488, flexShrink: 1, pointerEvents: 'none' },
  text: { marginTop: 10, textAlign: 'center' },
  rest: { flex: 1, minHeight: 110, paddingBottom: 50, alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 36, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, backgroundColor: colors.bg4 },
  current: { width: 16, backgroundColor: colors.bg1 },
  skip: {
    position: 'absolute',
    right: 32,
    width: 60,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
