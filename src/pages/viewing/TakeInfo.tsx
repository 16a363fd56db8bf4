/*
 * Shows a list of viewings with buttons to start a new one. For the platform's staff the header
 * also names a company, and pressing it opens a picker whose choice decides which list is shown.
 * The chosen company is kept here and reaches the list both as its key and as its filter. For
 * other users the company stays out of the query.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Footprints from 'lucide-react-native/icons/footprints';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { CompanyRecord } from '@/api/record/organization/company';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { TakeLookList } from '@/components/record/viewing/TakeLookList';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, gradient, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * The first choice, and the one that `choose` returns to when the platform's own company is
 * picked.
 */
const platform = { companyId: '', name: '平台' };

/** The viewings of the user's company; the platform's staff sees those of all companies, or of one. */
export function TakeInfo({ navigation, title }: ScreenProps<'TakeInfo'>) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // Holds id and name together, so the header's text and the list's filter can't disagree.
  const [company, setCompany] = useState(platform);
  const [choosing, setChoosing] = useState(false);
  // Shared by the header's buttons and the round button above the list.
  const add = () => navigation.push('AddTake');
  // The picker hands over an array, of which only the first company counts.
  const choose = ([chosen]: CompanyRecord[]) => {
    // Confirming without a company leaves the present choice as it is.
    if (!chosen) return;
    // The dash stands in only for a name that is undefined; an empty one would be shown as it is.
    const { companyId, name = '—' } = chosen;
    // The platform's own company isn't used as a filter: it is swapped for `platform`, so its real
    // id doesn't reach the list.
    setCompany(companyId === platformCompanyId ? platform : { companyId, name });
  };

  // The key makes React build a new list for another company instead of updating the old one. The
  // round button reaches 180 above the bottom edge of its container, 100 of offset and 80 of
  // height, and `endRoom` is 10 more than that.
  return (
    <Page>
      <Header
        title={title}
        goBack={navigation.goBack}
        titleComponent={
          isPlatform ? (
            <View style={styles.head}>
              <Touch style={styles.company} onPress={() => setChoosing(true)}>
                <Txt size={16} color="c6" numberOfLines={1} style={styles.name}>
                  {company.name}
                </Txt>
                <ChevronDown size={16} color={colors.c6} />
              </Touch>
              <HeaderAction hiddenLabel icon={Plus} label="新增带看" onPress={add} />
            </View>
          ) : undefined
        }
        right={<HeaderAction hiddenLabel icon={Plus} label="新增带看" onPress={add} />}
      />
      {/* Another company's list starts with the filters of today. */}
      <TakeLookList key={company.companyId} companyId={isPlatform ? company.companyId : undefined} endRoom={190}>
        <Touch style={styles.start} onPress={add}>
          <LinearGradient colors={gradient} style={styles.circle}>
            <Footprints size={28} color={colors.cf} />
            <Txt size={12} color="cf">
              发起带看
            </Txt>
          </LinearGradient>
        </Touch>
      </TakeLookList>
      <CompanyPickerModal title="选择下发公司" visible={choosing} onClose={setChoosing} onConfirm={choose} />
    </Page>
  );
}

/**
 * The name may shrink, so a long one is cut while the arrow beside it stays visible. The radius of
 * 40 is half of the width and height of 80, which makes the button a circle.
 */
const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: spacings.page },
  company: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
  name: { flexShrink: 1 },
  start: { position: 'absolute', right: 16, bottom: 100 },
  circle: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 40,
    boxShadow: '0 4px 12px rgba(0, 90, 160, 0.25)',
  },
});
