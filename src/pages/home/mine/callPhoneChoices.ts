import type { OwnNumbers } from '@/api/record/home/myInfo';

const split = (numbers?: string) => numbers?.split('|').filter(Boolean) ?? [];

/** The numbers for work; one that is private as well isn't offered. */
export const callPhoneChoices = ({ workMobile, privatePhone }: OwnNumbers = {}) =>
  split(workMobile).filter((number) => !split(privatePhone).includes(number));
