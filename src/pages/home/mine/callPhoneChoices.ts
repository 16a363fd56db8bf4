import type { OwnNumbers } from '@/api/record/home/myInfo';

const split = (numbers?: string) => numbers?.split('|').filter(Boolean) ?? [];

/** The work numbers that calls can go out from; one that is also a private number isn't offered. */
export const callPhoneChoices = ({ workMobile, privatePhone }: OwnNumbers = {}) =>
  split(workMobile).filter((number) => !split(privatePhone).includes(number));
