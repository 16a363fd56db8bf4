/*
 * Draws the foot bar of a company's page from one table of entries. Those marked `platform` are
 * left out for users who aren't the platform's staff, so staff see five and others three. The
 * entries shown share the width, and a tap either opens a page with what it needs from the
 * company's record or calls `notYet`.
 */
import { useNavigation } from '@react-navigation/native';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import Globe from 'lucide-react-native/icons/globe';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Settings from 'lucide-react-native/icons/settings';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet } from 'react-native';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { notYet } from '@/components/ui/notYet';
import { FootBar } from '@/components/ui/screen/FootBar';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CompanyBottomMenuProps {
  company: CompanyDetail;
  isPlatform: boolean;
}

/** The bar at the foot of a company's page, with the ways to its other settings. */
export function CompanyBottomMenu({ company, isPlatform }: CompanyBottomMenuProps) {
  const { id, companyId, groupTypes, name } = company;
  const navigation = useNavigation<Navigation>();
  // Without `platform` an entry is for everybody. The labels also serve as React keys, so no two
  // may be the same.
  const entries = [
    {
      label: '功能配置',
      icon: LayoutGrid,
      platform: true,
      // `groupTypes` goes along as the record has it, since `Feature` splits it itself. That page
      // sends both `id` and `companyId` in its write.
      open: () => navigation.push('Feature', { id, companyId, groupTypes }),
    },
    { label: '通用配置', icon: Settings, platform: true, open: notYet },
    {
      label: '网站管理',
      icon: Globe,
      open: () => navigation.push('WebSite', { companyId, companyName: name }),
    },
    { label: '公司报表', icon: ChartColumn, open: notYet },
    { label: '部门人员', icon: Users, open: notYet },
  ];
  // A left-out entry yields `false`, which React doesn't draw, so it leaves no gap.
  return (
    <FootBar style={styles.bar}>
      {entries.map(
        ({ label, icon: Icon, platform, open }) =>
          (isPlatform || !platform) && (
            <Touch key={label} style={styles.entry} onPress={open}>
              <Icon size={20} color={colors.primary} />
              <Txt size={10} color="c6">
                {label}
              </Txt>
            </Touch>
          ),
      )}
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  entry: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 10 },
});
