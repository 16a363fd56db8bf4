/*
 * Edits the video, name and price flag of one section. A `videoNo` in the route means changing
 * that section, its absence adding one to the course. The form editor holds the values; the video
 * hook feeds its results into them through `change`, and saving checks upload and fields before it
 * writes.
 */
import Video from 'lucide-react-native/icons/video';
import type { SectionFacts } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { UploadBox } from './UploadBox';
import { useSectionVideo } from './useSectionVideo';

/** Values of a section's `payFlag`, which mean the opposite in a course. */
const free = { yes: 2, no: 1 } as const;

/**
 * Brings route values and stored values to the same five fields. With no argument the name is
 * empty, `payFlag` is 1 and the rest is undefined.
 */
const factsOf = ({ homePage, videoUrl, videoLength, videoName = '', payFlag = free.no }: SectionFacts = {}) => ({
  payFlag,
  homePage,
  videoUrl,
  videoLength,
  videoName,
});

/** Adds a section to a course, or changes one. */
export function AddClass({ navigation, route }: ScreenProps<'AddClass'>) {
  const { courseNo, videoInfo } = route.params;
  const videoNo = videoInfo?.videoNo;
  const { page, values, change } = useFormEditor<SectionFacts>({
    route,
    navigation,
    about: videoNo ?? courseNo,
    opened: factsOf(videoInfo),
    // `upload` is declared further down because its hook needs `change`, so this may run only
    // after the render, never during it.
    save(facts, write, onto) {
      if (upload) return Toast.show('视频正在上传');
      // Collects all gaps for a single toast; a video length of 0 counts as a missing video.
      const problems = [
        ...(facts.homePage && facts.videoUrl && facts.videoLength ? [] : ['请上传视频']),
        ...(facts.videoName ? [] : ['请输入小节名称']),
      ];
      if (problems.length) return Toast.show(problems.join('、'));
      if (!videoNo) return write({ fetchName: 'addTrainVideo', params: { ...facts, courseNo } });
      // Reads the course again first and hands the stored facts of this section to `onto`. If the
      // section is no longer in the list, `factsOf` supplies its defaults.
      write({
        fetchName: 'editTrainVideo',
        params: { videoNo },
        readFirst: readFirst('courseDetail', { courseNo, videoFlag: true }, ({ trainVideoBeanList = [] }) =>
          onto(factsOf(trainVideoBeanList.find((one) => one.videoNo === videoNo))),
        ),
      });
    },
  });
  const { homePage, videoName, payFlag } = values ?? {};
  const { upload, pick } = useSectionVideo(change);

  return (
    <EditorPage title={videoNo ? '编辑小节' : '新增小节'} {...page}>
      <UploadBox
        icon={Video}
        tips="上传小结视频"
        uri={upload ? upload.cover : homePage}
        percent={upload?.percent}
        onPress={pick}
      />
      <CardTextInput
        required
        label="小节名称"
        value={videoName}
        changeValue={(typed) => change({ videoName: typed })}
      />
      <CardSwitch
        label="本小节是否免费"
        value={Number(payFlag) === free.yes}
        changeValue={(on) => change({ payFlag: on ? free.yes : free.no })}
      />
    </EditorPage>
  );
}
