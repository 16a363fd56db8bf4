import type { CompanyPages } from '@/api/record/organization/companyDetail';

/** The pages about itself that the example firm has written; its websites can take them over. */
export const companyPages: CompanyPages = {
  aboutContext: '<h2>关于栖岸</h2><p>栖岸房产成立于2015年，扎根苏州工业园区。</p>',
  ourdreamContext: '<p>让每一次带看都有回响。</p>',
  contactContext: JSON.stringify({
    url: 'www.qi-an.example',
    phone: '400-820-6016',
    cityCode: '320500',
    areaCode: '320571',
    businessCode: '32057102',
    addressInfo: { address: '星湖街1号', latitude: 31.30452, longitude: 120.71803 },
  }),
  eventsContext: JSON.stringify([
    { id: 0.1, time: '2015-03-18', content: '第一家门店在湖东开业' },
    { id: 0.2, time: '2019-09-01', content: '门店增至五家' },
    { id: 0.3, time: '2023-05-20', content: '无锡分公司成立' },
  ]),
};
