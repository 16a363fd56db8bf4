/*
 * Edits a course as a draft, from cover and fields to the introduction. An empty `courseNo` means
 * a new course, which starts from `newCourse`; otherwise the record is loaded and turned into a
 * draft. All inputs report partial changes to the form editor, and saving turns the draft into
 * what the backend gets.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useUploads } from '@/components/form/upload/useUploads';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { files } from '@/platform/files';
import { readFirst } from '@/store/readFirst';
import { CourseFields } from './CourseFields';
import { CourseIntroField } from './CourseIntroField';
import { type CourseDraft, draftOf, newCourse, problemsOf, sentCourse } from './courseDraft';
import { UploadBox } from './UploadBox';

/** Makes a new course, or changes one. */
export function AddCourse({ navigation, route }: ScreenProps<'AddCourse'>) {
  const { courseNo = '' } = route.params ?? {};
  const record = useRecord({ fetchName: courseNo ? 'courseDetail' : undefined, params: { courseNo } });
  // While an existing course loads, `opened` stays undefined, so the editor isn't given the blank
  // draft as that course's content.
  const { page, values, change } = useFormEditor<CourseDraft>({
    route,
    navigation,
    about: courseNo,
    record,
    opened: courseNo ? record.data && draftOf(record.data) : newCourse,
    save(draft, write, onto) {
      // `isBusy` comes from a hook further down that needs `change`, so it is readable only once
      // the render is through.
      if (isBusy()) return Toast.show('课程封面正在上传');
      const problems = problemsOf(draft);
      if (problems.length) return Toast.show(problems.join('、'));
      if (!courseNo) return write({ fetchName: 'courseAdd', params: sentCourse(draft) });
      // The stored record is spread first and the draft over it, so stored fields that the draft
      // doesn't send are kept.
      write({
        fetchName: 'courseEdit',
        params: { courseNo },
        readFirst: readFirst('courseDetail', { courseNo }, (stored) => ({
          ...stored,
          ...sentCourse(onto(draftOf(stored), { courseTag: true, cityCode: true })),
        })),
      });
    },
  });
  // Lets the inputs draw before there are values.
  const draft = values ?? newCourse;
  const { uploads, pick, isBusy } = useUploads((homePage) => change({ homePage }));
  // While an upload is listed its local file is the picture; after that the draft's `homePage` is.
  const [upload] = uploads;

  return (
    <EditorPage title={courseNo ? '编辑课程' : '新增课程'} {...page}>
      <UploadBox
        icon={ImagePlus}
        tips="课程封面"
        uri={upload?.file.uri || draft.homePage}
        percent={upload?.percent}
        onPress={() =>
          pick(
            files.pickMedia().then(([picture]) => picture),
            'cover',
          )
        }
      />
      <CourseFields draft={draft} change={change} />
      <CourseIntroField
        courseNo={courseNo}
        value={draft.courseIntro}
        changeValue={(courseIntro) => change({ courseIntro })}
      />
    </EditorPage>
  );
}
