/*
 * Lists the agencies of a project in a detail card and connects their actions: adding, editing,
 * deleting, sorting and making customers of them. The list comes from one query and is read again
 * on the `ecompany` event. One editor sheet and one transfer dialog serve all rows; the row
 * concerned is handed over when either opens. Customer numbers won here are kept beside the list,
 * and add to what the records say.
 */
import { useNavigation } from '@react-navigation/native';
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EcSourceRecord, ecOrder } from '@/api/record/newHouse/ecSource';
import { EmptyLine } from '@/components/list/EmptyLine';
import { CardButton, DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { TransferDialog, type TransferHandle } from '@/components/record/transfer/TransferDialog';
import { useRecord } from '@/components/record/useRecord';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { EcSourceCard } from './EcSourceCard';
import { EcSourceEditor } from './EcSourceEditor';

/** The agencies through which a project is sold, with the people to call. */
export function EcSourceSection({ newHouseNo }: { newHouseNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { data, loading, refresh } = useRecord({
    fetchName: 'eCompanyList',
    params: { newHouseNo, changeMcFlag: true, orders: ecOrder },
    translateKeys: ['coordinatorPosition'],
  });
  // Neither deleting here nor saving in the editor calls `refresh` itself; this event is what has
  // the list read again.
  useRefreshListener('ecompany', refresh);
  // Empty also while nothing is loaded, so the cards and the sorting button need no check. The
  // line for an empty list tests `data` as well, or it would show before the first answer.
  const sources = data?.records ?? [];
  // Opened without a record it adds an agency, opened with one it edits that; `editor.about`
  // carries the record to the sheet.
  const editor = useSheet<EcSourceRecord>();
  /** Numbers of the customers that the user has just made of agencies, by agency. */
  const [customers, setCustomers] = useState<Record<string, string>>({});
  const transferDialog = useRef<TransferHandle>(null);
  const { write } = useWrite();

  // The user is asked first, as a deletion starts from a single press on the card.
  const remove = (ecSourceNo: string) =>
    write({
      ask: { title: '删除电商', message: '确认删除该电商信息？', okText: '删除' },
      fetchName: 'deleteECompany',
      params: { ecSourceNo },
    });
  // A number that comes back is added under its agency and leaves the entries of others in place.
  // The card then offers the customer's page at once, without a new read of the list.
  const transfer = (ecSourceNo: string) =>
    transferDialog.current?.transfer({ relatedNo: ecSourceNo, keyType: '10-0' }, (result) => {
      // Only such a text is a customer's number; others say why there is none.
      if (/^KY\d/.test(result)) setCustomers((known) => ({ ...known, [ecSourceNo]: result }));
    });

  return (
    <DetailCard
      title="电商来源"
      right={
        <View style={styles.actions}>
          {sources.length > 0 && (
            <CardButton
              icon={ArrowDownUp}
              label="电商排序"
              onPress={() => navigation.push('SortECompany', { id: newHouseNo })}
            />
          )}
          <CardButton icon={Plus} label="新增电商" onPress={() => editor.open()} />
        </View>
      }
    >
      {!data && !loading && <LoadAgain onPress={refresh} />}
      {sources.map((source) => {
        const { ecSourceNo } = source;
        // The stored number goes first, and an empty one falls through to the one just made. Label
        // and press both depend on this value, so the card can't offer a page that it has no
        // number for.
        const myCustomerNo = source.myCustomerNo || customers[ecSourceNo];
        return (
          <EcSourceCard
            key={ecSourceNo}
            source={source}
            isCustomer={Boolean(myCustomerNo)}
            edit={() => editor.open(source)}
            remove={() => remove(ecSourceNo)}
            openCustomer={() =>
              myCustomerNo ? navigation.push('CustomerDetail', { id: myCustomerNo }) : transfer(ecSourceNo)
            }
          />
        );
      })}
      {data && !sources.length && <EmptyLine text="暂无电商信息~" />}
      <EcSourceEditor newHouseNo={newHouseNo} source={editor.about} {...editor.state} />
      <TransferDialog ref={transferDialog} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row', gap: 14 } });
