import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentKind } from '@/api/record/house/contentKinds';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { AllReplyList } from './AllReplyList';

const tabs: { label: string; kind: ContentKind }[] = [
  { label: '动态', kind: 'dynamic' },
  { label: '评论', kind: 'comment' },
  { label: '买家秀', kind: 'buyshow' },
  { label: '心得', kind: 'watchexp' },
];

/** Every reply under what was written about a new house, one kind at a time. */
export function AllNewHouseReply({ route, navigation }: ScreenProps<'AllNewHouseReply'>) {
  const { houseId, type = 'dynamic' } = route.params;
  const [active, setActive] = useState(type);
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={
          <View style={styles.tabs}>
            {tabs.map(({ label, kind }) => {
              const isActive = kind === active;
              return (
                <Touch
                  key={kind}
                  accessibilityRole="tab"
                  aria-selected={isActive}
                  disabled={isActive}
                  style={styles.tab}
                  onPress={() => setActive(kind)}
                >
                  <Txt size={isActive ? 18 : 14} color={isActive ? 'primary' : 'c6'} bold={isActive}>
                    {label}
                  </Txt>
                </Touch>
              );
            })}
          </View>
        }
      />
      <AllReplyList key={active} kind={active} houseNo={houseId} />
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: { justifyContent: 'center', height: 44, paddingHorizontal: 12 },
});
