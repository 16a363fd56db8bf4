/** How every form asks for a phone number, of a landline too. */
export const phoneRow = { type: 'cardTextInput', isPhone: true, maxLength: 12, keyboardType: 'numeric' } as const;
