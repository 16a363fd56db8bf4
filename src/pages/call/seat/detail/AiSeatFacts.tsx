/*
 * Shows a seat's AI account and lets the user set how many calls it makes at once. The account's
 * name and password lines are for the platform, while the call count and its edit link are there
 * for both. Editing goes through a sheet that holds the draft: a tap on a choice changes the draft
 * alone, and saving sends it with the ids of the AI seat and the firm.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AiSeat } from '@/api/record/call/seat';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { EditLink } from '@/components/ui/button/EditLink';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface AiSeatFactsProps {
  /**
   * What is shown comes straight from this prop, so a saved count appears once the parent passes a
   * new record.
   */
  aiSeat: AiSeat;
  /** The firm that has the seat. */
  companyId: string;
}

/**
 * Values the sheet is opened with, kept outside the component so that they are the same object on
 * every render. Saving falls back to the same count of 1 if the draft has none.
 */
const fewest = { maxCallCount: 1 };

/** The accounts with which robots call from a seat, and how many calls they make at a time. */
export function AiSeatFacts({ aiSeat, companyId }: AiSeatFactsProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const [editing, setEditing] = useState(false);
  // For the password the text tells just whether there is one: the six asterisks are fixed and
  // don't reflect its length.
  return (
    <View style={styles.facts}>
      {isPlatform && (
        <>
          <Txt color="c6">AI账号：{aiSeat.agentName || '—'}</Txt>
          <Txt color="c6">密码：{aiSeat.agentPassword ? '******' : '—'}</Txt>
        </>
      )}
      <View style={styles.line}>
        <Txt color="c6">AI并发数：{aiSeat.maxCallCount || 0}</Txt>
        <EditLink onPress={() => setEditing(true)} />
      </View>
      <EditorSheet
        title="AI并发数"
        about={aiSeat.id}
        opened={fewest}
        visible={editing}
        onClose={setEditing}
        save={({ maxCallCount = 1 }, write) =>
          write({
            fetchName: 'editAICount',
            params: { id: aiSeat.id, maxCallCount, companyId },
          })
        }
      >
        {({ maxCallCount }, change) => (
          <View style={styles.choices}>
            <Txt>AI并发数：</Txt>
            {[1, 2, 3].map((count) => {
              // Compares with the sheet's draft, not with the seat's saved count. After a tap on 2
              // the draft holds 2, so that choice is highlighted and disabled while 1 and 3 can be
              // pressed.
              const isChosen = count === maxCallCount;
              return (
                <Touch
                  key={count}
                  disabled={isChosen}
                  style={[styles.choice, isChosen && styles.chosen]}
                  onPress={() => change({ maxCallCount: count })}
                >
                  <Txt color={isChosen ? 'primary' : 'c6'}>{count}个</Txt>
                </Touch>
              );
            })}
          </View>
        )}
      </EditorSheet>
    </View>
  );
}

/**
 * The choices share the width left by the label equally, and a radius of half their height of 36
 * gives them round ends.
 */
const styles = StyleSheet.create({
  facts: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  choices: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: spacings.page },
  choice: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: 18,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
});
