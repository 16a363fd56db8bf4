/*
 * Puts the report's sections under one filter and can turn the whole into a picture to share or
 * save. The filter changes query, which the sections take as params. Scrolling drives the header's
 * colour and the number of ranking rows. Setting busy starts a picture: the render with the
 * picture's rows comes first, then the effect runs take, which waits for the sections and clears
 * busy at the end. The header floats outside the captured view, so its buttons don't get into the
 * picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Animated, PixelRatio, StyleSheet, View, type ViewInstance } from 'react-native';
import { type ReportFilter, reportSubjects } from '@/api/record/home/report';
import { wholePlatform } from '@/components/filter/statistics/CompanyScopeSelect';
import { useStatQuery } from '@/components/filter/statistics/useStatQuery';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import { useViewPicture } from '@/components/share/useViewPicture';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { files } from '@/platform/files';
import { useAppInfo } from '@/store/useAppInfo';
import { CallRanking } from './call/CallRanking';
import { CallSituation } from './call/CallSituation';
import { portion } from './call/CallTimeRanking';
import { ConsumptionStatistics } from './consumption/ConsumptionStatistics';
import { PictureWaits, pictureWaits } from './figure/pictureWaits';
import { OtherStatistics } from './number/OtherStatistics';
import { ReportHeader } from './ReportHeader';
import { ReportScopeFilter } from './ReportScopeFilter';
import { SettledCompanyStats } from './SettledCompanyStats';

export type ReportScope = Pick<ReportFilter, 'idType' | 'ids'>;

/**
 * The scroll distance that the scroll view and the header share, so that both fade over the same
 * stretch.
 */
const fading = 140;
/** The scroll offset from which the header stands on white. */
const darkFrom = 100;
/**
 * Milliseconds.
 */
const spinnerTime = 200;
/** Each time the user has scrolled this far, another portion of the ranking is drawn; a portion is higher than this. */
const stretch = 1000;
/** The rows of the ranking that fit in a picture: the rest of the report takes 3500 points, a row up to 116. */
const pictured = Math.floor((files.tallest / PixelRatio.get() - 3500) / 116);

/** The figures of a company, a department or some employees. */
export function Report({ navigation }: ScreenProps<'Report'>) {
  const { cId = '', isPlatform, isAdmin, isSolo } = useAppInfo();
  // Opens on the user's own company; until the filter is changed, the sections ask for that.
  const { query, time, changeTime, changeScope, refresh } = useStatQuery<ReportScope>({
    idType: reportSubjects.company,
    ids: cId,
  });
  // Serves as the header's title, the filter's label and the company name for the advertising
  // report.
  const [companyName, setCompanyName] = useState(isPlatform ? wholePlatform : '本公司');
  const [refreshing, setRefreshing] = useState(false);
  // Undefined until the scroll view hands over its animated value, which the header has to allow
  // for.
  const [scrolled, setScrolled] = useState<Animated.Value>();
  const [isLight, setIsLight] = useState(true);
  // The view that is captured. It is marked as not collapsable because Android may otherwise
  // flatten it away and leave nothing to take a picture of.
  const report = useRef<ViewInstance>(null);
  // Its friends channel shares the picture to moments; another channel shares it to a chat.
  const sheet = useRef<ShareSheetHandle>(null);
  const picture = useViewPicture(report);
  // The function is passed, not called, so it runs once and the same object serves every render.
  const [waits] = useState(pictureWaits);
  // Both the trigger and the lock: the header disables its two buttons while it is set.
  const [busy, setBusy] = useState<'share' | 'save'>();
  const [stretches, setStretches] = useState(0);
  // At an offset of 2500 there are 2 full stretches, so 3 portions are drawn. A picture ignores
  // the scrolling: if files.tallest were 16000 pixels at 2 pixels per point, 8000 less 3500 leaves
  // 4500, and 4500 / 116 makes 38 rows.
  const places = busy ? pictured : portion * (stretches + 1);

  // The spinner goes after a fixed time and doesn't wait for the figures.
  const pull = () => {
    setRefreshing(true);
    refresh();
    setTimeout(() => setRefreshing(false), spinnerTime);
  };
  const follow = (offset: number) => {
    setIsLight(offset < darkFrom);
    // Pulling down past the top can give a negative offset, which must not take the rows below one
    // portion. Scrolling back up lowers the number again.
    setStretches(Math.max(0, Math.floor(offset / stretch)));
  };
  /** Takes a picture of the report once all that belongs in it is loaded and drawn. */
  const take = useEffectEvent(async () => {
    // Must come before the capture, since the rows added for the picture may still be loading.
    await waits.over();
    // The sheet opens first, so the user can choose a channel while the picture is being prepared.
    if (busy === 'share') sheet.current?.share();
    // The view may be gone after the wait; then no picture is made.
    if (report.current) await (busy === 'share' ? picture.prepare() : picture.save());
    setBusy(undefined);
  });
  // Depends on busy alone: take is an effect event, so it sees current values without starting
  // another picture when they change. Clearing busy runs this once more, to no effect.
  useEffect(() => {
    if (busy) void take();
  }, [busy]);

  return (
    <Page immersion backgroundColor={colors.bg3}>
      <AnimatedHeaderScrollView
        offset={fading}
        extraHeight={44}
        backgroundColor={colors.bg3}
        getAnim={setScrolled}
        onScroll={follow}
        refreshing={refreshing}
        onRefresh={pull}
      >
        <View ref={report} collapsable={false} style={styles.report}>
          <LinearGradient colors={[colors.primary, colors.bg2]} style={styles.banner}>
            <Txt size={26} bold color="cf">
              数据报表
            </Txt>
          </LinearGradient>
          <ReportScopeFilter
            companyName={companyName}
            time={time}
            onTime={changeTime}
            onScope={(scope, name) => {
              // The scope changes in any case, but the name only when one comes along; otherwise
              // the former company name stays in the title.
              changeScope(scope);
              if (name) setCompanyName(name);
            }}
          />
          <PictureWaits value={waits}>
            <Sections>
              {isPlatform && <SettledCompanyStats />}
              <ConsumptionStatistics params={query} companyName={companyName} showMoney={Boolean(isAdmin || isSolo)} />
              <OtherStatistics params={query} />
              <CallSituation params={query} />
              <CallRanking params={query} places={places} />
            </Sections>
          </PictureWaits>
        </View>
      </AnimatedHeaderScrollView>
      <ReportHeader
        title={companyName}
        isLight={isLight}
        scrolled={scrolled}
        fading={fading}
        goBack={navigation.goBack}
        busy={busy}
        onShare={() => setBusy('share')}
        onSave={() => setBusy('save')}
      />
      <ShareSheet
        ref={sheet}
        custom
        limits={['wechat', 'friends']}
        callback={(channel) => void picture.share(channel === 'friends' ? 'moments' : 'chat')}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  report: { paddingBottom: 24, backgroundColor: colors.bg3 },
  banner: { height: 204, justifyContent: 'flex-end', padding: 24 },
});
