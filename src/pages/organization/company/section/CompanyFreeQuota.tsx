/*
 * Shows how many accounts are free and until which day, and lets the platform's staff edit both in
 * a sheet. The two values are part of the JSON in authorizedOpening. quotaOf turns them into form
 * values twice: for opening the sheet, and in save for the record read just before the write, onto
 * which the entries are laid. The rule in lacksEnd is checked before that read and again after it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BusinessOpening, CompanyDetail } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { dayOf } from '@/api/value/format';
import { typedAmount } from '@/api/value/knownAmount';
import { readJson } from '@/api/value/readJson';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { keysFirst } from '@/store/readFirst';

interface FreeQuota {
  accountQuantity: string;
  /** The last free day: "YYYY-MM-DD". */
  accountFreeEndTime: string;
}

/**
 * Built on each call, so the last selectable year follows the clock: in 2030 it is 2040.
 */
const forms = (): FormFieldSchema<FreeQuota>[] => [
  {
    type: 'cardTextInput',
    key: 'accountQuantity',
    label: '员工账号数量',
    isInt: true,
    keyboardType: 'number-pad',
  },
  { type: 'cardSingleDate', key: 'accountFreeEndTime', label: '免费截止日期', maxYear: dayjs().year() + 10 },
];

/** A stored 0 means that nothing was entered. */
const quotaOf = ({ accountQuantity, accountFreeEndTime }: BusinessOpening): FreeQuota => ({
  accountQuantity: typedAmount(accountQuantity),
  accountFreeEndTime: dayOf(accountFreeEndTime) ?? '',
});

/**
 * A number of accounts needs a last day. A day without a number passes, and so do two empty
 * fields.
 */
const lacksEnd = ({ accountQuantity, accountFreeEndTime }: Partial<FreeQuota>) =>
  Boolean(accountQuantity) && !accountFreeEndTime;

/** How many accounts cost the company nothing, and until when. */
export function CompanyFreeQuota({ company, isPlatform }: { company: CompanyDetail; isPlatform: boolean }) {
  const { id, companyId, authorizedOpening } = company;
  const [editing, setEditing] = useState(false);
  // The row shows the stored number and not the form's, so a stored 0 appears as 0, while a
  // missing number becomes empty text and reads 未设置.
  const stored = readJson<BusinessOpening>(authorizedOpening);
  const quota = quotaOf(stored);
  return (
    <DetailCard title="免费名额" right={isPlatform && <EditLink onPress={() => setEditing(true)} />}>
      <View style={styles.list}>
        <Row label="人员账号数量" value={String(stored.accountQuantity ?? '')} />
        <Row label="免费截止日期" value={quota.accountFreeEndTime} />
      </View>
      <FormSheet<FreeQuota>
        visible={editing}
        title="免费名额设置"
        about={companyId}
        forms={forms()}
        opened={quota}
        onClose={setEditing}
        save={(entered, write, onto) => {
          // Returns before write is called, so an incomplete entry sends nothing.
          if (lacksEnd(entered)) return Toast.show('请填写截止日期');
          write({
            fetchName: 'companyUpdate',
            params: { id, companyId },
            readFirst: keysFirst('companyDetail', { companyId }, 'authorizedOpening', (now) => {
              // The stored values may have changed since the sheet was opened, so the merge can
              // end up with a number but no day. In that case both values are taken as entered, a
              // pair that has already passed the check above.
              const edited = onto(quotaOf(now));
              const { accountQuantity, accountFreeEndTime: day } = lacksEnd(edited) ? entered : edited;
              // The form works with a day alone and the record with a time too: "2030-01-31" is
              // sent as "2030-01-31 00:00:00". A cleared day stays empty text and gets no time.
              return { accountQuantity, accountFreeEndTime: day ? `${day} 00:00:00` : '' };
            }),
          });
        }}
      />
    </DetailCard>
  );
}

const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Txt color="c6">{label}</Txt>
    <Txt color={value ? 'c3' : 'c9'}>{value || '未设置'}</Txt>
  </View>
);

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
});
