/*
 * Keeps the chosen pane and filter, and shows either the chats or the notices under a shared
 * header. The header reports choices back here; the filter then selects the group that
 * `NoticeList` shows. Marking everything as read covers both panes, whichever is open. A small
 * component beside the main one picks a colleague and opens a chat.
 */
import { useNavigation } from '@react-navigation/native';
import MarkRead from 'lucide-react-native/icons/check-check';
import NewChat from 'lucide-react-native/icons/message-circle-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Toast } from '@/api/toast';
import { Empty } from '@/components/list/Empty';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { im } from '@/platform/im';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { ConversationList } from '../chat/ConversationList';
import { useSilenced } from '../chat/useSilenced';
import { InformationHeader, type Pane } from './InformationHeader';
import { NoticeList } from './NoticeList';

/** The tab for chats and for notices of the system. */
export function Information() {
  const [pane, setPane] = useState<Pane>('msg');
  const [filter, setFilter] = useState('all');
  const isSolo = useAppInfo((info) => info.isSolo);
  const { write, writing } = useWrite();
  // With the chats in view no message needs a banner. On the notices pane the id is the one that
  // `useSilenced` also leaves behind, so banners may appear again.
  useSilenced(pane === 'msg' ? 'all' : '');

  // Each pane has its own filter keys, so the old choice can't be carried over. React applies both
  // changes in one render, and the new pane never sees the old filter.
  const choosePane = (next: Pane) => {
    setFilter('all');
    setPane(next);
  };
  // Two services are involved, one after the other: the chats are marked only once the server has
  // accepted the notices.
  const markAllRead = () =>
    write({
      fetchName: 'batchReadOrDelete',
      params: { validStatus: 0 },
      // If this second step fails, the notices are read already, which is why that message speaks
      // of the chats alone.
      success() {
        im.markAllRead()
          .then(() => Toast.show('已全部设为已读！'))
          .catch(() => Toast.show('聊天消息未能设为已读，请稍后再试'));
      },
    });

  // The filter is the key of `NoticeList`, so a new choice mounts a fresh list instead of reusing
  // the state of the previous group.
  return (
    <Page backgroundColor={colors.bg}>
      <InformationHeader
        pane={pane}
        filter={filter}
        choosePane={choosePane}
        chooseFilter={setFilter}
        right={
          <>
            {!pushToAndroid && !isSolo && <ChatStarter />}
            <HeaderAction
              hiddenLabel
              label="全部已读"
              icon={MarkRead}
              color="c6"
              busy={writing}
              onPress={markAllRead}
            />
          </>
        }
      />
      <View style={[styles.pane, pane === 'msg' && styles.chats]}>
        {pane === 'msg' ? <Chats /> : <NoticeList key={filter} group={filter} />}
      </View>
    </Page>
  );
}

/**
 * Where `pushToAndroid` is set there are no chats to show, and the header leaves out the button to
 * start one too.
 */
const Chats = () => (pushToAndroid ? <Empty tips="暂无会话消息~" /> : <ConversationList />);

/** Picks a colleague, and opens the chat with them. */
function ChatStarter() {
  const navigation = useNavigation<Navigation>();
  const [picking, setPicking] = useState(false);
  // The photo of a record is either an address or an object that holds one. A record without an id
  // just closes the picker, since a chat can't be opened without it.
  const chatWith = ({ employeeId, name = '', photo }: EmployeeRecord) => {
    setPicking(false);
    const uri = typeof photo === 'string' ? photo : photo?.uri;
    if (employeeId) navigation.push('Chat', { userID: employeeId, name, photo: uri });
  };
  return (
    <>
      <HeaderAction hiddenLabel label="发起聊天" icon={NewChat} color="c6" onPress={() => setPicking(true)} />
      <EmployeePickerModal
        visible={picking}
        title="选择对话人"
        onClose={() => setPicking(false)}
        onConfirm={chatWith}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  chats: { paddingTop: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.cf },
});
