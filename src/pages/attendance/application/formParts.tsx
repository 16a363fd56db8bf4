/*
 * Supplies the blocks from which the application forms are built: headings, a text field, an
 * upload box and rows to tap. They take no callbacks, so nothing typed or tapped reaches the form
 * around them; a tap just calls `notYet`. Each brings its own padding and outer margin, which lets
 * a form simply stack them.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors, radii, spacings } from '@/components/ui/theme';

/**
 * `UploadBox` and `PeopleRow` take only the title from this and keep the fixed margin of
 * `styles.apart`.
 */
interface PartProps {
  title?: string;
  marginTop?: number;
}

export const FormHeading = ({ title, marginTop = 10 }: PartProps) => (
  <View style={[styles.block, { marginTop }]}>
    <Txt bold>{title}</Txt>
  </View>
);

/**
 * The field gets neither a value nor a change handler, so the form doesn't know what is typed.
 */
export const ReasonInput = ({
  title = '标题',
  placeholder = '请输入',
  marginTop = 10,
}: PartProps & { placeholder?: string }) => (
  <View style={[styles.block, { marginTop }]}>
    <Txt bold>{title}</Txt>
    <TxtInput multiline placeholder={placeholder} placeholderTextColor={colors.caf} style={styles.input} />
  </View>
);

export const UploadBox = ({ title = '上传图片' }: PartProps) => (
  <View style={[styles.block, styles.apart]}>
    <Txt bold>{title}</Txt>
    <Touch accessibilityLabel={title} style={styles.upload} onPress={notYet}>
      <Plus size={24} color={colors.caf} />
    </Touch>
  </View>
);

/**
 * The title takes all the free width and so pushes the icon to the right edge.
 */
export const PeopleRow = ({ title = '审批人' }: PartProps) => (
  <Touch style={[styles.block, styles.apart, styles.row]} onPress={notYet}>
    <Txt bold style={styles.fill}>
      {title}
    </Txt>
    <CirclePlus size={20} color={colors.primary} />
  </Touch>
);

/**
 * Has no top margin: rows in sequence join into one list, divided by their bottom borders. The
 * star is nested in the label's text to stay right before it.
 */
export const RequiredRow = ({ label, value }: { label: string; value: string }) => (
  <Touch style={[styles.block, styles.row, styles.line]} onPress={notYet}>
    <Txt color="c6" style={styles.fill}>
      <Txt color="red">*</Txt>
      {label}
    </Txt>
    <Txt>{value}</Txt>
    <ChevronRight size={16} color={colors.c9} />
  </Touch>
);

/**
 * Android centres the text of a tall input unless `textAlignVertical` says otherwise.
 */
const styles = StyleSheet.create({
  block: { gap: 10, padding: spacings.page, backgroundColor: colors.cf },
  apart: { marginTop: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  line: { borderBottomWidth: 1, borderColor: colors.cf6 },
  input: {
    minHeight: 70,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    fontSize: 14,
    color: colors.c3,
    textAlignVertical: 'top',
  },
  upload: {
    width: 78,
    height: 78,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.bg,
  },
});
