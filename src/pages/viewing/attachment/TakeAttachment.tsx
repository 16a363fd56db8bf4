/*
 * Shows the attachments of one viewing by kind, with tabs that narrow them to a group. The viewing
 * is loaded once and `keptKinds` picks the kinds to show from it, so changing the tab needs no new
 * request. Each picture opens a detail screen, which gets the file's data and the user's rights as
 * parameters. If the screen was opened for editing, the header can also add files.
 */
import { Image } from 'expo-image';
import type { LucideIcon } from 'lucide-react-native';
import ClipboardPen from 'lucide-react-native/icons/clipboard-pen';
import FilePenLine from 'lucide-react-native/icons/file-pen-line';
import Footprints from 'lucide-react-native/icons/footprints';
import IdCard from 'lucide-react-native/icons/id-card';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { FitTxt } from '@/components/ui/FitTxt';
import { Grid } from '@/components/ui/Grid';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { isEditable } from '../isEditable';
import { AttachmentUpload } from './AttachmentUpload';
import { attachmentKindGroups, keptKinds } from './attachmentKinds';
import { useAttachmentRight } from './useAttachmentRight';

/** The attachments of a viewing: photos, videos and papers. */
export function TakeAttachment({ route, navigation, title }: ScreenProps<'TakeAttachment'>) {
  const { lookId } = route.params;
  const record = useRecord({ fetchName: 'takeLookDetail', params: { lookId } });
  // Loads the viewing again when a 'takelook' refresh is announced, so that the files and the
  // right to edit follow changes made elsewhere.
  useRefreshListener('takelook', record.refresh);
  // Undefined until the first answer. The lines below run before that too, so they have to cope
  // without data.
  const { data } = record;
  // Worked out once for the viewing and handed to the detail screen with each file.
  const watchOrigin = useAttachmentRight(data, 'originImg');
  // The key of a group, not its place in the row; 0 is the group shown at first.
  const [group, setGroup] = useState(0);
  // The viewing may have been submitted since the screen was opened.
  const edit = route.params.edit && isEditable(data);
  // Derived on each render rather than kept as state, so it can't lag behind the record or the
  // chosen tab.
  const kinds = keptKinds(data?.attachment, group);

  // The upload button depends on the route's `edit`, not on the stricter one above. If the viewing
  // stops being editable, the component stays mounted and only gets `closed`; removing it would
  // drop the dialog of an upload that is under way. The scroll view's key starts each group at the
  // top. A file without a cover, such as an empty one, shows its `src` instead.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={route.params.edit && <AttachmentUpload lookId={lookId} closed={!edit} />}
      />
      <WhenLoaded record={record}>
        <GroupTabs active={group} setActive={setGroup} />
        <ScrollView key={group} contentContainerStyle={styles.content}>
          {!kinds.length && <Empty />}
          {kinds.map(({ key, label, files }) => (
            <View key={key} style={styles.section}>
              <Txt bold>{`${label}(${files.length})`}</Txt>
              <Grid
                items={files.map((file) => (
                  <Touch
                    key={file.uid}
                    accessibilityLabel={`查看${label}`}
                    onPress={() =>
                      navigation.push('TakeAttachmentDetail', {
                        lookId,
                        edit,
                        watchOrigin,
                        tagKey: key,
                        tagName: label,
                        uid: file.uid,
                        src: file.src,
                        cover: file.cover,
                        time: file.createTime,
                      })
                    }
                  >
                    <Image source={toUri(file.cover || file.src)} contentFit="cover" style={styles.picture} />
                  </Touch>
                ))}
              />
            </View>
          ))}
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

/** By the groups' keys. */
const icons: LucideIcon[] = [LayoutGrid, MessagesSquare, Footprints, ClipboardPen, IdCard, FilePenLine];

/**
 * Draws one tab for each group, the first included, and leaves the state to the screen.
 */
const GroupTabs = ({ active, setActive }: { active: number; setActive(key: number): void }) => (
  <View style={styles.tabs}>
    {attachmentKindGroups.map(({ key, label }) => {
      const isActive = key === active;
      // The group's key is the index into `icons`: key 1 gives `MessagesSquare` and key 5
      // `FilePenLine`. A key beyond the list, such as 6, falls back to `LayoutGrid`, so inserting
      // an icon in the middle would shift those after it.
      const Icon = icons[key] ?? LayoutGrid;
      return (
        <TabTouch key={key} active={isActive} style={styles.tab} onPress={() => setActive(key)}>
          <View style={[styles.icon, isActive && styles.active]}>
            <Icon size={20} color={isActive ? colors.primary : colors.c9} />
          </View>
          <FitTxt size={12} color={isActive ? 'primary' : 'c9'} style={styles.label}>
            {label}
          </FitTxt>
        </TabTouch>
      );
    })}
  </View>
);

/**
 * The tabs share the width evenly, and a label is held to the width of its tab. `aspectRatio`
 * gives a picture its height from the width of its cell: 100 wide is 80 high. The grey background
 * shows until the image is there.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', paddingVertical: 10, backgroundColor: colors.cf },
  tab: { flex: 1, alignItems: 'center', gap: 6 },
  label: { maxWidth: '100%' },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.cf6,
  },
  active: { backgroundColor: colors.bg3 },
  content: { gap: 10, paddingTop: 10, paddingBottom: 30 },
  section: { gap: 10, paddingTop: 12, paddingHorizontal: spacings.page, backgroundColor: colors.cf },
  picture: { aspectRatio: 1.25, borderRadius: 10, backgroundColor: colors.cf6 },
});
