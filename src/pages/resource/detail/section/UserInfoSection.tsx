/*
 * Lists how a visitor reached the firm, with a small map when the position is known and a second
 * list of technical facts behind a toggle. The rows come from the lead and from the builders in
 * `leadFacts`; the only state is whether the second list is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList } from '@/components/list/InfoList';
import { whole } from '@/components/list/infoRows';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import { SectionCard } from '@/components/ui/SectionCard';
import type { LeadInfo } from '../leadInfo';
import { entryRow, ipRow, portOf, promotionRow, withUnit } from './leadFacts';

/** How a visitor came, and where from. Technical facts are folded away. */
export function UserInfoSection({ lead }: { lead: LeadInfo }) {
  // Closed at first and kept in this component, so it is forgotten when the section unmounts.
  const [open, setOpen] = useState(false);
  // `phoneInfo` may be missing; the empty object then leaves all three values undefined instead of
  // throwing.
  const { brand, platform, version } = lead.extendObj.phoneInfo ?? {};
  // Widths of 60% and 40% pair up to fill a line. `promotionRow` takes no width, so its row is
  // copied and given one. The map needs both coordinates, with `x` as the longitude and `y` as the
  // latitude; swapping them would move the point.
  return (
    <SectionCard title="用户信息">
      <InfoList
        infos={[
          // Wide enough for an unmasked phone number on a narrow phone.
          whole('手机号码', lead.phone, { width: '60%' }),
          whole('来源', 'C版', { width: '40%' }),
          whole('停留时长', withUnit(lead.footmarkDuration, 's'), { width: '60%' }),
          { ...promotionRow(lead), width: '40%' },
          entryRow(lead),
          whole('进入端口', portOf(lead)),
          whole('设备号', brand, { numberOfLines: 3 }),
        ]}
      />
      {Boolean(lead.latitude && lead.longitude) && (
        <View style={styles.map}>
          <MapPreview x={lead.longitude} y={lead.latitude} height={100} marginTop={0} view />
        </View>
      )}
      {open && (
        <InfoList
          infos={[
            whole('手机型号'),
            whole('操作系统', platform),
            whole('版本号', version),
            whole('当前IP', lead.ip, { showCopy: true }),
            ipRow(lead),
            whole('userId'),
            whole('openId'),
            whole('URL', lead.url, { numberOfLines: 4, showCopy: true }),
          ]}
        />
      )}
      <FoldToggle open={open} setOpen={setOpen} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({ map: { paddingHorizontal: 10 } });
