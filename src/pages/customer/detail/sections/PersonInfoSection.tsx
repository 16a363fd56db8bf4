/*
 * Draws a titled card with one row for each employee that has an id, and an edit button if the
 * caller passes handleEdit. PersonInfoSection filters and keys the entries, and Person turns one
 * entry into a PersonBox with buttons for chat and phone. The section holds no state: the entries
 * come from the caller, and a touch on chat pushes the Chat screen with the employee's id, name
 * and picture.
 */
import { useNavigation } from '@react-navigation/native';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { pushToAndroid } from '@/api/appConfig';
import type { ImageSource } from '@/api/value/toUri';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';

export interface PersonEntry {
  /**
   * Entries without an id get no row, as the id is part of the row's key and tells the chat whom
   * to open.
   */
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
  // An empty list drops the whole card, edit button included. Below, tag and id together make the
  // key, such as '归属人1 EP1' and '归属人2 EP1', so one employee may fill two places.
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
  // The parent has already checked the id, so its default only satisfies the type. A missing
  // department turns into a dash, while job level and time go on as undefined.
  const { employeeId = '', name = '', photo, departmentName, jobLevelName, time } = info;
  const navigation = useNavigation<Navigation>();
  return (
    <PersonBox info={info} tag={info.tag || '—'} facts={[departmentName || '—', jobLevelName, time]}>
      {!pushToAndroid && (
        <>
          <Touch
            hitSlop={6}
            accessibilityLabel={`与${name}聊天`}
            onPress={() => navigation.push('Chat', { userID: employeeId, name, photo: photo?.uri })}
          >
            <MessageCircle size={20} color={colors.primary} />
          </Touch>
          <Touch hitSlop={6} accessibilityLabel={`给${name}打电话`} onPress={notYet}>
            <Phone size={18} color={colors.primary} />
          </Touch>
        </>
      )}
    </PersonBox>
  );
}
