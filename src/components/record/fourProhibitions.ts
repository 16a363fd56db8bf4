/** The platform's four prohibitions (四不准原则) for agents who contact visitors of its sites. */
export const fourProhibitions = [
  '严禁辱骂客户或产生争执!',
  '严禁恶意诋毁同行!',
  '严禁提及客户访问/浏览/网站/高德等词!',
  '严禁默认客户提及骚扰/隐私等问题!',
];
