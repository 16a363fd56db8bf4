interface HelperMessage {
  id: number;
  text: string;
  /** The message is the user's. */
  self?: true;
  /** Shows the button that asks for another answer. */
  showRefresh?: true;
}

const introduction =
  '苏州中心位于工业园区湖西核心，集高层住宅、服务式公寓、购物中心、餐饮街区与滨湖公共空间于一体，地下通道直连地铁1号线星海广场站。小区人车分流、绿树成荫，归家便是静处；房屋精装交付，从厨卫到收纳都已安排妥当，拎包即可入住。';

/** Shows what the assistant is for. */
export const sampleMessages: HelperMessage[] = [
  { id: 1, self: true, text: '帮我写一段苏州市苏州中心的楼盘简介，关键词：地铁、小区环境、精装修' },
  { id: 2, text: introduction },
  { id: 3, self: true, text: 'asdkjh2983yrhjksdf' },
  { id: 4, text: introduction, showRefresh: true },
];
