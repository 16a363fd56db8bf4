/*
 * Composes a poster from a house, a template, photos and a code, and shares a picture of it to
 * Moments. The house and the code load separately, and publishing waits for both and for whatever
 * the poster body still awaits. A tap on a photo opens `PickMedia` with this screen's key as the
 * opener; the answer comes back under the same key and replaces that photo. The picture is taken
 * from the view behind the `poster` ref, so what is on the screen is what gets shared.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { useViewPicture } from '@/components/share/useViewPicture';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { useAnswer } from '@/store/useAnswer';
import { PosterBody } from './PosterBody';
import { drawerHead, PosterTemplatePicker } from './PosterTemplatePicker';
import type { PosterPhotos } from './posterSlots';
import { posterTemplates } from './posterTemplates';
import { usePosterHouse } from './usePosterHouse';

/** A poster of a house for Moments, with the code that opens the house's page. */
export function HousePoster({ route, navigation }: ScreenProps<'HousePoster'>) {
  const { houseNo, miniPath, desc } = route.params;
  const { record, house } = usePosterHouse(houseNo);
  // Without a `miniPath` no `fetchName` is given, so no code is asked for.
  const codeRecord = useRecord({ fetchName: miniPath ? 'getQRCode' : undefined, params: { path: miniPath } });
  // Anything but text counts as no code. Publishing is then disabled, and the body is given a
  // retry unless the code is still loading.
  const code = typeof codeRecord.data === 'string' ? codeRecord.data : '';
  const [template, setTemplate] = useState(posterTemplates[2]);
  // Only the photos the user replaced. They are laid over the house's own by slot, so the other
  // slots keep theirs, and a change of template keeps the choices.
  const [chosen, setChosen] = useState<PosterPhotos>({});
  // The slot being filled. The answer of `PickMedia` doesn't name it, so it has to be remembered
  // until then.
  const [slot, setSlot] = useState('');
  // How many things the body still waits for. It reports changes, not totals, and the updater form
  // adds up several in one render: +1, +1 and -1 leave 1, and publishing stays disabled.
  const [awaited, setAwaited] = useState(0);
  const [publishing, setPublishing] = useState(false);
  const poster = useRef<ViewInstance>(null);
  const picture = useViewPicture(poster);

  // The album is spread first, so the options below it win over fields of the same name. It may be
  // undefined, which adds nothing.
  const pick = (next: string) => {
    setSlot(next);
    navigation.push('PickMedia', {
      ...house?.album,
      title: '选择图片',
      photoOnly: true,
      single: true,
      opener: route.key,
    });
  };
  useAnswer('pickMedia', route.key, ([photo]) => {
    // The answer is a list, with one photo at most because of `single`. An empty one leaves the
    // slot as it was.
    if (photo) setChosen({ ...chosen, [slot]: { name: photo.label, src: photo.uri } });
  });
  const publish = async () => {
    setPublishing(true);
    // A picture in Moments can't bring its text: the user pastes it there.
    if (desc) copyText(desc);
    // The picture has to be ready before it can be shared, so the two steps are awaited in turn;
    // the button shows as busy meanwhile.
    await picture.prepare();
    await picture.share('moments');
    setPublishing(false);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="微信图文"
        goBack={navigation.goBack}
        right={
          <HeaderAction label="发布" disabled={!house || !code || awaited > 0} busy={publishing} onPress={publish} />
        }
      />
      <View style={styles.body}>
        <WhenLoaded record={record}>
          {house && (
            <ScrollView contentContainerStyle={styles.poster}>
              <PosterBody
                ref={poster}
                house={house}
                template={template}
                photos={{ ...house.photos, ...chosen }}
                code={code}
                retryCode={code || codeRecord.loading ? undefined : codeRecord.refresh}
                onAwait={(change) => setAwaited((count) => count + change)}
                pickMedia={pick}
              />
            </ScrollView>
          )}
        </WhenLoaded>
        {house && <PosterTemplatePicker template={template} onChange={setTemplate} />}
      </View>
      {/* Hides the lower part of the closed drawer of templates. */}
      <FootBar flat />
    </Page>
  );
}

/**
 * `flexGrow` centres a poster shorter than the screen and still lets a taller one scroll. The
 * bottom padding is the head of the closed drawer plus a gap, so the foot of the poster can be
 * scrolled clear of it.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  poster: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacings.card,
    paddingBottom: drawerHead + 8 + spacings.card,
  },
});
