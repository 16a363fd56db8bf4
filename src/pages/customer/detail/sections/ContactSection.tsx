/*
 * Shows a customer's contacts, which are fetched when the user asks for them or at once if
 * `autoGet` is set. `wanted` guards the request: as long as it is false, `useRecord` gets no
 * `fetchName`. One call sheet at the end of the card serves all contact cards, which reach it
 * through a ref, and it also places the call that the screen may have been opened for.
 */
import { useNavigation } from '@react-navigation/native';
import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type CallTarget, callSources } from '@/api/record/customer/contact';
import { type CallMethodHandle, CallMethodSheet } from '@/components/call/CallMethodSheet';
import { ContactCard } from '@/components/call/contact/ContactCard';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Button } from '@/components/ui/button/Button';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ExclusiveCustomerButton } from './ExclusiveCustomerButton';

interface ContactSectionProps {
  /**
   * Identifies the customer for the request and for the page on which a contact is added.
   */
  myCustomerNo: string;
  editable: boolean;
  /**
   * Passed on unchanged to each contact card.
   */
  cantSeeFullPhone?: boolean;
  /** Loads the contacts at once, without waiting for the user's tap. */
  autoGet: boolean;
  /** Called as soon as the section opens; `onAutoCall` then clears it, so that it isn't called again. */
  autoCall?: CallTarget;
  /**
   * Runs right after the call was handed to the sheet. The owner of `autoCall` must clear it here,
   * or the call is placed again the next time this section mounts.
   */
  onAutoCall(): void;
  /** Switches to the tab with the customer's basic data. */
  openBasics(): void;
}

/**
 * Stands outside the component so that each render passes the same array.
 */
const translateKeys = ['bloodType', 'constellation', 'isMarriage', 'occupation', 'certificates'];

/** The people behind the customer and their numbers. */
export function ContactSection({ myCustomerNo, editable, autoGet, ...props }: ContactSectionProps) {
  const navigation = useNavigation<Navigation>();
  // Solo users get the guide button imposed, and its callback then opens the basic data.
  const isSolo = useAppInfo((info) => info.isSolo);
  const callSheet = useRef<CallMethodHandle>(null);
  // `autoGet` counts on the first render alone; afterwards `load` is what turns this on, and
  // nothing turns it off again.
  const [wanted, setWanted] = useState(autoGet);
  const { data, loading, refresh } = useRecord({
    fetchName: wanted ? 'customerContactList' : undefined,
    params: { myCustomerNo },
    translateKeys,
  });
  // The first call merely sets `wanted`, and the `fetchName` that results starts the request;
  // later calls refresh it. Calling `refresh` straight away would come before there is anything to
  // fetch. As the listener below uses it too, a 'contact' refresh also loads contacts that the
  // user hasn't asked for yet.
  const load = () => (wanted ? refresh() : setWanted(true));
  useRefreshListener('contact', load);

  // As an effect event it reads the current props without being a dependency of the effect. A call
  // is placed only if `autoGet` is set as well.
  const placeCall = useEffectEvent(() => {
    if (!autoGet || !props.autoCall) return;
    callSheet.current?.call(props.autoCall);
    props.onAutoCall();
  });
  // Runs after mounting, when React has already attached the sheet's ref. An `autoCall` that
  // arrives later isn't placed, because the effect has no dependencies.
  useEffect(() => placeCall(), []);

  // The button stays when the list comes back empty, not just before loading, so the user can try
  // again; a tap then goes through `refresh`.
  return (
    <DetailCard
      title="联系人信息"
      beside={
        <LearnGuideButton
          type="contactInfo"
          size={14}
          height={26}
          paddingL={0}
          dontReplace
          impose={isSolo}
          callback={isSolo ? props.openBasics : undefined}
        />
      }
      right={
        editable && (
          <CardButton
            icon={Plus}
            label="新增联系人"
            onPress={() => navigation.push('CustomerContactInfo', { myCustomerNo })}
          />
        )
      }
    >
      <View style={styles.line} />
      {!data?.length && (
        <Button square label="查看联系人" kind="light" size="small" busy={loading} style={styles.load} onPress={load} />
      )}
      <ExclusiveCustomerButton />
      {data?.map((contact) => (
        <ContactCard
          key={contact.contactsId}
          info={contact}
          editable={editable}
          cantSeeFullPhone={props.cantSeeFullPhone}
          call={(target) => callSheet.current?.call(target)}
        />
      ))}
      <CallMethodSheet ref={callSheet} sourceType={callSources.customer} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.cf6 },
  load: { alignSelf: 'center' },
});
