import { useNavigation } from '@react-navigation/native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import type { ImageSource } from '@/api/value/toUri';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { SexMark } from '@/components/record/SexMark';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';

export interface PersonEntry {
  employeeId?: string;
  name?: string;
  gender?: string;
  photo?: ImageSource;
  departmentName?: string;
  jobLevelName?: string;
  /** What the employee has to do with the customer. */
  tag?: string;
  time?: string;
}

interface PersonInfoSectionProps {
  title: string;
  infos: readonly PersonEntry[];
  /** Missing where nothing can be edited. */
  handleEdit?(): void;
}

/** Employees who have to do with the customer. */
export function PersonInfoSection({ title, infos, handleEdit }: PersonInfoSectionProps) {
  if (!infos.length) return null;
  return (
    <DetailCard
      title={title}
      right={handleEdit && <CardButton icon={SquarePen} label={`编辑${title}`} onPress={handleEdit} />}
    >
      {infos.map((info) => info.employeeId && <Person key={`${info.tag} ${info.employeeId}`} info={info} />)}
    </DetailCard>
  );
}

function Person({ info }: { info: PersonEntry }) {
  const { employeeId = '', name = '', photo, departmentName, jobLevelName, time } = info;
  const navigation = useNavigation<Navigation>();
  return (
    <View style={styles.person}>
      <Avatar size={40} photo={photo} />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Txt numberOfLines={1} style={styles.shrink}>
            {name || '—'}
          </Txt>
          <SexMark sex={info.gender} />
          <Txt size={10} color="c9" style={styles.tag}>
            {info.tag || '—'}
          </Txt>
        </View>
        <Txt size={10} color="c9" numberOfLines={1}>
          {[departmentName || '—', jobLevelName, time].filter(Boolean).join(' | ')}
        </Txt>
      </View>
      {!pushToAndroid && (
        <>
          <Touch
            hitSlop={6}
            accessibilityLabel={`与${name}聊天`}
            onPress={() => navigation.push('Chat', { userID: employeeId, name, photo: photo?.uri })}
          >
            <MessageCircle size={20} color={colors.primary} />
          </Touch>
          <Phone size={18} color={colors.primary} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  texts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  tag: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg, overflow: 'hidden' },
});
