/*
 * Shows the creatives of the house in view as cards that can be ticked, edited and removed, singly
 * or through the bar at the foot. The house, the ticked ids and the means to change both come from
 * useHouseInView, so this component holds no state of its own. Adding and editing happen on the
 * AddIdea screen, which gets this route's key as opener; its answer comes back through useAnswer
 * under that same key and is merged into the list. Each change writes a whole new creatives array
 * through update.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import { FieldAction } from '@/components/form/FieldAction';
import { Empty } from '@/components/list/Empty';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { useAnswer } from '@/store/useAnswer';
import { IdeaAdvertisement } from '../idea/IdeaAdvertisement';
import { columnStyles } from './columnStyles';
import { HouseSwitcher } from './HouseSwitcher';
import type { StepProps } from './marketingForm';
import { PromotionOptions } from './PromotionOptions';
import { SelectBar } from './SelectBar';
import { useHouseInView } from './useHouseInView';

type Id = PromoIdea['id'];

/** Step 5: what advertisements say of each house. */
export function IdeaStep(props: StepProps) {
  const navigation = useNavigation<Navigation>();
  // The route key ties an answer to this screen: both pushes to AddIdea pass it on, and useAnswer
  // listens under it.
  const { key: opener } = useRoute();
  const { house, selected, setSelected, toggle, update, switcher } = useHouseInView<Id>(props);
  // Falls back to an empty list when there is no house in view or it has no creatives. An answer
  // with an id is merged over the creative with that id, keeping fields the answer lacks; one
  // without an id is appended with a random number as its id, since list keys, ticks and removal
  // all go by id.
  const ideas = house?.creatives ?? [];

  useAnswer('addIdea', opener, (idea) =>
    update({
      creatives: idea.id
        ? ideas.map((one) => (one.id === idea.id ? { ...one, ...idea } : one))
        : [...ideas, { ...idea, id: Math.random() }],
    }),
  );
  // Serves both a card, with its single id, and the bar, with all ticked ids.
  const remove = (ids: readonly Id[]) => {
    update({ creatives: ideas.filter(({ id }) => !ids.includes(id)) });
    // Ticks of removed rows must go too, because the bar compares counts. With ideas 1, 2, 3 and
    // ticks 1, 2, removing 1 leaves two ideas; a stale tick list of two would then pass for "all
    // ticked".
    setSelected(selected.filter((id) => !ids.includes(id)));
  };

  return (
    <>
      <PromotionOptions {...props} />
      <HouseSwitcher {...switcher} heading="单元名称">
        <View style={columnStyles.head}>
          <Txt>创意</Txt>
          <FieldAction
            icon={Plus}
            label="新增"
            accessibilityLabel="新增创意"
            onPress={() => navigation.push('AddIdea', { houseNo: house?.houseNo, opener })}
          />
        </View>
        <FlatList
          data={ideas}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={columnStyles.list}
          ListEmptyComponent={<Empty tips="暂无创意" />}
          renderItem={({ item }) => (
            <IdeaCard
              idea={item}
              isSelected={selected.includes(item.id)}
              toggle={() => toggle(item.id)}
              edit={() => navigation.push('AddIdea', { data: { ...item }, opener })}
              remove={() => remove([item.id])}
            />
          )}
        />
        <SelectBar
          ids={ideas.map(({ id }) => id)}
          selected={selected}
          setSelected={setSelected}
          action={{ label: '删除', onPress: () => remove(selected) }}
        />
      </HouseSwitcher>
    </>
  );
}

interface IdeaCardProps {
  idea: PromoIdea;
  isSelected: boolean;
  toggle(): void;
  edit(): void;
  remove(): void;
}

/**
 * The tick area and the two buttons are siblings rather than nested, so a tap on remove or edit
 * does not also toggle the tick.
 */
const IdeaCard = ({ idea, isSelected, toggle, edit, remove }: IdeaCardProps) => (
  <Card style={columnStyles.card}>
    <Touch
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      style={styles.advertisement}
      onPress={toggle}
    >
      <View style={styles.texts}>
        <IdeaAdvertisement title={idea.title} description={idea.description1} />
      </View>
      <SelectMark isActive={isSelected} />
    </Touch>
    <View style={columnStyles.foot}>
      <TagChip bgColor={colors.successBg} color={colors.success}>
        启动
      </TagChip>
      <View style={columnStyles.actions}>
        <Touch accessibilityLabel="删除创意" hitSlop={10} onPress={remove}>
          <Trash size={16} color={colors.red} />
        </Touch>
        <Touch accessibilityLabel="编辑创意" hitSlop={10} onPress={edit}>
          <Pencil size={16} color={colors.primary} />
        </Touch>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  advertisement: { flexDirection: 'row', gap: 8 },
  texts: { flex: 1 },
});
