/*
 * Shows a card with only a title, a guide and an edit link. The link opens `EditSeo` for this
 * house on behalf of the user's own company, whose number comes from the app's store, with
 * `business` fixed at 0.
 */
import { useNavigation } from '@react-navigation/native';
import { EditLink } from '@/components/ui/button/EditLink';
import type { Navigation } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { DetailCard, SectionGuide } from '../../detail/DetailCard';

/** The way to what search engines are told about a house. */
export function SeoConfigSection({ houseNo }: { houseNo: string }) {
  const navigation = useNavigation<Navigation>();
  const companyId = useAppInfo((info) => info.cId);
  return (
    <DetailCard
      title="SEO配置"
      beside={<SectionGuide type="houseSeoConfig" />}
      right={<EditLink onPress={() => navigation.push('EditSeo', { companyId, houseNo, business: 0 })} />}
    />
  );
}
