/*
 * Puts the service agreement, a fixed text without any settings, into the shared page for legal
 * texts.
 */
import type { ScreenProps } from '@/components/ui/screen/route';
import { agreementText } from './agreementText';
import { LegalDocument } from './LegalDocument';

export const ServiceAgreement = ({ title, navigation }: ScreenProps<'ServiceAgreement'>) => (
  <LegalDocument title={title} goBack={navigation.goBack} blocks={agreementText} />
);
