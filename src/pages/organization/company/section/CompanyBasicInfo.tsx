/*
 * Lists a company's basic facts and lets the platform's staff switch the company on or off from
 * the status row. CompanyBasicInfo turns the city codes into names and places CompanyStatus among
 * the plain values. CompanyStatus does the writing but keeps no status of its own, so the row
 * changes only when a company with a new validStatus is passed in.
 */
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { StyleSheet } from 'react-native';
import type { Names } from '@/api/record/names';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { partsOf } from '@/api/value/partsOf';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

interface CompanyBasicInfoProps {
  company: CompanyDetail;
  isPlatform: boolean;
  names: Names;
}

export function CompanyBasicInfo({ company, isPlatform, names }: CompanyBasicInfoProps) {
  const { name, companyAlias, companyId, cityCode, companyPromotionAlias, sourceKvName, logo } = company;
  // A code without a name adds nothing to the list, so no empty part is left between the slashes:
  // of three codes with the middle one unknown, the first and third names are joined by a single
  // slash.
  const place = partsOf(cityCode).flatMap((code) => names[code]?.name || []);
  return (
    <DetailCard title="基础信息">
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'name', label: '公司名称', value: name, numberOfLines: 2 },
          { key: 'alias', label: '公司别名', value: companyAlias },
          { key: 'number', label: '公司编号', value: companyId },
          { key: 'place', label: '所在地址', value: place.join('/') },
          { key: 'short', label: '推广简称', value: companyPromotionAlias, width: '50%' },
          {
            key: 'status',
            label: '公司状态',
            width: '50%',
            renderValue: <CompanyStatus company={company} isPlatform={isPlatform} />,
          },
          { key: 'source', label: '公司来源', value: sourceKvName, width: '50%' },
          { key: 'logo', label: '公司LOGO', inLine: false, renderValue: <CompanyLogo logo={logo} size={80} /> },
        ]}
      />
    </DetailCard>
  );
}

/** Whether its people may use the system; the platform's staff decide it. */
function CompanyStatus({ company, isPlatform }: { company: CompanyDetail; isPlatform: boolean }) {
  const { id, companyId, name, validStatus } = company;
  const { write, writing } = useWrite();
  // 1 means disabled, and Number lets the text "1" count as well. Other values, a missing one
  // included, read as enabled. For "1" the row shows 未启用, the question offers 启用 and the request
  // sends 0.
  const isDisabled = Number(validStatus) === 1;
  const word = isDisabled ? '启用' : '禁用';
  const turn = () =>
    write({
      ask: { message: `确认${word}【${name}】?`, okText: word },
      fetchName: 'companyUpdate',
      params: { id, companyId, validStatus: isDisabled ? 0 : 1 },
    });
  // For others than the platform's staff this is plain text that can't be pressed. During a write
  // it is disabled too, because a second press would send the same target status again.
  return (
    <Touch
      accessibilityRole={isPlatform ? 'button' : 'text'}
      disabled={!isPlatform || writing}
      hitSlop={10}
      style={styles.status}
      onPress={turn}
    >
      <Txt color={isDisabled ? 'red' : 'c3'}>{isDisabled ? '未启用' : '启用'}</Txt>
      {isPlatform && <ArrowLeftRight size={14} color={colors.primary} />}
    </Touch>
  );
}

const styles = StyleSheet.create({ status: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
