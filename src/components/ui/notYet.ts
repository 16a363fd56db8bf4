import { Toast } from '@/api/toast';

/** For what is shown already, but leads nowhere yet. */
export const notYet = () => Toast.show('开发中..');
