/*
 * Lists creatives ten to a page, either for the whole firm or, when `parent` is given, for one
 * plan or unit. The filter hook turns search text, filters and `parent` into the list's `params`,
 * while `useBatch` holds the ticked rows that the cards toggle and the bottom bar acts on.
 * Pressing a card opens its detail page; deletion works on the ticked rows.
 */
import { useNavigation } from '@react-navigation/native';
import type { MarketingIdea } from '@/api/record/marketing/idea';
import type { InnerQuery } from '@/api/record/marketing/promotion';
import { List } from '@/components/list/List';
import type { Navigation, ScreenProps } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { BatchActionBar, batchBarRoom } from '../list/BatchActionBar';
import { ideaFilters } from '../list/engineFilters';
import { MarketingListFrame } from '../list/MarketingListFrame';
import { MarketingToolbar, toolbarRoom } from '../list/MarketingToolbar';
import { useBatch } from '../list/useBatch';
import { usePromotionFilter } from '../list/usePromotionFilter';
import { IdeaCard } from './IdeaCard';

/** The creatives of one plan or unit. */
export const InnerIdea = ({ route }: ScreenProps<'InnerIdea'>) => <IdeaTab parent={route.params} />;

/** The firm's creatives: the texts of its advertisements. */
export function IdeaTab({ parent }: { parent?: Pick<InnerQuery, 'planId' | 'unitId'> }) {
  const navigation = useNavigation<Navigation>();
  const { params, search, bar } = usePromotionFilter(ideaFilters, { parent });
  const batch = useBatch<MarketingIdea>('idea');
  const { write } = useWrite();

  // Taken afresh on every render, so the count in the question and the ids sent by `remove`
  // describe the same ticked rows.
  const { selected } = batch;
  const remove = () =>
    write({
      ask: { message: `确认删除当前所选的【${selected.length}】个创意？`, okText: '删除' },
      fetchName: 'deleteIdea',
      params: { ids: selected.map(({ id }) => id) },
    });

  // The end room must match what floats over the list. Inside a plan or unit there is no toolbar,
  // so the height of the batch bar is enough; the firm-wide list also carries the toolbar and uses
  // `toolbarRoom`.
  return (
    <MarketingListFrame goBack={navigation.goBack} search={search} bar={bar}>
      <List
        {...batch.list}
        fetchName="ideaList"
        params={params}
        size={10}
        endRoom={parent ? batchBarRoom : toolbarRoom}
        renderItem={(idea) => (
          <IdeaCard
            info={idea}
            isTicked={batch.isSelected(idea)}
            toggle={() => batch.toggle(idea)}
            open={() => navigation.push('IdeaDetail', { id: idea.id })}
          />
        )}
      />
      {!parent && <MarketingToolbar />}
      <BatchActionBar {...batch.bar} actions={[{ label: '删除', onPress: remove }]} />
    </MarketingListFrame>
  );
}
