/*
 * Shows a form in a popup for a punch made outside. The chosen kind decides through `canLink`
 * which lists of viewings, houses and customers appear, and through `mustLink` which of them are
 * marked as required. All fields write into one `values` object by way of `change`, and `confirm`
 * checks that object together with the kind before it closes the sheet.
 */
import dayjs from 'dayjs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import type { FieldHandle } from '@/components/form/FieldProps';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { CardUpload } from '@/components/form/upload/CardUpload';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { notYet } from '@/components/ui/notYet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { spacings } from '@/components/ui/theme';
import { PunchPointRow } from '../clock/PunchPointRow';
import { canLink, type FieldPunchValues, fieldPunchKinds, fieldPunchRecord, missingLink, mustLink } from './fieldPunch';
import { LinkedCustomers } from './LinkedCustomers';
import { LinkedHouses } from './LinkedHouses';
import { LinkedViewings } from './LinkedViewings';

interface FieldPunchProps {
  /** One of `fieldPunchKinds`, to begin with. */
  kind: string;
  address?: string;
  /**
   * Called when the popup is closed and also by `confirm`, but there only after the checks have
   * passed.
   */
  onClose(): void;
}

/** Clocking in for work outside. The backend takes no such punch yet. */
export const FieldPunchSheet = ({ visible, ...props }: FieldPunchProps & { visible: boolean }) => (
  <Popup visible={visible} title="外出打卡" onClose={props.onClose}>
    <FieldPunch {...props} />
  </Popup>
);

/**
 * A single object shared by all openings of the form, so it must not be changed in place; `change`
 * makes a copy.
 */
const nothing: FieldPunchValues = { viewings: [], houses: [], customers: [], attachment: [], remarks: '' };

function FieldPunch({ address, onClose, ...props }: FieldPunchProps) {
  // The prop is only the starting value; from then on the tabs decide.
  const [kind, setKind] = useKeptState('kind', props.kind);
  // Switching the kind leaves this untouched, so it can hold links that the current kind doesn't
  // show. That is why the kind goes along with the values into `missingLink` and
  // `fieldPunchRecord`.
  const [values, setValues] = useKeptState('values', nothing);
  // Held as state so that the time shown doesn't move on with each render while the user fills in
  // the form.
  const [openedAt] = useKeptState('openedAt', () => dayjs().format('MM-DD HH:mm'));
  // Gives `confirm` access to the upload field's own check, whose returned text counts as a reason
  // to stop.
  const uploader = useRef<FieldHandle>(null);
  // Works from the latest values, not those of the last render, so an attachment and a remark that
  // change at nearly the same moment don't overwrite each other.
  const change = (changed: Partial<FieldPunchValues>) => setValues((before) => ({ ...before, ...changed }));

  const confirm = () => {
    // The upload field is asked only when no link is missing, so the user reads one message at a
    // time. On a message the sheet stays open and keeps what was entered.
    const message = missingLink(kind, values) || uploader.current?.validate();
    if (message) return Toast.show(message);
    // Logs the record in development builds only.
    if (__DEV__) console.log('外出打卡', fieldPunchRecord(kind, values));
    onClose();
    notYet();
  };

  return (
    <>
      <CardTabs hiddenCard tabs={fieldPunchKinds} activeKey={kind} onChange={(chosen) => setKind(chosen)} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <Txt color="c6">当前时间：{openedAt}</Txt>
        <PunchPointRow address={address} />
        {canLink(kind, 'viewings') && (
          <LinkedViewings
            rows={values.viewings}
            required={mustLink(kind, 'viewings')}
            onChange={(viewings) => change({ viewings })}
          />
        )}
        {canLink(kind, 'houses') && (
          <LinkedHouses
            rows={values.houses}
            required={mustLink(kind, 'houses')}
            onChange={(houses) => change({ houses })}
          />
        )}
        {canLink(kind, 'customers') && (
          <LinkedCustomers
            rows={values.customers}
            required={mustLink(kind, 'customers')}
            onChange={(customers) => change({ customers })}
          />
        )}
        <Txt bold>上传附件({values.attachment.length}/10)</Txt>
        <View style={styles.fields}>
          <CardUpload
            ref={uploader}
            mode="list"
            hiddenHeader
            hiddenCard
            label="附件"
            value={values.attachment}
            changeValue={(attachment) => change({ attachment })}
          />
          <CardTextArea
            hiddenCard
            multiline
            label="打卡备注"
            placeholder="请输入备注信息"
            value={values.remarks}
            changeValue={(remarks) => change({ remarks })}
          />
        </View>
      </ScrollView>
      <BottomActions hiddenLeftText rightText="确认打卡" onRight={confirm} />
    </>
  );
}

/**
 * The height limit makes long lists scroll inside the sheet, and shrinking leaves room for the
 * confirm button below on small screens.
 */
const styles = StyleSheet.create({
  scroll: { maxHeight: 500, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: spacings.page, paddingBottom: spacings.page },
  /** Cancels the margins that the fields have of their own. */
  fields: { marginTop: -12, marginHorizontal: -12 },
});
