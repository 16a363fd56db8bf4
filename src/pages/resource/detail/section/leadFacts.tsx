import { StyleSheet } from 'react-native';
import { ipPlaces } from '@/api/value/ipPlaces';
import { platformName } from '@/api/value/platformName';
import { half, whole } from '@/components/list/infoRows';
import { WebLink } from '@/components/ui/button/WebLink';
import { Txt } from '@/components/ui/Txt';
import { LeadChannels } from '../../lead/LeadChannels';
import { PromotionMark } from '../../lead/ResourceChips';
import type { LeadInfo } from '../leadInfo';

export const withUnit = (value: string | number | undefined, unit: string) =>
  value === undefined || value === '' ? undefined : `${value}${unit}`;

/** The page by which the visitor came. */
export const entryRow = ({ url }: LeadInfo) =>
  half('进入入口', undefined, {
    renderValue: url ? <WebLink url={url} failed="打开失败" /> : <Txt color="c9">未知</Txt>,
  });

/** `entryRow` with a sample where the page isn't known. */
export const entryOrExample = (lead: LeadInfo) =>
  lead.url
    ? entryRow(lead)
    : half('进入入口', undefined, { renderValue: <Txt style={styles.link}>示例：微信分享</Txt> });

/** The channel of promotion by which the visitor came. */
export const promotionRow = ({ promotionFlag }: LeadInfo) =>
  half('推广渠道', undefined, {
    renderValue: Number(promotionFlag) ? <PromotionMark flag={promotionFlag} /> : undefined,
  });

export const promotionOrExample = (lead: LeadInfo) =>
  Number(lead.promotionFlag)
    ? promotionRow(lead)
    : half('推广渠道', undefined, {
        renderValue: (
          <>
            <Txt>示例：</Txt>
            <LeadChannels icons={['tui', 'wechat']} />
          </>
        ),
      });

/** "M站-首页推荐位": the site or mini program, and the place on it. */
export const portOf = ({ application, extendObj }: LeadInfo) =>
  application && [platformName(application) || '未知', extendObj.alias].filter(Boolean).join('-');

/** The visitor's phone model; a sample where it isn't known. */
export const deviceRow = ({ extendObj }: LeadInfo) =>
  whole('设备号', extendObj.phoneInfo?.brand || '示例：HUAWEI Mate 60 Pro', { numberOfLines: 3 });

/** "江苏省—苏州市—电信"; nothing for an address without any known place. */
export const ipRow = ({ ipAddress }: LeadInfo) =>
  whole('IP所属城市', ipAddress ? ipPlaces(ipAddress).join('—') : '-', { missing: '' });

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
