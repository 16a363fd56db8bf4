import type { VirtualNumber } from '@/api/record/call/virtualNumber';
import { useAppInfo } from '@/store/useAppInfo';
import { CardActionButtons, type CardButtonKey } from '../part/CardActionButtons';
import { ChoiceCard, type ChoiceCardProps } from '../part/ChoiceCard';
import { CompanyBox } from '../part/CompanyBox';
import { companyNameOf } from '../part/companyLabels';
import { PersonLine } from '../part/PersonLine';
import { StateTag } from '../part/StateTag';
import { VirtualNumberHead } from './VirtualNumberHead';

interface VirtualNumberCardProps extends Pick<ChoiceCardProps, 'selectMode' | 'isActive' | 'onPress'> {
  number: VirtualNumber;
  handleAction(key: CardButtonKey): void;
}

export function VirtualNumberCard({ number, handleAction, ...card }: VirtualNumberCardProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { distributeCompanyId, distributeEmployeeId } = number;
  const user = (label?: string) =>
    distributeEmployeeId && (
      <PersonLine person={number.distributeEmployeeIdInfo} label={label} time={number.distributeEmployeeTime} />
    );
  return (
    <ChoiceCard
      {...card}
      actions={<CardActionButtons btns={buttonsOf(number, isPlatform)} handleAction={handleAction} />}
    >
      <VirtualNumberHead number={number}>
        {isPlatform ? (
          <StateTag isSet={Boolean(distributeCompanyId)} />
        ) : (
          <StateTag isSet={Boolean(distributeEmployeeId)} word="绑定" />
        )}
      </VirtualNumberHead>
      {distributeCompanyId && isPlatform && (
        <CompanyBox name={companyNameOf(number)}>
          {user()}
          {number.operatorCompanyEmployee && (
            <PersonLine
              person={number.operatorCompanyEmployeeInfo}
              label="分配时间："
              time={number.distributeCompanyStartTime}
            />
          )}
        </CompanyBox>
      )}
      {distributeCompanyId && !isPlatform && user('关联时间：')}
    </ChoiceCard>
  );
}

function buttonsOf({ distributeCompanyId, distributeEmployeeId }: VirtualNumber, isPlatform: boolean): CardButtonKey[] {
  if (!distributeCompanyId) return ['delete', 'distribute'];
  if (distributeEmployeeId) return [];
  return [isPlatform ? 'recycle' : 'sendBack'];
}
