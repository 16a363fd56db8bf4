import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { Txt } from '@/components/ui/Txt';
import { RelatedCustomer } from '../RelatedCustomer';

interface RemindRelatedCustomerProps {
  relatedNo?: string;
  onChange(relatedNo: string): void;
}

export function RemindRelatedCustomer({ relatedNo, onChange }: RemindRelatedCustomerProps) {
  const [picking, setPicking] = useState(false);
  return (
    <>
      <FieldFrame
        required
        label="关联客户"
        onPress={() => setPicking(true)}
        right={
          <Txt color="primary" style={styles.action}>
            {relatedNo ? '更换' : '选择'}
          </Txt>
        }
      >
        {relatedNo && (
          <View style={styles.customer}>
            <RelatedCustomer relatedNo={relatedNo} />
          </View>
        )}
      </FieldFrame>
      <CustomerPickerModal
        visible={picking}
        title="选择客户"
        onClose={() => setPicking(false)}
        onConfirm={([customer]) => customer && onChange(customer.myCustomerNo)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  action: { marginLeft: 'auto' },
  customer: { paddingHorizontal: 10, paddingBottom: 10 },
});
