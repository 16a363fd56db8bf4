import { useKeptState } from '@/components/ui/dialog/useKeptState';

/** Whether the picker of a field is open; undefined until it is for the first time. */
export const useOpenPicker = (label?: string) => useKeptState<boolean | undefined>(`open ${label}`, undefined);
