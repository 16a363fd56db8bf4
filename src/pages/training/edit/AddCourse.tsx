import ImagePlus from 'lucide-react-native/icons/image-plus';
import { useState } from 'react';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useUploads } from '@/components/form/upload/useUploads';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { files } from '@/platform/files';
import { changesIn, readFirst } from '@/store/readFirst';
import { CourseFields } from './CourseFields';
import { CourseIntroField } from './CourseIntroField';
import { type CourseDraft, draftOf, newCourse, problemsOf, sentCourse } from './courseDraft';
import { UploadBox } from './UploadBox';

/** Makes a new course, or changes one. */
export function AddCourse({ navigation, route }: ScreenProps<'AddCourse'>) {
  const { courseNo = '' } = route.params ?? {};
  const record = existing(useRecord({ fetchName: courseNo ? 'courseDetail' : undefined, params: { courseNo } }));
  const course = record.data;
  const opened = course && draftOf(course);
  const { unsaved, keep, save, saving, leave } = useSave<CourseDraft>({ ...route, opened });
  const [edited, setEdited] = useState(unsaved);
  const draft = { ...(opened ?? newCourse), ...edited };
  const change = (part: Partial<CourseDraft>) => {
    const changed = { ...draft, ...part };
    setEdited(changed);
    keep(changed);
  };
  const { uploads, pick, isBusy } = useUploads((homePage) => change({ homePage }));
  const [upload] = uploads;

  const saveCourse = () => {
    if (isBusy()) return Toast.show('课程封面正在上传');
    const problems = problemsOf(draft);
    if (problems.length) return Toast.show(problems.join('、'));
    const sent = sentCourse(draft);
    const success = () => {
      Toast.show('操作成功');
      leave(navigation.goBack);
    };
    if (!opened) return save(draft, { fetchName: 'courseAdd', params: sent, success });
    const changes = changesIn(sent, sentCourse(opened));
    save(draft, {
      fetchName: 'courseEdit',
      params: { courseNo },
      readFirst: readFirst('courseDetail', { courseNo }, (stored) => ({ ...stored, ...changes })),
      success,
    });
  };

  return (
    <EditorPage
      title={courseNo ? '编辑课程' : '新增课程'}
      goBack={navigation.goBack}
      save={saveCourse}
      saving={saving}
      record={record}
    >
      <UploadBox
        icon={ImagePlus}
        tips="课程封面"
        uri={upload?.file.uri ?? draft.homePage}
        percent={upload?.percent}
        onPress={() =>
          pick(
            files.pickMedia().then(([picture]) => picture),
            'cover',
          )
        }
      />
      <CourseFields draft={draft} change={change} />
      <CourseIntroField value={draft.courseIntro} changeValue={(courseIntro) => change({ courseIntro })} />
    </EditorPage>
  );
}
