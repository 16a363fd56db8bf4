/*
 * Renders the company, employee and password boxes of an account that the parent owns. Each edit
 * travels up as a function from the old account to the new one, and enter leads from box to box
 * until the last one submits.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import UserRound from 'lucide-react-native/icons/user-round';
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { InputRow } from './InputRow';

export interface CompanyAccount {
  company: string;
  employee: string;
  password: string;
}

/**
 * The edits below spread into a new object, so this shared constant is not altered by them.
 */
export const noAccount: CompanyAccount = { company: '', employee: '', password: '' };

interface CompanyAccountFieldsProps {
  account: CompanyAccount;
  /** Gets what changes the account: a saved password fills two boxes at once. */
  onChange(change: (before: CompanyAccount) => CompanyAccount): void;
  onSubmit(): void;
}

/**
 * Passing functions matters when two boxes change before the next render: with { ...account,
 * employee } and then { ...account, password }, the second would undo the first. Each function
 * instead starts from the result of the one before.
 */
export function CompanyAccountFields({ account, onChange, onSubmit }: CompanyAccountFieldsProps) {
  const employeeField = useRef<TextInputInstance>(null);
  const passwordField = useRef<TextInputInstance>(null);
  return (
    <>
      <InputRow
        leading={Building2}
        placeholder="请输入公司账号"
        autoComplete="organization"
        value={account.company}
        onChangeText={(company) => onChange((before) => ({ ...before, company }))}
        next={employeeField}
      />
      <InputRow
        ref={employeeField}
        leading={UserRound}
        placeholder="请输入员工账号"
        autoComplete="username"
        value={account.employee}
        onChangeText={(employee) => onChange((before) => ({ ...before, employee }))}
        next={passwordField}
      />
      <InputRow
        ref={passwordField}
        leading={LockKeyhole}
        placeholder="请输入密码"
        autoComplete="current-password"
        secureTextEntry
        value={account.password}
        onChangeText={(password) => onChange((before) => ({ ...before, password }))}
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
