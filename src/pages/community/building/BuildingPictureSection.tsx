/*
 * Shows the picture of a community's buildings and lets it be previewed or replaced. A replacement
 * runs in two steps: the chosen file is uploaded, then its stored address is written to the
 * community as JSON text. The hook joins both steps into one url and one percent, so the card
 * needs to know only what to draw and whether it is busy.
 */
import { Image } from 'expo-image';
import ImageUp from 'lucide-react-native/icons/image-up';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BuildingPicture } from '@/api/record/community/buildingPicture';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { toUri } from '@/api/value/toUri';
import { UploadVeil } from '@/components/form/upload/UploadVeil';
import { useUploads } from '@/components/form/upload/useUploads';
import { Empty } from '@/components/list/Empty';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { Touch } from '@/components/ui/Touch';
import { colors, radii } from '@/components/ui/theme';
import { files } from '@/platform/files';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

interface BuildingPictureSectionProps {
  residentialQuarterNo: string;
  /** JSON text of a `BuildingPicture`. */
  info?: string;
}

/** The picture that shows where a community's buildings stand; whoever sees it can replace it. */
export function BuildingPictureSection({ residentialQuarterNo, info }: BuildingPictureSectionProps) {
  const { url, percent, replace } = useBuildingPicture(residentialQuarterNo, info);
  const preview = useRef<ImagePreviewHandle>(null);
  // Compared with undefined because an upload at 0 percent is busy too. While busy, the replace
  // button is locked, and the frame is drawn even if there is no picture yet.
  const busy = percent !== undefined;
  return (
    <DetailCard title="楼栋图信息" right={<MoreLink label="查看更多" onPress={() => Toast.show('开发中...')} />}>
      {url || busy ? (
        <View style={styles.picture}>
          {url && (
            <Touch
              accessibilityLabel="查看楼栋图"
              style={StyleSheet.absoluteFill}
              onPress={() => preview.current?.show([toUri(url, 'common').uri])}
            >
              <Image source={toUri(url, 'middle')} style={StyleSheet.absoluteFill} />
            </Touch>
          )}
          {busy && <UploadVeil percent={percent} />}
          <Touch accessibilityLabel="更换楼栋图" disabled={busy} hitSlop={8} style={styles.replace} onPress={replace}>
            <ImageUp size={16} color={colors.cf} />
          </Touch>
        </View>
      ) : (
        <Empty tips="暂无楼栋图~" showBtn btnText="立即上传" onRefresh={replace} />
      )}
      <ImagePreviewModal ref={preview} />
    </DetailCard>
  );
}

function useBuildingPicture(residentialQuarterNo: string, info?: string) {
  const operateId = useAppInfo(({ eId }) => eId);
  const { write, writing } = useWrite();
  // A picture that was just replaced: not every page that shows it reloads the community's record.
  const [newer, setNewer] = useState<{ info?: string; url: string }>();
  // The replaced picture counts only as long as info is still the text it was saved over. Say info
  // is A and a new picture is saved: its url is shown while the prop remains A. As soon as a
  // reload brings B, the url is read from B again, so a later change from elsewhere isn't covered
  // up.
  const url = newer && newer.info === info ? newer.url : readJson<BuildingPicture>(info).url;

  // Runs with the address of the stored file. The whole JSON text is built anew, with who did it
  // and when, since the backend takes it as one value.
  const { uploads, pick } = useUploads((stored) => {
    const picture: BuildingPicture = { url: stored, operateId, operateTime: Date.now() };
    write({
      fetchName: 'setBuildInfo',
      params: { residentialQuarterNo, buildingPicInfo: JSON.stringify(picture) },
      // Remembered only after the write has succeeded; a failed one leaves the former picture in
      // place.
      success() {
        setNewer({ info, url: stored });
        Toast.show('操作成功');
      },
    });
  });
  // One picture is replaced at a time, so the first upload is the one that matters.
  const [upload] = uploads;
  // During an upload the picked file itself is shown in place of the stored picture. Once the
  // upload is gone but the record is still being written, percent stays at 100, which keeps the
  // veil up and the button locked until both steps are over.
  return {
    url: upload?.file.uri || url,
    /** Progress of a new picture's upload; undefined when there is none. */
    percent: upload?.percent ?? (writing ? 100 : undefined),
    // Passes on a promise of the first picked file; an empty selection resolves to undefined.
    replace: () =>
      pick(
        files.pickMedia({ quality: 1 }).then(([file]) => file),
        'picture',
      ),
  };
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 1.6,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.bg,
  },
  replace: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 8,
    borderBottomLeftRadius: radii.card,
    backgroundColor: colors.bg1,
  },
});
