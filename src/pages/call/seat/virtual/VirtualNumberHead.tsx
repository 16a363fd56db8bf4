import Cloud from 'lucide-react-native/icons/cloud';
import IdCard from 'lucide-react-native/icons/id-card';
import PhoneForwarded from 'lucide-react-native/icons/phone-forwarded';
import RadioTower from 'lucide-react-native/icons/radio-tower';
import Smartphone from 'lucide-react-native/icons/smartphone';
import type { ReactNode } from 'react';
import { ownNumberShown } from '@/api/record/app/signIn';
import { type VirtualNumber, virtualOperator } from '@/api/record/call/virtualNumber';
import { colors } from '@/components/ui/theme';
import { NumberHead } from '../part/NumberHead';

interface VirtualNumberHeadProps {
  number: Partial<VirtualNumber>;
  /** Tags, such as whether the number is assigned. */
  children: ReactNode;
}

/** A virtual number with tags for what the called person sees and for the firm that lends it. */
export function VirtualNumberHead({ number, children }: VirtualNumberHeadProps) {
  const { displayType, belongType } = number;
  const DisplayIcon = Number(displayType) === ownNumberShown ? IdCard : PhoneForwarded;
  const LenderIcon = Number(belongType) === virtualOperator ? Cloud : RadioTower;
  return (
    <NumberHead icon={Smartphone} number={number.phoneNo} place={number.belongAddress} createTime={number.createTime}>
      {Boolean(displayType) && <DisplayIcon size={16} color={colors.warning} />}
      {Boolean(belongType) && <LenderIcon size={16} color={colors.bg1} />}
      {children}
    </NumberHead>
  );
}
