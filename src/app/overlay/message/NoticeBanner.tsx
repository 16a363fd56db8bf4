/*
 * Shows one banner that slides in from above, with an icon chosen by its type. A tap marks it
 * read, sends the route of its record as a navigation signal and asks the parent to remove it. The
 * parent owns the list of banners and also ends their time, so nothing here counts down.
 */
import Chat from 'lucide-react-native/icons/message-circle-more';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { chatType } from '@/api/record/app/notice';
import { noticeRoute } from '@/components/record/noticeRoute';
import { noticeIcon } from '@/components/record/noticeTypes';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import type { NavigationSignal } from '@/store/signals';
import type { BannerEntry } from './bannerEntry';

/** Milliseconds in which a tap was meant for the header that the banner has just covered. */
const deafFor = 400;

interface NoticeBannerProps {
  info: BannerEntry;
  /**
   * Called on each tap that opens the banner, even when its type leads nowhere.
   */
  handleRead(): void;
  close(): void;
}

/** Drops in at the top of the screen; a tap opens what it is about. */
export function NoticeBanner({ info, handleRead, close }: NoticeBannerProps) {
  // Kept in state so that later renders go on with the same value; a new one each time would start
  // the drop again.
  const [drop] = useState(() => new Animated.Value(0));
  // Taken once, when the banner mounts. A touch 250 ms later is caught by the outer view and never
  // reaches the card; from 400 ms on it goes through.
  const [droppedAt] = useState(() => Date.now());
  useEffect(() => {
    Animated.timing(drop, { toValue: 1, duration: 220, useNativeDriver: false }).start();
  }, [drop]);

  // The banner closes whether or not there is a route, so a tap on an announcement still marks it
  // read and removes it.
  const open = () => {
    handleRead();
    const route = routeOf(info);
    if (route) emitRefresh('navigation', route);
    close();
  };

  const Icon = iconOf(info.type);
  // Tied to the same value as the opacity: at 0.5 the banner is half visible and 20 above its
  // place.
  const translateY = drop.interpolate({ inputRange: [0, 1], outputRange: [-40, 0] });
  return (
    <Animated.View
      style={{ opacity: drop, transform: [{ translateY }] }}
      accessibilityLiveRegion="polite"
      onStartShouldSetResponderCapture={() => Date.now() - droppedAt < deafFor}
    >
      <ShadowBox startColor="rgba(0, 84, 140, 0.16)" radius={radii.card} style={styles.box}>
        <Touch onPress={open} style={styles.card}>
          <View style={styles.icon}>
            <Icon size={22} color={colors.cf} />
          </View>
          <View style={styles.texts}>
            <Txt size={16} numberOfLines={1}>
              {info.title}
            </Txt>
            <Txt size={12} color="c9" numberOfLines={2}>
              {info.desc}
            </Txt>
          </View>
        </Touch>
      </ShadowBox>
    </Animated.View>
  );
}

/** The type of announcements. A tap on their banner opens nothing; only their entry in the list of notices leads on. */
const announcement = 9;

/**
 * A notice may come without a record, so `data` falls back to an empty one. For a chat the title
 * is the sender's name, or its fallback, and becomes the name of the chat screen.
 */
function routeOf({ type, data = {}, userID, title }: BannerEntry): NavigationSignal | undefined {
  if (type === chatType) return { path: 'Chat', params: { userID, name: title } };
  return type === announcement ? undefined : noticeRoute(type, data);
}

const iconOf = (type: number) => (type === chatType ? Chat : noticeIcon(type));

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
