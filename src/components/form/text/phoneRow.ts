/** How every form asks for a phone number, of a landline too. */
export const phoneRow = { type: 'cardTextInput', isPhone: true, maxLength: 12, keyboardType: 'numeric' } as const;

/** How forms ask for an office's number: it may be a service line, so any number will do. */
export const officePhoneRow = { ...phoneRow, validate: () => '' } as const;

/** Address books copy numbers as "+86 139 1234 5678". */
export const bareNumber = (text: string) => text.replace(/[\s-]/g, '').replace(/^\+86/, '');
