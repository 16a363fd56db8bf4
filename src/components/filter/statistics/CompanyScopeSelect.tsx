/*
 * Shows the current company on a button that opens a picker, and reports the picked company by id
 * and display name. The parent keeps both and passes the name back in.
 */
import { useState } from 'react';
import { platformCompanyId } from '@/api/appConfig';
import type { CompanyRecord } from '@/api/record/organization/company';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { ScopeButton } from './ScopeButton';

export const wholePlatform = '全平台';

interface CompanyScopeSelectProps {
  companyName: string;
  /** Only the platform's own staff may choose. */
  isPlatform: boolean;
  onChange(companyId: string, companyName: string): void;
}

/** The company whose statistics are shown; the platform's own stands for all of them. */
export function CompanyScopeSelect({ companyName, isPlatform, onChange }: CompanyScopeSelectProps) {
  const [visible, setVisible] = useState(false);
  // Takes the first of the confirmed companies; an empty list changes nothing.
  const choose = ([company]: CompanyRecord[]) => {
    if (!company) return;
    // The id is reported unchanged even for the platform's own company. Only its name is swapped
    // for `wholePlatform`, and a company without a name gets a dash.
    const { companyId, name } = company;
    onChange(companyId, companyId === platformCompanyId ? wholePlatform : name || '—');
  };
  return (
    <>
      <ScopeButton label={companyName} disabled={!isPlatform} onPress={() => setVisible(true)} />
      <CompanyPickerModal visible={visible} title="选择公司" onClose={setVisible} onConfirm={choose} />
    </>
  );
}
