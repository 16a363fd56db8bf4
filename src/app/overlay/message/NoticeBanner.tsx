import Notice from 'lucide-react-native/icons/bell-ring';
import Chat from 'lucide-react-native/icons/message-circle-more';
import { useEffect, useRef, useState } from 'react';
import { Animated, AppState, StyleSheet, View } from 'react-native';
import { notis } from '@/components/record/noticeTypes';
import { announce } from '@/components/ui/dialog/announce';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { playSound } from '@/platform/sound';
import { emitRefresh } from '@/store/emitRefresh';
import { type BannerEntry, chatType } from './bannerEntry';
import { bannerRoute } from './bannerRoute';

interface NoticeBannerProps {
  info: BannerEntry;
  handleRead(): void;
  close(): void;
}

const shownFor = 5000;

const receive = require('@/asset/sound/laobanzhunbeijiekehu.mp3');
const news = require('@/asset/sound/tesmoralaixiaoxi.mp3');

/** What a notice type says aloud; the others are silent. */
const sounds: Record<number, number | undefined> = {
  1: require('@/asset/sound/xietongtixing.mp3'),
  2: receive,
  3: receive,
  4: require('@/asset/sound/tesmorameiyuela.mp3'),
  5: require('@/asset/sound/ziyuantiaoshubuzu.mp3'),
  6: require('@/asset/sound/kehuzhaobudaonin.mp3'),
  7: news,
  8: news,
  10: require('@/asset/sound/laobantesmoralaikehu.mp3'),
  11: news,
  12: news,
};

/** Drops in at the top of the screen, and leaves by itself or when it is tapped. */
export function NoticeBanner({ info, handleRead, close }: NoticeBannerProps) {
  const title = info.title || '标题';
  const desc = info.desc || '描述信息';
  const [drop] = useState(() => new Animated.Value(0));
  const latestClose = useRef(close);
  useEffect(() => {
    latestClose.current = close;
  });

  useEffect(() => {
    Animated.timing(drop, { toValue: 1, duration: 220, useNativeDriver: false }).start();
    announce(`${title} ${desc}`);
    const timer = setTimeout(() => latestClose.current(), shownFor);
    return () => clearTimeout(timer);
  }, [drop, title, desc]);

  const sound = sounds[info.type];
  useEffect(() => {
    if (sound && AppState.currentState === 'active') playSound(sound);
  }, [sound]);

  const open = () => {
    handleRead();
    const route = bannerRoute(info);
    if (route) emitRefresh('navigation', route);
    close();
  };

  const Icon = iconOf(info.type);
  const translateY = drop.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return (
    <Animated.View style={{ opacity: drop, transform: [{ translateY }] }} accessibilityLiveRegion="polite">
      <ShadowBox startColor="rgba(0, 84, 140, 0.16)" radius={radii.card} style={styles.box}>
        <Touch onPress={open} style={styles.card}>
          <View style={styles.icon}>
            <Icon size={22} color={colors.cf} />
          </View>
          <View style={styles.texts}>
            <Txt size={16} numberOfLines={1}>
              {title}
            </Txt>
            <Txt size={12} color="c9" numberOfLines={1}>
              {desc}
            </Txt>
          </View>
        </Touch>
      </ShadowBox>
    </Animated.View>
  );
}

function iconOf(type: number) {
  if (type === chatType) return Chat;
  return notis.find(({ key }) => key.split('|').includes(String(type)))?.icon ?? Notice;
}

const styles = StyleSheet.create({
  box: { marginVertical: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.primary,
  },
  texts: { flex: 1, gap: 4 },
});
