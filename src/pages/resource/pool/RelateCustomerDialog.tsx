/*
 * Opens a sheet for one lead, loads its possible customers and relates the chosen one. A parent
 * opens it through the ref's `related`, whose arguments become the state that keeps the sheet
 * open. Once the relation is made, the sheet closes and the caller's callback gets the customer's
 * number.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { LeadCardProps } from '../lead/LeadCardProps';
import { SuspectCustomerList } from '../lead/suspect/SuspectCustomerList';
import { useRelate } from '../lead/suspect/useRelate';
import { useSuspects } from '../lead/suspect/useSuspects';

/**
 * Takes its signature from the card's prop, so the two can't drift apart.
 */
export interface RelateHandle {
  related: NonNullable<LeadCardProps['related']>;
}

/** Lets the agent choose, among the customers who may be a visitor, the one who it is. */
export function RelateCustomerDialog({ ref }: { ref?: Ref<RelateHandle> }) {
  // Holds the whole argument list of `related`; undefined means that the sheet is closed.
  const [lead, setLead] = useState<Parameters<RelateHandle['related']>>();
  const [resourceNo, onDone] = lead ?? [];
  const [chosen, setChosen] = useState<string>();
  const suspects = useSuspects(resourceNo);
  // Closes only this lead's sheet: after a late answer the next one may be open.
  const close = () => setLead((shown) => (shown === lead ? undefined : shown));
  const { relate, relating } = useRelate((myCustomerNo) => {
    close();
    onDone?.(myCustomerNo);
  });
  useImperativeHandle(ref, () => ({
    related(...next) {
      // The component stays mounted between leads, so a choice left from the last one would
      // otherwise count for this one.
      setChosen(undefined);
      setLead(next);
    },
  }));

  return (
    <Popup visible={Boolean(lead)} title={`关联客户(${suspects.data?.length ?? '—'})`} onClose={close}>
      <View style={styles.list}>
        <SuspectCustomerList
          suspects={suspects}
          selected={chosen ? [chosen] : []}
          toggle={(myCustomerNo, on) => setChosen(on ? myCustomerNo : undefined)}
          handleClose={close}
        />
      </View>
      <BottomActions
        rightText="关联"
        disabled={!chosen}
        busy={relating}
        onLeft={close}
        onRight={() => resourceNo && chosen && relate(resourceNo, chosen)}
      />
    </Popup>
  );
}

const styles = StyleSheet.create({ list: { height: 400, flexShrink: 1 } });
