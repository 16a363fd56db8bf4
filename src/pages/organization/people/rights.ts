import { menuConfig } from '@/api/appConfig';

/** Rights in the employees' menu; a role can limit each to some departments, or to the user's own record. */
export const addRight = { pathId: 'PA1547813455419498497', key: 'insert' };
export const editRight = { pathId: 'PA1552576917597761537', key: 'edit' };

/** Rights in the departments' menu. */
export const addDepartmentRight = { pathId: 'PA1547042490137772033', key: 'insert' };
export const editDepartmentRight = { pathId: 'PA1547042940039790594', key: 'edit' };

export const { employee: employeeMenu, department: departmentMenu } = menuConfig;
