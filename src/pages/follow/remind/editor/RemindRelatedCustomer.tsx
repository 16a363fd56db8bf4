/*
 * Holds the number of the related customer as a form value. Pressing the field opens the picker,
 * and the chosen customer's number goes out through `report` from `useField`. Once there is a
 * number, the customer is shown below the header.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { notChosen } from '@/components/form/checks';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { useField } from '@/components/form/useField';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { Txt } from '@/components/ui/Txt';
import { RelatedCustomer } from '../RelatedCustomer';

/** The field for the customer whom the reminder is about. */
export function RemindRelatedCustomer({ value, ...props }: FieldProps<string>) {
  // The value is split from the other props so that it is not spread onto the frame, and is put
  // back here because `useField` takes the complete field props.
  const { hint, report } = useField({ ...props, value }, (relatedNo) => notChosen(props, relatedNo));
  const [picking, setPicking] = useState(false);
  // The first customer of the confirmed list is taken; an empty list leaves the value as it is.
  return (
    <>
      <FieldFrame
        {...props}
        hint={hint}
        onPress={() => setPicking(true)}
        right={
          <Txt color="primary" style={styles.action}>
            {value ? '更换' : '选择'}
          </Txt>
        }
      >
        {value && (
          <View style={styles.customer}>
            <RelatedCustomer relatedNo={value} />
          </View>
        )}
      </FieldFrame>
      <CustomerPickerModal
        visible={picking}
        title="选择客户"
        onClose={() => setPicking(false)}
        onConfirm={([customer]) => customer && report(customer.myCustomerNo)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  action: { marginLeft: 'auto' },
  customer: { paddingHorizontal: 10, paddingBottom: 10 },
});
