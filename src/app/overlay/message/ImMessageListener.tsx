import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { session } from '@/api/session';
import { Foremost } from '@/components/ui/dialog/Foremost';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { spacings } from '@/components/ui/theme';
import { im } from '@/platform/im';
import type { ImMessage } from '@/platform/im/types';
import { whenActive } from '@/platform/whenActive';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { type BannerEntry, chatBanner, noticeBanner } from './bannerEntry';
import { hearBanner } from './hearBanner';
import { NoticeBanner } from './NoticeBanner';
import { readNotice } from './readNotice';
import { useImSignIn } from './useImSignIn';
import { usePush } from './usePush';

const shownFor = 5000;
/** How many banners show at a time: more would cover the screen. */
const most = 3;
/** Of a burst of chat messages only the last gets a banner. */
const burst = 200;
/** Notices that had their banner; the service may deliver one twice. */
const bannered = new Set<string>();

/** Keeps the employee signed in to the messaging service and shows what arrives. */
export function ImMessageListener({ eId }: { eId: string }) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const [banners, setBanners] = useState<BannerEntry[]>([]);
  const signedIn = useImSignIn(eId);
  usePush(signedIn);
  const close = (entry: BannerEntry) => setBanners((all) => all.filter((one) => one !== entry));
  const show = useEffectEvent((entry: BannerEntry) => {
    setBanners((others) => [entry, ...others].slice(0, most));
    // What arrives while the app is away is there when it comes back.
    whenActive(() => setTimeout(() => close(entry), shownFor));
    hearBanner(entry);
  });

  useEffect(() => {
    if (!signedIn) return;
    let chatTimer: ReturnType<typeof setTimeout> | undefined;
    const notify = (message: ImMessage) => {
      if (message.kind !== 'custom') return;
      emitRefresh('unReadCount');
      emitRefresh('notice');
      const entry = noticeBanner(message);
      const id = entry?.pushId ?? message.msgID;
      if (!entry || bannered.has(id)) return;
      bannered.add(id);
      show(entry);
    };
    const stop = im.onMessage((message) => {
      if (message.sender === 'administrator') return notify(message);
      // The service also tells what the employee has written on another device.
      if (message.isSelf) return;
      if (['all', message.sender].includes(session.chatId)) return;
      clearTimeout(chatTimer);
      chatTimer = setTimeout(() => show(chatBanner(message)), burst);
    });
    return () => {
      stop();
      clearTimeout(chatTimer);
    };
  }, [signedIn]);

  return (
    <Foremost>
      <View style={[styles.layer, { top: barHeight }]}>
        {banners.map((entry) => (
          <LoadBoundary key={entry.pushId ?? entry.msgID} name="banner" failed={() => null}>
            <NoticeBanner info={entry} handleRead={() => readNotice(entry.pushId)} close={() => close(entry)} />
          </LoadBoundary>
        ))}
      </View>
    </Foremost>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: spacings.page,
    right: spacings.page,
    zIndex: 1000,
    // Taps beside the banners go on to what lies below.
    pointerEvents: 'box-none',
  },
});
