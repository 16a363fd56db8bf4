import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PillButton } from '@/components/ui/PillButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { FourProhibitions } from './FourProhibitions';

const today = () => dayjs().format('YYYY-MM-DD');

/** Whether the agent has accepted today how visitors are treated. */
export const useAcceptedToday = () => useAppInfo(({ __FIP__ }) => __FIP__ === today());

interface FourProhibitionsDialogProps {
  /** The word of a lead's kind; only visitors are protected this way. */
  type: string;
  /** The agent refuses. */
  goBack(): void;
  /** What nobody sees before. */
  children: ReactNode;
}

/** Shows a visitor only to agents who have accepted today how visitors are treated, and asks the others. */
export function FourProhibitionsDialog({ type, goBack, children }: FourProhibitionsDialogProps) {
  const acceptedToday = useAcceptedToday();
  // Who has the page open at midnight goes on.
  const [accepted, setAccepted] = useState(type !== 'resource' || acceptedToday);
  const accept = () => {
    setAccepted(true);
    store.dispatch(updateInfo({ __FIP__: today() }));
  };
  return (
    <>
      {accepted && children}
      <FourProhibitions visible={!accepted} close={goBack}>
        <PillButton label="确定" onPress={accept} />
        <Touch onPress={goBack} hitSlop={8}>
          <Txt color="c9" style={styles.refuse}>
            拒绝
          </Txt>
        </Touch>
      </FourProhibitions>
    </>
  );
}

const styles = StyleSheet.create({ refuse: { textAlign: 'center', lineHeight: 18 } });
