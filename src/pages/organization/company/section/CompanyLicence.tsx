/*
 * Shows the licence number, the legal person's details and the two sides of that person's identity
 * card. The texts come straight from the company record, while the addresses of the two scans are
 * unpacked from the JSON in legalPersonIdImg.
 */
import { StyleSheet, View } from 'react-native';
import type { CompanyDetail, ScannedSides } from '@/api/record/organization/companyDetail';
import { readJson } from '@/api/value/readJson';
import { InfoList } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { CardScan } from '../../CardScan';

/** What the business licence says, and who answers for it. */
export function CompanyLicence({ company }: { company: CompanyDetail }) {
  const { businessLicenceNo, legalPersonName, legalPersonPhone, legalPersonId, legalPersonIdImg } = company;
  // The keys front and backend are the ones under which the settling form's upload field files the
  // two sides. A side that is missing still gets its labelled CardScan, with no url.
  const { front, backend } = readJson<ScannedSides>(legalPersonIdImg);
  // The widths of 46% and 54% add up to a full line, with the larger share for the phone number.
  return (
    <DetailCard title="营业执照">
      <InfoList
        paddingTop={0}
        paddingH={0}
        infos={[
          { key: 'trade', label: '所在行业', width: '50%' },
          { key: 'size', label: '人员规模', width: '50%' },
          { key: 'capital', label: '注册资本' },
          { key: 'licence', label: '营业执照号码', value: businessLicenceNo },
          { key: 'name', label: '法人姓名', value: legalPersonName, width: '46%' },
          { key: 'phone', label: '法人电话', value: legalPersonPhone, width: '54%' },
          { key: 'id', label: '法人身份证', value: legalPersonId },
        ]}
      />
      <View style={styles.card}>
        <CardScan url={front} label="身份证正面" />
        <CardScan url={backend} label="身份证反面" />
      </View>
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10 },
});
