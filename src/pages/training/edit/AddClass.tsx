import Video from 'lucide-react-native/icons/video';
import { useState } from 'react';
import type { SectionFacts } from '@/api/record/training/train';
import { Toast } from '@/api/toast';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import type { ScreenProps } from '@/components/ui/screen/route';
import { changesIn } from '@/store/readFirst';
import { UploadBox } from './UploadBox';
import { useSectionVideo } from './useSectionVideo';

/** Of a section; it reads the other way round than that of a course. */
const free = { yes: 2, no: 1 } as const;

/** Adds a section to a course, or changes one. */
export function AddClass({ navigation, route }: ScreenProps<'AddClass'>) {
  const { params } = route;
  const { videoNo, ...stored } = 'videoInfo' in params ? params.videoInfo : { videoNo: '' };
  const { unsaved, keep, save, saving, leave } = useSave<SectionFacts>(route);
  const [section, setSection] = useState<SectionFacts>(unsaved ?? stored);
  const { homePage, videoUrl, videoLength, videoName = '', payFlag = free.no } = section;
  const change = (part: SectionFacts) => {
    const changed = { ...section, ...part };
    setSection(changed);
    keep(changed);
  };
  const { upload, pick } = useSectionVideo(change);

  const saveSection = () => {
    if (upload) return Toast.show('视频正在上传');
    const problems = [
      ...(homePage && videoUrl && videoLength ? [] : ['请上传视频']),
      ...(videoName ? [] : ['请输入小节名称']),
    ];
    if (problems.length) return Toast.show(problems.join('、'));
    const facts = { payFlag, homePage, videoUrl, videoLength, videoName };
    const success = () => {
      Toast.show('操作成功');
      leave(navigation.goBack);
    };
    if ('videoInfo' in params)
      // What isn't sent stays: somebody else may have changed it.
      save(section, { fetchName: 'editTrainVideo', params: { ...changesIn(facts, stored), videoNo }, success });
    else save(section, { fetchName: 'addTrainVideo', params: { ...facts, courseNo: params.courseNo }, success });
  };

  return (
    <EditorPage title={videoNo ? '编辑小节' : '新增小节'} goBack={navigation.goBack} save={saveSection} saving={saving}>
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
