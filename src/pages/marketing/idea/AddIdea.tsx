/*
 * Edits the title, two description lines and the phone option of a creative, with a preview of the
 * current state. `useFormEditor` holds the edits and calls `save`, which checks the texts first.
 * Whether `opener` is set then decides the way out: the value is handed back to that screen, or
 * the stored creative is written to the server. The house is loaded only for the variables offered
 * for the title.
 */
import Eye from 'lucide-react-native/icons/eye';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useHandBack } from '../useHandBack';
import { IdeaPreviewModal } from './IdeaPreviewModal';
import { IdeaTextField } from './IdeaTextField';
import { ideaProblem, ideaVariables, writtenIdea } from './ideaText';

/** Edits a creative. A stored one is saved, one of a new campaign goes back to the screen that opened this. */
export function AddIdea({ route, navigation }: ScreenProps<'AddIdea'>) {
  const { houseNo = '', data, opener } = route.params;
  // Empty for a creative that has no id yet; only the path without an `opener` sends it.
  const id = String(data?.id ?? '');
  // Without a house number no `fetchName` is given, as there is no house to ask for.
  const house = useRecord({ fetchName: houseNo ? 'getHouseInfoByNo' : undefined, params: { houseNo } });
  const handBack = useHandBack();
  const [previewed, setPreviewed] = useState(false);
  // Serves both as the state that the editor starts from and as the values shown until it supplies
  // its own.
  const opened = writtenIdea(data);
  const {
    page,
    values: idea = opened,
    change,
  } = useFormEditor<PromoIdea>({
    route,
    navigation,
    about: [houseNo, id],
    opened,
    save(value, write, onto) {
      const problems = [
        ideaProblem('标题', value.title, 50),
        // The form asks for 80 at most, but 90 are accepted.
        ideaProblem('描述第一行', value.description1, 90),
        ideaProblem('描述第二行', value.description2, 90),
      ].filter(Boolean);
      // All problems go into one message, so the user can correct them together. Returning here
      // keeps a faulty text from being handed back or written.
      if (problems.length) return Toast.show(problems.join('、'));
      // Must come before `write`: a creative of a new campaign isn't stored yet, so there is
      // nothing on the server to edit.
      if (opener) return handBack('addIdea', { opener, value });
      write({
        fetchName: 'editIdea',
        // Saving overwrites all texts of the creative.
        readFirst: readFirst('ideaDetail', { id }, (now) => ({ ...onto(writtenIdea(now)), id })),
      });
    },
  });

  // The preview gets `idea`, the values being edited, so it shows changes before they are saved.
  return (
    <EditorPage
      title={opener ? '新增创意' : '修改创意'}
      other={<HeaderAction icon={Eye} label="预览" onPress={() => setPreviewed(true)} />}
      {...page}
    >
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
      <IdeaPreviewModal visible={previewed} idea={idea} onClose={() => setPreviewed(false)} />
    </EditorPage>
  );
}

/**
 * `alignSelf` keeps the pressable area as wide as its content; otherwise a tap on the empty space
 * beside it would switch the option.
 */
const styles = StyleSheet.create({
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: spacings.page + 12,
  },
});
