/*
 * Switches between two ways of proving one's identity on a single screen: the state picks the
 * phone or the face step, and each step receives the setter to hand over to the other.
 */
import { useState } from 'react';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ForgetFaceStep } from './ForgetFaceStep';
import { ForgetPhoneStep } from './ForgetPhoneStep';
import { LoginBackBar } from './parts/LoginBackBar';
import { LoginBackdrop } from './parts/LoginBackdrop';

/** The ways to prove who one is without the password. */
export function Forget({ navigation }: ScreenProps<'Forget'>) {
  const [step, setStep] = useState<'phone' | 'face'>('phone');
  // Only one step is mounted at a time, so switching discards what was typed in the phone step.
  return (
    <Page immersion>
      <LoginBackdrop />
      <LoginBackBar goBack={navigation.goBack} />
      {step === 'phone' ? <ForgetPhoneStep changeType={setStep} /> : <ForgetFaceStep changeType={setStep} />}
    </Page>
  );
}
