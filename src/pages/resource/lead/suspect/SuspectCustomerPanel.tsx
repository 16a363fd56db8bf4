import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LeadDetail } from '@/api/record/resource/lead';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { TallSheet } from '@/components/ui/dialog/TallSheet';
import { Txt } from '@/components/ui/Txt';
import { SuspectCallDialogs, type SuspectCallHandle } from './SuspectCallDialogs';
import { SuspectCustomerActions } from './SuspectCustomerActions';
import { SuspectCustomerList } from './SuspectCustomerList';
import { useRelate } from './useRelate';
import { useSuspects } from './useSuspects';

interface SuspectCustomerPanelProps {
  visible: boolean;
  /** The visitor. */
  info: Pick<LeadDetail, 'resourceNo' | 'houseName'>;
  /** Found by what the visitor looked at (1), or by the visitor's address (2). */
  suspectType: 1 | 2;
  /** The visitor is linked with a customer already. */
  isRelated: boolean;
  /** Called with the customer who the visitor is. */
  handleRelated(myCustomerNo: string): void;
  onClose(): void;
}

/** Customers who may be the visitor: to call them, or to tell which one it is. What is chosen stays when it closes. */
export function SuspectCustomerPanel({ visible, onClose, ...panel }: SuspectCustomerPanelProps) {
  const [selected, setSelected] = useState<string[]>([]);
  const calls = useRef<SuspectCallHandle>(null);
  return (
    <>
      <TallSheet visible={visible} onClose={onClose}>
        <Suspects
          {...panel}
          selected={selected}
          setSelected={setSelected}
          onClose={onClose}
          callGroup={(numbers) => calls.current?.open(numbers)}
        />
      </TallSheet>
      <SuspectCallDialogs ref={calls} info={panel.info} onCall={onClose} />
    </>
  );
}

interface SuspectsProps extends Omit<SuspectCustomerPanelProps, 'visible'> {
  selected: string[];
  setSelected(selected: string[]): void;
  callGroup(numbers: string[]): void;
}

/** A component of its own, so that they are searched for each time the sheet opens. */
function Suspects({ info, suspectType, isRelated, selected, setSelected, ...props }: SuspectsProps) {
  const suspects = useSuspects(info.resourceNo, suspectType);
  const { relate, relating } = useRelate((myCustomerNo) => {
    props.onClose();
    props.handleRelated(myCustomerNo);
  });
  const found = suspects.data?.map(({ myCustomerNo }) => myCustomerNo) ?? [];
  // Customers who were chosen in the other search and aren't on screen don't count.
  const chosen = found.filter((number) => selected.includes(number));
  return (
    <>
      <CloseMark onPress={props.onClose} />
      <Txt size={16} bold style={styles.title} accessibilityRole="header">
        疑似客户（{found.length}）
      </Txt>
      <View style={styles.list}>
        <SuspectCustomerList
          suspects={suspects}
          selected={chosen}
          toggle={(number, on) => setSelected(on ? [...chosen, number] : chosen.filter((one) => one !== number))}
        />
      </View>
      <SuspectCustomerActions
        total={found}
        selected={chosen}
        setSelected={setSelected}
        isRelated={isRelated}
        busy={relating}
        relate={(myCustomerNo) => relate(info.resourceNo ?? '', myCustomerNo)}
        callGroup={props.callGroup}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 16, textAlign: 'center' },
  list: { flex: 1 },
});
