/*
 * Shows a single creative, loaded by the id in the route params, with its details, unit, pictures
 * and trend chart stacked in one page. The loaded record feeds every card that depends on the
 * creative as well as the action bar, whose delete entry appears only when `canDelete` allows it.
 * Deleting goes through `write`, whose success handler passes control to `useDeleted`; editing
 * hands the whole creative to the AddIdea screen, so that screen receives the data and not just an
 * id.
 */
import Eye from 'lucide-react-native/icons/eye';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import type { MarketingIdea } from '@/api/record/marketing/idea';
import { Toast } from '@/api/toast';
import { BarButton, HouseActionBar } from '@/components/record/house/detail/HouseActionBar';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { IdeaPreviewModal } from '../../idea/IdeaPreviewModal';
import { PromotionPage } from '../card/PromotionPage';
import { UnitHouseCard, unitKeys } from '../card/UnitHouseCard';
import { canDelete } from '../states';
import { TrendChartCard } from '../TrendChartCard';
import { IdeaImageStrip } from './IdeaImageStrip';
import { IdeaInfoCard } from './IdeaInfoCard';

/** One creative of a unit. */
export function IdeaDetail({ route, navigation, title }: ScreenProps<'IdeaDetail'>) {
  const { id } = route.params;
  const record = useRecord({ fetchName: 'ideaDetail', params: { id }, translateKeys: unitKeys });
  // Registers the reload under the 'idea' key, the same key that the creative and keyword lists
  // give to `useBatch`.
  useRefreshListener('idea', record.refresh);
  // With no data yet, an object holding only the id is used, so the cards can render dashes
  // instead of needing a null check each.
  const idea: MarketingIdea = record.data ?? { id };

  const { write } = useWrite();
  const { deleted } = useDeleted(navigation.goBack, record);
  const [previewed, setPreviewed] = useState(false);
  const remove = () =>
    write({
      ask: { title: '删除创意', message: '确认删除该创意？', okText: '删除' },
      fetchName: 'deleteIdea',
      params: { ids: [id] },
      // Runs only once the deletion has succeeded, so a refused question or a failed request
      // leaves the user on this page.
      success() {
        Toast.show('删除成功');
        deleted();
      },
    });

  return (
    <PromotionPage
      title={title}
      goBack={navigation.goBack}
      record={record}
      bar={
        <HouseActionBar>
          <BarButton icon={GraduationCap} label="教程" />
          {canDelete(idea) && <BarButton icon={Trash2} label="删除" onPress={remove} />}
          <BarButton icon={Eye} label="预览" onPress={() => setPreviewed(true)} />
          <BarButton icon={SquarePen} label="修改" onPress={() => navigation.push('AddIdea', { data: idea })} />
        </HouseActionBar>
      }
    >
      <IdeaInfoCard idea={idea} />
      <UnitHouseCard unit={idea.adgroup} />
      {Boolean(idea.images?.length) && <IdeaImageStrip images={idea.images ?? []} />}
      <TrendChartCard />
      <IdeaPreviewModal visible={previewed} idea={idea} onClose={() => setPreviewed(false)} />
    </PromotionPage>
  );
}
