/*
 * Offers the steps that followFacts allows for a follow-up, in the order it gives them, and
 * carries out the pressed one. Downloading happens in place, while the other steps push a screen.
 */
import { useNavigation } from '@react-navigation/native';
import Download from 'lucide-react-native/icons/download';
import Languages from 'lucide-react-native/icons/languages';
import MessageSquareReply from 'lucide-react-native/icons/message-square-reply';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet } from 'react-native';
import { downloadFile } from '@/components/media/downloadFile';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import type { Navigation } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import { type FollowStep, followFacts } from './followFacts';
import type { FollowRow } from './followRow';

/**
 * The row takes label and icon from here without a check, so each step that followFacts can return
 * needs an entry.
 */
const buttons = {
  translate: { label: '翻译', Icon: Languages },
  download: { label: '下载', Icon: Download },
  reply: { label: '回访', Icon: MessageSquareReply },
  edit: { label: '编辑', Icon: SquarePen },
};

/** The buttons of a follow-up, such as reply and edit. */
export function FollowButtons({ info, isSH }: { info: FollowRow; isSH?: boolean }) {
  const { followUpNo, myCustomerNo, relatedRecordId = '', imgUrl = '' } = info;
  const navigation = useNavigation<Navigation>();
  const { actions } = followFacts(info);
  // No empty row is left behind, whose negative margin would shift the layout.
  if (!actions.length) return null;

  // Reply and edit open the same screen, told apart by `edit` and `type`: edit gives edit: true,
  // reply gives edit: false. A new step without a branch of its own would land there too.
  const act = (action: FollowStep) => {
    if (action === 'download') downloadFile(imgUrl);
    else if (action === 'translate')
      navigation.push('RecordTranslate', { params: { ...(myCustomerNo && { myCustomerNo }), relatedRecordId } });
    else navigation.push('WriteFollow', { isSH, followUpNo, edit: action === 'edit', type: action });
  };
  return (
    <CardActions style={styles.row}>
      {actions.map((action) => {
        const { label, Icon } = buttons[action];
        return <CardAction key={action} icon={Icon} label={label} onPress={() => act(action)} />;
      })}
    </CardActions>
  );
}

/**
 * The negative margin takes spacings.card off the height that the row adds to its parent.
 */
const styles = StyleSheet.create({ row: { marginBottom: -spacings.card } });
