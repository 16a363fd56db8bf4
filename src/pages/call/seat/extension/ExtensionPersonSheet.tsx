/*
 * Lists in a popup the seats that an extension's calls reach, with the person at each. A seat may
 * have nobody, so a row is first judged by distributeEmployeeId, and that settles its name,
 * workplace and status together. Without rows, a line says so.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import type { BoundPerson } from '@/api/record/call/extension';
import { EmptyLine } from '@/components/list/EmptyLine';
import { Popup } from '@/components/ui/dialog/Popup';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { SeatUser } from '../part/SeatUser';

interface ExtensionPersonSheetProps {
  persons: readonly BoundPerson[];
  visible: boolean;
  /**
   * Takes false alone, so a boolean state setter can be passed as it is.
   */
  onClose(visible: false): void;
}

/** Whom the calls to a project's extension reach. */
export const ExtensionPersonSheet = ({ persons, visible, onClose }: ExtensionPersonSheetProps) => (
  <Popup title="关联人" visible={visible} backToClose onClose={onClose}>
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      {!persons.length && <EmptyLine text="暂无关联人~" />}
      {persons.map((person, i) => {
        // Keeps two cases apart: a bound person without a name reads 未知, while an unbound seat
        // reads 未绑定人员, with — as its workplace and its status hidden.
        const isBound = Boolean(person.distributeEmployeeId);
        return (
          <View key={person.seatNo ?? i} style={styles.row}>
            <SeatUser
              person={person}
              name={isBound ? person.name || '未知' : '未绑定人员'}
              workplace={isBound ? undefined : '—'}
              hiddenStatus={!isBound}
            >
              <Headset size={14} color={colors.c9} />
              <Txt size={12} color="c6">
                {person.seatNo || '—'}
              </Txt>
            </SeatUser>
          </View>
        );
      })}
    </ScrollView>
  </Popup>
);

/**
 * The list grows with its rows up to a height of 350 and scrolls beyond that.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 350 },
  content: { gap: spacings.card, paddingHorizontal: spacings.page, paddingBottom: 24 },
  row: { padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: 8 },
});
