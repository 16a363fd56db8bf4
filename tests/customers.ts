import type { Page } from '@playwright/test';
import { type Customer, usualStatus } from '../sandbox/areas/customer/customers';
import { newCustomer } from '../sandbox/areas/customer/newCustomer';
import { employeeId } from '../sandbox/areas/organization/employees';
import type { Employee, Firm } from '../sandbox/firm';
import { tap } from './walk';

/** The employee who signs in unless a walk says otherwise. */
export const managerOf = ({ employees }: Firm) => employees.find((one) => one.employeeId === employeeId(2)) as Employee;

/** A customer of the store manager's, on top of the list as it opens. */
export const addCustomer = (firm: Firm, name: string, about: Partial<Customer> = {}) =>
  newCustomer(firm, managerOf(firm), {
    words: name,
    contactsBase: JSON.stringify({ name, sex: '女' }),
    attributeId: 1,
    statusId: usualStatus,
    cityCode: '320500',
    ...about,
  });

/** Goes from the workstation to a customer's page. */
export async function openCustomer(page: Page, name: string) {
  await tap(page, '客户');
  await tap(page, name);
}
