/*
 * Shows the album of one house as groups of photos or videos and keeps the user's selection, which
 * goes to the bar at the foot. The route decides the house, whether videos are offered at all,
 * whether one picture is the limit, and who gets the result. A tap on a card runs `toggle`, which
 * rebuilds `selected`; the cards and the bar both draw from that state. With an `opener` the bar
 * gets an `onConfirm` that hands the selection back to that screen; without one it gets none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AlbumMedia } from '@/api/record/house/album';
import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import { Toast } from '@/api/toast';
import { Empty } from '@/components/list/Empty';
import { AlbumCard } from '@/components/record/house/album/AlbumCard';
import { AlbumGrid } from '@/components/record/house/album/AlbumGrid';
import { useAlbumColumns } from '@/components/record/house/album/useAlbumColumns';
import { kindNames, kindTabs, type MediaKind, namedGroups } from '@/components/record/house/detail/media/houseMedia';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { useHandBack } from '../../useHandBack';
import { DouyinPublishBar } from './DouyinPublishBar';

/** The album of a house, from which pictures or a video are published, or a picture is handed to the opener. */
export function PickMedia({ route, navigation }: ScreenProps<'PickMedia'>) {
  const { opener, photoOnly, single, title, secondHouseNo, residentialQuarterNo } = route.params;
  // With `photoOnly` the tabs aren't drawn, so this first value stays for the life of the screen.
  const [kind, setKind] = useState<MediaKind>(photoOnly ? 'photo' : 'video');
  const handBack = useHandBack();
  // Kept in the order of the taps, and of one kind at a time, because the bar gets a single `type`
  // for the whole selection.
  const [selected, setSelected] = useState<PickedMedia[]>([]);
  const loaded = useAlbumColumns(route.params);
  // The hook above runs even without a house number, since hooks can't be called conditionally;
  // the error is laid over its result instead.
  const record = secondHouseNo || residentialQuarterNo ? loaded : { ...loaded, error: '未知房源，请检查' };
  const { data, names } = record;
  // Before loading ends `data` is undefined, and spreading it adds nothing. The number from the
  // route comes last, so it wins over one in `data`.
  const groups = namedGroups({ ...data, secondHouseNo }, kind);
  const isVideo = kind === 'video';
  const type = isVideo ? 'video' : 'image';
  const isSelected = ({ src }: AlbumMedia) => selected.some(({ uri }) => uri === src);

  // The selection is emptied with the switch, or photos would be passed on as videos. The grid's
  // `key` also changes, so it is mounted anew for the other kind.
  const changeKind = (next: MediaKind) => {
    setKind(next);
    setSelected([]);
  };
  const toggle = (medium: AlbumMedia, label: string) => {
    const { src: uri } = medium;
    // A medium without an address can't be copied or handed over, so it never enters the
    // selection.
    if (!uri) return Toast.show('文件不存在');
    // For videos and single choice nothing else is kept: with A selected, a tap on B gives [B].
    // For several photos [A, B], a tap on C gives [A, B, C].
    const others = isVideo || single ? [] : selected.filter((one) => one.uri !== uri);
    // `isSelected` still looks at the selection before the tap, so tapping a selected medium
    // leaves just the others: A in [A, B] gives [B].
    setSelected(isSelected(medium) ? others : [...others, { label, uri, type }]);
  };

  return (
    <Page>
      <Header title={title || '选择'} goBack={navigation.goBack} />
      {!photoOnly && (
        <View style={styles.kinds}>
          <HeaderTabs tabs={kindTabs} activeKey={kind} onChange={changeKind} />
        </View>
      )}
      <View style={styles.album}>
        <WhenLoaded record={record}>
          {!groups.length && <Empty tips={`暂无${kindNames[kind]}信息~`} />}
          {groups.length > 0 && (
            <AlbumGrid
              key={kind}
              groups={groups}
              renderCard={(medium, { name = '' }, size) => (
                <AlbumCard
                  medium={medium}
                  {...size}
                  isHome={Boolean(data?.homePage) && (medium.cover || medium.src) === data?.homePage}
                  uploader={names[medium.creator ?? ''] ?? {}}
                  isSelected={isSelected(medium)}
                  onPress={() => toggle(medium, name)}
                />
              )}
            />
          )}
        </WhenLoaded>
      </View>
      {data && (
        <DouyinPublishBar
          type={type}
          selected={selected}
          shareInfo={route.params}
          onConfirm={opener ? () => handBack('pickMedia', { opener, value: selected }) : undefined}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', paddingLeft: 16 },
  album: { flex: 1 },
});
