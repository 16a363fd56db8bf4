/*
 * Shows a listing's sale settings as a list of facts, and keeps the key details folded away until
 * the user opens them. All values come from the listing prop; the only state held here is whether
 * the fold is open. The two links in the card's head push other screens, one with the key's change
 * log and one with the settings form, so nothing is changed in this section itself.
 */
import { useNavigation } from '@react-navigation/native';
import History from 'lucide-react-native/icons/history';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { attributeTypes } from '@/api/record/secondHouse/secondHouseDetail';
import { dayOf } from '@/api/value/format';
import { half, whole } from '@/components/list/infoRows';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { FoldToggle } from '@/components/ui/button/FoldToggle';
import type { Navigation } from '@/components/ui/screen/route';
import { FactList } from './FactList';
import { EmployeeBriefCard } from './people/EmployeeBriefCard';
import type { ToldListing } from './toldListing';
import { yesOrNo } from './yesOrNo';

/**
 * Object keys are strings, so a code matches whether it arrives as a number or as text. A code
 * outside these four gives undefined, and the fact is then passed on without a value.
 */
const attributes: Record<string, string | undefined> = {
  [attributeTypes.public]: '公盘',
  [attributeTypes.private]: '私盘',
  [attributeTypes.special]: '特盘',
  [attributeTypes.sealed]: '封盘',
};

/** How the listing is offered, and where its key is. */
export function SettingsKeySection({ listing }: { listing: ToldListing }) {
  // keyInfo may be missing, hence the optional chaining on each key fact below. The remark belongs
  // to the listing itself, although it is shown inside the key's fold.
  const { secondHouseNo, keyInfo, remark } = listing;
  const navigation = useNavigation<Navigation>();
  const [expanded, setExpanded] = useState(false);
  // The log screen gets the listing under secondHouseNo and is narrowed to the field keyJson,
  // while the settings screen expects the same number under id.
  const openLog = () => navigation.push('OperateLog', { fetchName: 'SHEditLog', fieldName: 'keyJson', secondHouseNo });

  return (
    <DetailCard
      title="设置及钥匙信息"
      beside={<SectionGuide type="keyInfo" />}
      right={
        <View style={styles.links}>
          <EditLink icon={History} label="日志" onPress={openLog} />
          <EditLink onPress={() => navigation.push('SettingOfSecondHouse', { id: secondHouseNo })} />
        </View>
      }
    >
      <FactList
        facts={[
          half('交易状态', listing.transactionTypeName),
          half('房屋状态', listing.houseStatusIdName),
          half('速销', yesOrNo(listing.quickSaleFlag)),
          half('精品', yesOrNo(listing.fineFlag)),
          half('推荐出售', yesOrNo(listing.recommendSaleFlag)),
          half('跟进提醒', dayOf(listing.followUpRemindTime)),
          half('房源等级', listing.houseLevelName),
          half('盘源', attributes[listing.attributeType ?? '']),
          half('委托方式', listing.entrustModeName),
          half('买卖直联', yesOrNo(listing.saleDirectFlag)),
          whole('委托情况', listing.entrustState),
        ]}
      />
      {expanded && (
        <>
          <EmployeeBriefCard info={keyInfo?.keyOwnerObject} />
          <FactList
            facts={[
              half('钥匙类型', keyInfo?.keyTypeName),
              half('钥匙编号', keyInfo?.keyNo),
              whole('钥匙名称', keyInfo?.keyName),
              whole('备注', remark),
            ]}
          />
        </>
      )}
      <FoldToggle open={expanded} setOpen={setExpanded} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({ links: { flexDirection: 'row', gap: 16 } });
