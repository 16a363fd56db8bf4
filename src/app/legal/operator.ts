/** Who is responsible for the legal texts, and since when they hold. */
export const operator = {
  name: 'Tesmora平台运营方',
  email: 'privacy@tesmora.example',
  court: '江苏省苏州市姑苏区人民法院',
  date: '2025年1月1日',
};
