import Eye from 'lucide-react-native/icons/eye';
import Save from 'lucide-react-native/icons/save';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import { FormScroll } from '@/components/ui/screen/FormScroll';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { useHandBack } from '../useHandBack';
import { IdeaPreviewModal } from './IdeaPreviewModal';
import { IdeaTextField } from './IdeaTextField';
import { ideaProblem, ideaVariables } from './ideaText';

/** Writes a creative; its opener stores it. */
export function AddIdea({ route, navigation }: ScreenProps<'AddIdea'>) {
  const { houseNo = '', data, refreshKey = 'addIdea', edit, opener } = route.params;
  const house = useRecord({ fetchName: houseNo ? 'getHouseInfoByNo' : undefined, params: { houseNo } });
  const { unsaved, keep } = useSave<PromoIdea>({ name: route.name, params: { houseNo, data } });
  const [idea, setIdea] = useState<PromoIdea>(
    unsaved ?? {
      title: data?.title ?? '',
      description1: data?.description1 ?? '',
      description2: data?.description2 ?? '',
      showPhone: Boolean(data?.showPhone),
      ...(data?.id && { id: data.id }),
    },
  );
  const handBack = useHandBack();
  const [previewed, setPreviewed] = useState(false);

  const change = (part: Partial<PromoIdea>) => {
    const changed = { ...idea, ...part };
    setIdea(changed);
    keep(changed);
  };
  const save = () => {
    const problems = [
      ideaProblem('标题', idea.title, 50),
      // More than is asked for passes.
      ideaProblem('描述第一行', idea.description1, 90),
      ideaProblem('描述第二行', idea.description2, 90),
    ].filter(Boolean);
    if (problems.length) return Toast.show(problems.join('、'));
    handBack(refreshKey, { opener, value: idea });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={edit ? '修改创意' : '新增创意'}
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <HeaderAction icon={Eye} label="预览" onPress={() => setPreviewed(true)} />
            <HeaderAction icon={Save} label="保存" onPress={save} />
          </View>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        <IdeaTextField
          title="创意标题"
          hint="字数范围9-50个字符"
          value={idea.title}
          onChange={(title) => change({ title })}
          variables={ideaVariables(house.data)}
        />
        <IdeaTextField
          title="创意描述第一行"
          hint="字数范围9-80个字符"
          limit={80}
          value={idea.description1}
          onChange={(description1) => change({ description1 })}
        />
        <IdeaTextField
          title="创意描述第二行"
          hint="字数范围9-80个字符"
          limit={80}
          value={idea.description2}
          onChange={(description2) => change({ description2 })}
        />
        <Touch
          accessibilityRole="checkbox"
          accessibilityState={{ checked: idea.showPhone }}
          style={styles.phone}
          onPress={() => change({ showPhone: !idea.showPhone })}
        >
          <SelectMark isActive={idea.showPhone} />
          <Txt>电话方案</Txt>
        </Touch>
      </FormScroll>
      <IdeaPreviewModal visible={previewed} idea={idea} onClose={() => setPreviewed(false)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 16 },
  page: { paddingVertical: spacings.card },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: spacings.page + 12,
  },
});
