/*
 * Shows a course's introduction as a form field and opens the RichEditor screen when pressed. The
 * text stays with the parent: the field passes `value` to the editor and receives the new HTML
 * through `changeValue`. The preview has a fixed height and is left out while the introduction is
 * empty.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import FilePen from 'lucide-react-native/icons/file-pen';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { HtmlViewer } from '@/components/media/HtmlViewer';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, radii } from '@/components/ui/theme';
import { useAnswer } from '@/store/useAnswer';

interface CourseIntroFieldProps {
  /** Number of the course; missing for a new one. */
  courseNo?: string;
  /** The introduction in HTML. */
  value?: string;
  changeValue(html: string): void;
}

/** The introduction of a course, which is written on a screen of its own. */
export function CourseIntroField({ courseNo = '', value = '', changeValue }: CourseIntroFieldProps) {
  const navigation = useNavigation<Navigation>();
  const { key: opener } = useRoute();
  // The same route key goes to the editor as `opener`, so an answer can be matched to the form
  // that asked for it. Two forms on the stack have different keys, even for the same course.
  useAnswer('about', opener, changeValue);
  return (
    <FieldFrame
      label="课程简介"
      right={<FilePen size={18} color={value ? colors.primary : colors.c9} style={styles.icon} />}
      onPress={() =>
        navigation.push('RichEditor', {
          normal: true,
          opener,
          about: courseNo,
          initValue: value,
          placeholder: '请输入课程简介',
        })
      }
    >
      {Boolean(value) && (
        <View style={styles.intro}>
          <HtmlViewer info={value} padWidth={80} />
        </View>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  icon: { marginLeft: 'auto' },
  intro: {
    height: 300,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
});
