import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList } from '@/components/list/InfoList';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import { SectionCard } from '@/components/ui/SectionCard';
import type { LeadInfo } from '../leadInfo';
import { entryRow, full, ipText, portOf, promotionRow, withUnit } from './leadFacts';

/** How a visitor came, and where from. Technical facts are folded away. */
export function UserInfoSection({ lead }: { lead: LeadInfo }) {
  const [open, setOpen] = useState(false);
  const { brand, platform, version } = lead.extendObj.phoneInfo ?? {};
  return (
    <SectionCard title="用户信息">
      <InfoList
        infos={[
          // Wide enough for a whole phone number on a narrow phone.
          full('手机号码', lead.phone, { width: '60%' }),
          full('来源', 'C版', { width: '40%' }),
          full('停留时长', withUnit(lead.footmarkDuration, 's'), { width: '60%' }),
          { ...promotionRow(lead), width: '40%' },
          entryRow(lead),
          full('进入端口', portOf(lead)),
          full('设备号', brand, { numberOfLines: 3 }),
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
            full('手机型号'),
            full('操作系统', platform),
            full('版本号', version),
            full('当前IP', lead.ip, { showCopy: true }),
            full('IP所属城市', ipText(lead)),
            full('userId'),
            full('openId'),
            full('URL', lead.url, { numberOfLines: 4, showCopy: true }),
          ]}
        />
      )}
      <FoldToggle open={open} setOpen={setOpen} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({ map: { paddingHorizontal: 10 } });
