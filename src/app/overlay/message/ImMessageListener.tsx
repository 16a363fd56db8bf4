import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { session } from '@/api/session';
import { spacings } from '@/components/ui/theme';
import { im } from '@/platform/im';
import type { ImMessage } from '@/platform/im/types';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { type BannerEntry, chatBanner, noticeBanner } from './bannerEntry';
import { NoticeBanner } from './NoticeBanner';
import { readNotice } from './readNotice';
import { useImSignIn } from './useImSignIn';
import { usePush } from './usePush';

/** Of a burst of chat messages only the last gets a banner. */
const burst = 200;
/** Notices that had their banner; the service may deliver one twice. */
const bannered = new Set<string | undefined>();

const idOf = ({ pushId, msgID }: BannerEntry) => pushId ?? msgID;

/** Keeps the employee signed in to the messaging service and shows what arrives. */
export function ImMessageListener({ eId }: { eId: string }) {
  const barHeight = useAppInfo((info) => info.barHeight);
  const [banners, setBanners] = useState<BannerEntry[]>([]);
  const signedIn = useImSignIn(eId);
  usePush(signedIn);

  useEffect(() => {
    if (!signedIn) return;
    let chatTimer: ReturnType<typeof setTimeout> | undefined;
    const add = (entry: BannerEntry) => setBanners((others) => [entry, ...others]);

    const notify = (message: ImMessage) => {
      if (message.kind !== 'custom') return;
      emitRefresh('unReadCount');
      const entry = noticeBanner(message);
      if (!entry || bannered.has(entry.pushId)) return;
      bannered.add(entry.pushId);
      add(entry);
    };
    const stop = im.onMessage((message) => {
      if (message.sender === 'administrator') return notify(message);
      if (['all', message.sender].includes(session.chatId)) return;
      clearTimeout(chatTimer);
      chatTimer = setTimeout(() => add(chatBanner(message)), burst);
    });
    return () => {
      stop();
      clearTimeout(chatTimer);
    };
  }, [signedIn]);

  const close = (entry: BannerEntry) => setBanners((all) => all.filter((one) => idOf(one) !== idOf(entry)));
  return (
    <View style={[styles.layer, { top: barHeight }]}>
      {banners.map((entry) => (
        <NoticeBanner
          key={idOf(entry)}
          info={entry}
          handleRead={() => readNotice(entry.pushId)}
          close={() => close(entry)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: spacings.page, right: spacings.page, pointerEvents: 'box-none' },
});
