/*
 * Shows the photos or the videos of an album as a grid grouped by category, with tabs in the
 * header to switch between the two. `useAlbum` loads the album and tells the user's rights to each
 * medium; a pressed card passes both on to the detail screen. An album open to changes also gets
 * the upload bar, while a community's album that can only be looked at gets a button that opens it
 * again for editing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { AlbumCard } from '@/components/record/house/album/AlbumCard';
import { AlbumGrid } from '@/components/record/house/album/AlbumGrid';
import { kindNames, kindTabs, namedGroups } from '@/components/record/house/detail/media/houseMedia';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { AlbumUploadBar } from './AlbumUploadBar';
import { useAlbum } from './useAlbum';

/** All photos and videos of a listing or of a community. */
export function HouseAlbumList({ route, navigation }: ScreenProps<'HouseAlbumList'>) {
  const { secondHouseNo, residentialQuarterNo, disabled } = route.params;
  const [kind, setKind] = useState(route.params.type ?? 'photo');
  const { record, rightsOf } = useAlbum(route.params);
  const { data, names } = record;
  // A listing opened with `disabled` gets neither this button nor the upload bar.
  const isShownOnly = disabled && !secondHouseNo;
  // An error counts only without `data`: if a reload fails while older data is still there, the
  // upload bar stays.
  const isMissing = !data && record.error !== undefined;

  const groups = namedGroups({ ...data, secondHouseNo }, kind);

  return (
    <Page>
      <Header
        goBack={navigation.goBack}
        titleComponent={<HeaderTabs tabs={kindTabs} activeKey={kind} onChange={setKind} />}
      />
      <View style={styles.body}>
        <WhenLoaded record={record}>
          {!groups.length && <Empty tips={`暂无${kindNames[kind]}信息~`} />}
          {groups.length > 0 && (
            <AlbumGrid
              key={kind}
              groups={groups}
              endRoom={isShownOnly ? hintRoom : 0}
              renderCard={(medium, { id }, size) => {
                // The right to edit includes downloading, so `disabled: !isDownLoad` below takes
                // the action bar only from those who may do neither.
                const { isEdit, isDownLoad, isColleagues } = rightsOf(medium);
                // With no cover set nothing is marked; otherwise a medium without `cover` and
                // `src` would equal an undefined `homePage`. A video is compared by its cover
                // image, since that is what the detail screen saves.
                const isHome = Boolean(data?.homePage) && (medium.cover || medium.src) === data?.homePage;
                return (
                  <AlbumCard
                    medium={medium}
                    {...size}
                    isHome={isHome}
                    uploader={isColleagues ? names[medium.creator ?? ''] : undefined}
                    onPress={() =>
                      navigation.push('HouseAlbumDetail', {
                        ...medium,
                        secondHouseNo,
                        residentialQuarterNo,
                        activeKey: id,
                        type: kind,
                        isHome,
                        isEdit,
                        isDownLoad,
                        disabled: !isDownLoad,
                      })
                    }
                  />
                );
              }}
            />
          )}
        </WhenLoaded>
      </View>
      {!disabled && !isMissing && (
        <AlbumUploadBar
          secondHouseNo={secondHouseNo}
          residentialQuarterNo={secondHouseNo ? data?.residentialQuarterNo : residentialQuarterNo}
        />
      )}
      {isShownOnly && (
        // The album of a new house is its community's, and is changed there.
        <Button
          label="进入小区修改"
          style={styles.hint}
          onPress={() => navigation.push('HouseAlbumList', { residentialQuarterNo, type: kind, disabled: false })}
        />
      )}
    </Page>
  );
}

/**
 * Free space after the last cards, so that they can be scrolled out from under the button, which
 * floats 20 above the bottom.
 */
const hintRoom = 80;

const styles = StyleSheet.create({
  body: { flex: 1 },
  hint: { position: 'absolute', bottom: 20, alignSelf: 'center', paddingHorizontal: 24 },
});
