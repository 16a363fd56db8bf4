import type { NoticeBody } from '@/api/record/app/notice';

/** The text of a notice; its parts in 【】 are coloured. */
export function noticeText(type: number, desc: string | undefined, body: NoticeBody): string {
  const { text1 = '', text2 = '', text3 = '', text4 = '' } = body;
  const [number, place] = [text1 || '—', text2 || '—'];
  switch (type) {
    case 2:
      return `尾号【${number}】，意向地址【${place}】`;
    case 3:
      return `您将有一条客户回电，手机尾号：【${number}】，意向地址【${place}】`;
    case 4:
      return `您的Tesmora币余额已低于【${text1}】；推广已暂停。`;
    case 5:
      return `您的资源包剩余数量已不足【${text1}】条，请尽快充值！`;
    case 6:
      return `您的推广消费已达预算上限【${text1}元】，推广已暂停。`;
    case 7: {
      const counted = Number(body.type) === 1 ? '查看号码次数' : '修改客户状态次数';
      return `您公司的员工【${text1}】已触发高危通知：在【${text2}分钟】内，${counted}【大于${text3}次】`;
    }
    case 10:
      return `【${text1}】有新的预约用户，尾号【${text2}】，预约时间【${text3}】。`;
    case 11:
      return `【${text1}】有新的预约用户，尾号【${text2}】，预约时间【${text3}】，已有【${text4}分钟】未转客户，请尽快联系。`;
    case 12:
      return `您的话术触发了系统使用【四不准原则】，将禁用【${text1}小时】`;
    default:
      return desc || '—';
  }
}

/** The line that names what a tap opens, by type of notice. */
export const noticeActions: Record<number, string | undefined> = {
  1: '前往【协同提醒】查看',
  3: '前往【客户】查看',
  4: '前往【充值余额】',
  5: '前往【资源包购买】',
  6: '前往【推广】',
  9: '前往【推广】',
  10: '前往【预约详情】查看',
  11: '前往【预约详情】查看',
  12: '查看【四不准原则】',
};

/** Splits a text at its parts in 【】, which get the odd indexes. */
export const runsOf = (text: string) => text.split(/(【[^】]*】)/);
