/*
 * Previews the attachments of a viewing one group at a time and links to the page that holds them.
 * `storedFiles` turns the stored value into files, groups without a file are dropped, and the rest
 * become chips. A chip sets only `chosen`; the group shown, `active`, is worked out anew on each
 * render, so a chosen group that has lost its files gives way to key 0.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { attachmentKindGroups, isIn, storedFiles } from '../../attachment/attachmentKinds';

interface TakeAttachmentCardProps {
  viewing: TakeLookDetail;
  editable: boolean;
}

/**
 * Fits one row: three files of 31% take 93%, and the remaining 7% holds the two gaps of 8 once the
 * row is at least 229 wide.
 */
const most = 3;

/** The first attachments of a viewing. */
export function TakeAttachmentCard({ viewing, editable }: TakeAttachmentCardProps) {
  const { lookId, attachment } = viewing;
  const navigation = useNavigation<Navigation>();
  const [chosen, setChosen] = useState(0);
  const stored = storedFiles(attachment);
  // Filters the fixed list of groups, not the files, so the chips keep their order however the
  // files are stored.
  const filled = attachmentKindGroups.filter(({ key }) => stored.some(isIn(key)));
  // The last file of the chosen group may have been deleted.
  const active = filled.some(({ key }) => key === chosen) ? chosen : 0;
  // If `chosen` is 2 and group 2 has become empty, `active` is 0 and the files are those that
  // `isIn(0)` accepts. `chosen` itself stays 2, so that group is shown again as soon as it has a
  // file.
  const files = stored.filter(isIn(active));

  // The link stands outside the conditions, so the attachment page can be opened while there is no
  // file yet; `editable` travels along as `edit`.
  return (
    <DetailCard
      title="附件资料"
      right={<MoreLink onPress={() => navigation.push('TakeAttachment', { lookId, edit: editable })} />}
    >
      {!filled.length && <Empty tips="暂无附件资料~" />}
      {filled.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {filled.map(({ key, label }) => (
            <Button
              key={key}
              label={label}
              size="xsmall"
              kind={key === active ? 'filled' : 'light'}
              onPress={() => setChosen(key)}
            />
          ))}
        </ScrollView>
      )}
      {filled.length > 0 && (
        <View style={styles.files}>
          {files.slice(0, most).map(({ uid, cover, src, label }) => (
            <View key={uid} style={styles.file}>
              <Image source={toUri(cover || src)} contentFit="cover" style={StyleSheet.absoluteFill} />
              <Txt size={10} color="cf" numberOfLines={1} style={styles.label}>
                {label}
              </Txt>
            </View>
          ))}
        </View>
      )}
    </DetailCard>
  );
}

/**
 * The image is positioned absolutely and takes no room, so `flex-end` puts the label on the lower
 * edge of the file, over the image.
 */
const styles = StyleSheet.create({
  chips: { gap: 8 },
  files: { flexDirection: 'row', gap: 8 },
  file: {
    width: '31%',
    height: 80,
    justifyContent: 'flex-end',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.cf6,
  },
  label: { textAlign: 'center', lineHeight: 18, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
