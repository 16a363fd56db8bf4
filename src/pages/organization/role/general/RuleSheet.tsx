import type { ComponentProps } from 'react';
import type { RoleAuthConfig } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { changeRules } from './changeRules';
import type { Checked } from './checkedRules';
import type { RuleProps } from './RuleProps';

type Sheet<Entry extends object> = ComponentProps<typeof EditorSheet<Entry>>;

/** What a card gives the sheet that edits its rule. */
export type RuleSheetProps = Omit<RuleProps, 'locked'> & Pick<Sheet<object>, 'visible' | 'onClose'>;

interface RuleEditorProps<Entry extends object, Field extends keyof RoleAuthConfig>
  extends RuleSheetProps,
    Pick<Sheet<Entry>, 'title' | 'children'> {
  field: Field;
  /** What is kept of the rule. One that is switched off has forgotten its amounts: those in the editor stand for them. */
  read(rule: RoleAuthConfig[Field]): Partial<Entry>;
  check(entry: Partial<Entry>): Checked<RoleAuthConfig[Field]>;
}

/** Edits one general rule of a role. */
export const RuleSheet = <Entry extends object, Field extends keyof RoleAuthConfig>({
  roleId,
  rules,
  field,
  read,
  check,
  ...sheet
}: RuleEditorProps<Entry, Field>) => (
  <EditorSheet<Entry>
    {...sheet}
    about={roleId}
    initValue={read(rules[field])}
    save={(entered, write, onto) => {
      const { errors } = check(entered);
      if (errors) return Toast.show(errors.join('、'));
      write(changeRules(roleId, (now) => ({ [field]: check(onto({ ...entered, ...read(now[field]) })).rule })));
    }}
  />
);
