import type { ChangeConfig } from '@/api/record/setting/transferRule';
import { departmentId } from '../organization/departments';

/** A firm's rules for moving customers automatically. */
export const transferRules: ChangeConfig = {
  autoChange: {
    privateToPublic: [
      {
        uid: 1_704_067_200_001,
        departmentId: departmentId(4),
        dateType: '5',
        exceededDays: '30',
        intentionKv: 'KV601799030812442624372',
        isGood: '2',
        attributeId: '2',
        close: false,
        updateTime: 1_704_067_200_001,
      },
      {
        uid: 1_706_745_600_001,
        departmentId: departmentId(5),
        dateType: '1',
        exceededDays: '90',
        isGood: '1',
        attributeId: '2',
        close: true,
        updateTime: 1_706_745_600_001,
      },
    ],
    mcChangeStatus: [
      {
        uid: 1_709_251_200_001,
        departmentId: departmentId(6),
        dateType: '4',
        exceededDays: '180',
        isGood: '1',
        attributeId: '1',
        changeToStatusId: 'KV601798874654310400136',
        close: false,
        updateTime: 1_709_251_200_001,
      },
    ],
  },
};
