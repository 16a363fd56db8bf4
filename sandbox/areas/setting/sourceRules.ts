/*
 * Keeps each company's rules about customers and lets its users read and save them. The company is
 * taken from the user, not from the params, so both operations touch only the user's own rules.
 */
import type { SourceRules } from '@/api/record/setting/sourceRules';
import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';
import { suzhou } from '../organization/companies';
import { departmentId } from '../organization/departments';

/** The rules by company; one that has set nothing has none. */
const rules = records(
  (firm) =>
    new Map<string, SourceRules>([
      [
        suzhou,
        {
          checkPlagiarism: {
            flag: true,
            value1: '',
            object: {
              limit: true,
              value: 1,
              depts: [departmentId(4), departmentId(5)].map((id) => ({
                id,
                name: firm.departments.find((one) => one.departmentId === id)?.name ?? '',
              })),
            },
          },
          publicToPrivate: { flag: true, value1: '30', value2: '60' },
          followUpDay: { flag: false, value1: '7' },
          alertSetting: { flag: true, value1: '20', value2: '5' },
          maxPrivateGuest: { flag: true, value1: '200' },
        },
      ],
    ]),
);

/**
 * Reading turns each rule into a JSON text of its own, so saving must be given the rules as
 * objects, or they would be encoded twice. A company without rules gets an empty object. A rule
 * that is sent replaces the old one whole, while the others stay: saving only followUpDay leaves
 * the remaining four.
 */
export const sourceRuleOperations: Operations = {
  getCustomerConfig: ({ user, firm }) =>
    Object.fromEntries(
      Object.entries(rules(firm).get(user.companyId) ?? {}).map(([key, rule]) => [key, JSON.stringify(rule)]),
    ),
  saveCustomerConfig: ({ params, user, firm }) =>
    void rules(firm).set(user.companyId, { ...rules(firm).get(user.companyId), ...params }),
};
