import type { Ref } from 'react';
import type { CompanyDetail, SettlementStep } from '@/api/record/organization/companyDetail';

export interface StepHandle {
  /** What is to be saved. Nothing as long as something is wrong with it; the user is told what. */
  goNext(): SettlementStep | undefined;
}

/** What each step of a settlement takes; it starts from what was typed there before, else from the company. */
export interface StepProps<Values> {
  ref: Ref<StepHandle>;
  /** Missing until the first step has been saved. */
  company?: CompanyDetail;
  unsaved?: Values;
  keep(values: Values): void;
}
