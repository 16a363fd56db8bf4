/*
 * Heads an AI number in both the list and the detail page; the number may be partial, as the page
 * passes an empty object without data.
 */
import Bot from 'lucide-react-native/icons/bot';
import type { AiNumber } from '@/api/record/call/aiNumber';
import { NumberHead } from '../part/NumberHead';
import { StateTag } from '../part/StateTag';

export const AiNumberHead = ({ number, isSet }: { number: Partial<AiNumber>; isSet: boolean }) => (
  <NumberHead icon={Bot} number={number.linePhone} place={number.cityCode} createTime={number.createTime}>
    <StateTag isSet={isSet} />
  </NumberHead>
);
