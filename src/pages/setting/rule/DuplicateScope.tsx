/*
 * Switches the check for duplicates between one's own customers and a company scope. The choice is
 * held in value1, and the departments in object, which DeptScopeEditor edits.
 */
import { ownCustomers, type SourceRule } from '@/api/record/setting/sourceRules';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { DeptScopeEditor } from './DeptScopeEditor';

const scopes = [
  { id: 'company', name: '公司/部门' },
  { id: 'own', name: '个人(个人名下客户不能重复)' },
];

interface DuplicateScopeProps {
  rule: SourceRule;
  change(part: SourceRule): void;
}

/** Chooses among whose customers the same person may be entered only once. */
export function DuplicateScope({ rule, change }: DuplicateScopeProps) {
  // Number lets a value1 stored as text match too. Choosing one's own customers changes value1
  // alone, so the departments in object are kept.
  const isOwn = Number(rule.value1) === ownCustomers;
  return (
    <>
      <CardSelect
        hiddenCard
        hiddenNone
        label="查重范围"
        options={scopes}
        value={isOwn ? 'own' : 'company'}
        changeValue={(id) => change({ value1: id === 'own' ? ownCustomers : '' })}
      />
      {!isOwn && <DeptScopeEditor scope={rule.object} onChange={(object) => change({ object })} />}
    </>
  );
}
