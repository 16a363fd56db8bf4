/*
 * Lists the search words of one visitor or of a whole group of them along a timeline. The route
 * params are turned into a query once, `List` loads the records with it in portions of 30, and
 * `onTimeline` prepares each record before `Word` draws it. `Word` relies on that preparation for
 * the day and for the flag that hides it.
 */
import type { LucideIcon } from 'lucide-react-native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Music2 from 'lucide-react-native/icons/music-2';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Wallet from 'lucide-react-native/icons/wallet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchedWord } from '@/api/record/follow/footprint';
import { platformName } from '@/api/value/platformName';
import { List } from '@/components/list/List';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { onTimeline } from './footprintTexts';
import { ownerQuery } from './useFootprintCounts';

/** What visitors searched for, day by day. */
export function SearchWords({ route, navigation, title }: ScreenProps<'SearchWords'>) {
  const { id } = route.params;
  // Kept in state so that `List` gets the same object on each render; route params that change
  // later are not picked up. With an id only the id is handed on, so { id: '7', isAll: true }
  // becomes { id: '7' }, while an empty id passes the params on whole.
  const [query] = useState(() => ownerQuery(id ? { id } : route.params));
  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <List
        isEs
        fetchName="trackSearchList"
        params={query}
        size={30}
        formatRes={(word, _names, before) => onTimeline(word, before)}
        renderItem={(word) => <Word word={word} />}
      />
    </Page>
  );
}

/**
 * Keyed by the site code of a record. A code that isn't listed here gives no icon, and the word is
 * then shown without one.
 */
const icons = new Map<string, LucideIcon>([
  ['mobile', Smartphone],
  ['pc', Monitor],
  ['wechat', MessageCircle],
  ['douyin', Music2],
  ['baidu', PawPrint],
  ['alipay', Wallet],
]);

/**
 * The empty default gives the icon lookup a string when the site is missing. An empty search word
 * becomes a dash, and a set `hiddenTime` drops the day from the row.
 */
function Word({ word: { searchKeyword, application = '', day, hiddenTime } }: { word: SearchedWord }) {
  // The capital letter matters: JSX treats a lower-case tag as a built-in element and not as this
  // variable.
  const Icon = icons.get(application);
  return (
    <View style={styles.item}>
      <TimelineRow day={hiddenTime ? undefined : day}>
        <View style={styles.word}>
          <View style={styles.dot} />
          <Txt numberOfLines={2} style={styles.text}>
            {searchKeyword || '—'}
          </Txt>
          {Icon && (
            <View accessibilityLabel={platformName(application)}>
              <Icon size={20} color={colors.primary} />
            </View>
          )}
        </View>
      </TimelineRow>
    </View>
  );
}

/**
 * The dot is positioned absolutely, 15 to the left of where the word's row begins, so it takes no
 * width from the text.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: spacings.page },
  word: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingBottom: 8 },
  dot: { position: 'absolute', left: -15, width: 5, height: 5, borderRadius: 3, backgroundColor: colors.primary },
  text: { flex: 1 },
});
