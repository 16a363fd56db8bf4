import { suzhou } from './companies';
import type { EmployeeRow } from './employees';

/** Further agents by department, men and women by turns: enough that lists of employees have several pages. */
const names: [department: number, names: string][] = [
  [4, '许志强 谢婷 马俊杰 罗梦瑶 梁伟 宋雨欣 唐子轩 韩雪梅'],
  [5, '邓超 曹丽娜 彭浩然 曾思琪 萧逸 田甜 董建国 潘晓燕'],
  [6, '袁立新 蔡依婷 蒋文博 余佳慧 于洋 杜若溪 欧阳明哲 司徒静怡'],
  [8, '叶凡 程诗涵 魏国栋 苏小曼 吕一鸣 丁香 任家豪 沈碧云'],
  [9, '姚远 卢敏 姜子豪 崔莹莹 钟鸣 谭咏琳 陆宇飞 汪晓月'],
  [10, '范成功 金灿 石磊 廖紫萱 贾斯文 夏天 韦东奕 方圆圆'],
];

export const colleagues: EmployeeRow[] = names
  .flatMap(([department, list]) => list.split(' ').map((name) => ({ department, name })))
  .map(({ department, name }, i) => [
    suzhou,
    department,
    String(100301 + i),
    name,
    i % 2 ? '女' : '男',
    i % 7 ? '经纪人' : '高级置业顾问',
    String(101 + i),
  ]);
