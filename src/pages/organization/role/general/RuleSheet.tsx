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
  /** Turns the stored rule into the form's values. A rule that is off has no amounts: the form's stay. */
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
    opened={read(rules[field])}
    save={(entered, write, onto) => {
      const { errors } = check(entered);
      if (errors) return Toast.show(errors.join('、'));
      write(changeRules(roleId, (now) => ({ [field]: check(onto({ ...entered, ...read(now[field]) })).rule })));
    }}
  />
);
