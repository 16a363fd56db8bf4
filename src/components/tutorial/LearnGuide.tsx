/*
 * Shows the tutorials for one place in the app on a card, either in a modal overlay or in a layer
 * inside the screen. Loading starts by itself with impose, otherwise when the holder of the ref
 * calls show; a retry takes the same path. It first sends finished sections that the backend may
 * have missed, then asks for the list and turns the answer into rows. An imposed card appears only
 * once the answer shows something unfinished. Pressing a row closes the card and then moves to the
 * course.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import X from 'lucide-react-native/icons/x';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { learningStates } from '@/api/record/training/train';
import { type CancelFlag, request } from '@/api/request';
import { Empty } from '@/components/list/Empty';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { backdrop, colors, radii } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { useAppInfo } from '@/store/useAppInfo';
import { TutorialRow } from './TutorialRow';
import { type Tutorial, tutorialsOf } from './tutorial';
import { catchUp } from './watched';

export interface LearnGuideHandle {
  show(): void;
}

export interface LearnGuideProps {
  /** The place in the app to which courses are linked. */
  type: string;
  /** Opens by itself, and stays, as long as something is left to learn. */
  impose?: boolean;
  /** Leaves the imposing screen open below the course. */
  dontReplace?: boolean;
  /** Covers only the screen it stands in. */
  noModal?: boolean;
  /** Called before a course is opened. */
  callback?(): void;
}

/** The courses that explain a place in the app. */
export function LearnGuide({ ref, ...props }: LearnGuideProps & { ref?: Ref<LearnGuideHandle> }) {
  const { type, impose, dontReplace, noModal, callback } = props;
  const navigation = useNavigation<Navigation>();
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const [visible, setVisible] = useState(false);
  const [tutorials, setTutorials] = useState<Tutorial[]>([]);
  // Undefined once a load has succeeded; with no rows, the card then says that courses are still
  // to come.
  const [state, setState] = useState<'loading' | 'failed'>();
  // State without a setter keeps one object for the life of the component, so the cleanup on
  // unmount and the requests share it.
  const [cancelFlag] = useState<CancelFlag>({});

  // False for an empty list, so a place without tutorials holds nobody up. A course that is begun
  // but not finished counts as left.
  const isLeft = (list: Tutorial[]) => list.some(({ state }) => state !== learningStates.finished);
  // Imposed on an ordinary user with one of three tutorials unfinished, this is false: the close
  // button goes, and the overlay gets no onClose. Before an answer the list is empty, so the card
  // can be closed.
  const closable = isPlatform || !impose || !isLeft(tutorials);
  const close = () => setVisible(false);
  const load = () => {
    setState('loading');
    // What was just finished isn't imposed again.
    catchUp(() =>
      request({
        fetchName: 'learnGuide',
        params: { guideType: type },
        cancelFlag,
        success(answer) {
          const found = tutorialsOf(answer);
          setTutorials(found);
          // Looks at found, because tutorials still has the list of the last drawing here.
          if (impose && isLeft(found)) setVisible(true);
        },
        final: (ok) => setState(ok ? undefined : 'failed'),
      }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each drawing makes a new `load`
  useEffect(() => {
    // Without impose nothing is loaded until show is called. A new type loads the list of the new
    // place.
    if (impose) load();
  }, [impose, type]);
  // Reads cancel when the component goes, not when it is mounted, because a request may set it in
  // between.
  useEffect(() => () => cancelFlag.cancel?.(), [cancelFlag]);
  // Has no dependency list, so the handle is renewed with each drawing and show uses the load of
  // the current type.
  useImperativeHandle(ref, () => ({
    show() {
      // Old rows would hide both the spinner and the retry line, which are drawn only while the
      // list is empty.
      setTutorials([]);
      setVisible(true);
      load();
    },
  }));

  const open = ({ kind, courseNo, no }: Tutorial) => {
    // Spreading false adds nothing: a course gives { id: 'TC1' }, a section { id: 'TC2', videoNo:
    // 'TV1' }.
    const params = { id: courseNo, ...(kind === 'video' && { videoNo: no }) };
    close();
    const leave = () => {
      // The imposing screen leaves the stack, so going back from the course doesn't lead to it.
      if (impose && !dontReplace) return navigation.replace('CourseDetail', params);
      callback?.();
      navigation.push('CourseDetail', params);
    };
    // On iPhones the guide closes before the screen changes.
    if (device.system === 'ios') setTimeout(leave, 200);
    else leave();
  };

  // Drawn once for both kinds of frame. Rows come before any state: the spinner, the retry line
  // and the empty text share the place that the list would take.
  const card = (
    <View style={styles.card}>
      <Image source={require('@/asset/img/course/guide.svg')} style={styles.picture} />
      {closable && (
        <Touch style={styles.close} accessibilityLabel="关闭" onPress={close}>
          <X size={18} color={colors.cf} />
        </Touch>
      )}
      {tutorials.length ? (
        <ScrollView style={styles.list}>
          {tutorials.map((tutorial) => (
            <TutorialRow key={tutorial.no} tutorial={tutorial} onPress={() => open(tutorial)} />
          ))}
        </ScrollView>
      ) : (
        <View style={styles.empty}>
          {state === 'loading' && <ActivityIndicator color={colors.primary} />}
          {state === 'failed' && retryLine(load)}
          {!state && <Empty tips="课程正在录制中，请稍后" />}
        </View>
      )}
      {isPlatform && (
        <Button
          kind="light"
          label="教程设置"
          style={styles.settings}
          onPress={() => {
            // Closed first, or the modal would stay above the settings. This is open to platform
            // staff even when the guide is imposed.
            close();
            navigation.push('LearningSetting', { type });
          }}
        />
      )}
    </View>
  );
  // While hidden this gives false, which React draws as nothing. The layer fills the parent it
  // stands in and, unlike the overlay, has no onClose: the button on the card closes it.
  if (noModal) return visible && <View style={styles.layer}>{card}</View>;
  return (
    <Overlay visible={visible} modal onClose={closable ? close : undefined}>
      {card}
    </Overlay>
  );
}

/**
 * The list doesn't grow, so a short one keeps the card small; beyond a height of 360 it scrolls.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: backdrop,
  },
  card: { flexShrink: 1, width: 300, borderRadius: radii.sheet, backgroundColor: colors.cf, overflow: 'hidden' },
  picture: { width: 300, height: 110 },
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
  list: { flexGrow: 0, maxHeight: 360, paddingHorizontal: 12, marginVertical: 8 },
  empty: { paddingVertical: 30 },
  settings: { marginHorizontal: 16, marginBottom: 16 },
});
