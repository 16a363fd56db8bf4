/*
 * Puts the privacy text, whose wording depends on `pushToAndroid`, into the shared page for legal
 * texts.
 */
import { pushToAndroid } from '@/api/appConfig';
import type { ScreenProps } from '@/components/ui/screen/route';
import { LegalDocument } from './LegalDocument';
import { privacyText } from './privacyText';

export const Privacy = ({ title, navigation }: ScreenProps<'Privacy'>) => (
  <LegalDocument title={title} goBack={navigation.goBack} blocks={privacyText(pushToAndroid)} />
);
