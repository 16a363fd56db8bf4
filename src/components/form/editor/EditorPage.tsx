import Save from 'lucide-react-native/icons/save';
import type { ReactNode } from 'react';
import { ActivityIndicator, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { type RecordState, WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface EditorPageProps {
  title: string;
  goBack(): void;
  save(): void;
  saving: boolean;
  /** What is edited. Until it is there, nothing can be typed or saved; one that nobody asked for is new. */
  record?: RecordState;
  children: ReactNode;
}

/** The frame of a screen that edits one record and saves it from the header. */
export function EditorPage({ title, goBack, save, saving, record, children }: EditorPageProps) {
  const ready = !record || Boolean(record.data) || !(record.loading || record.error);
  // What is typed while the answer is on its way would be lost with the screen.
  const start = () => {
    Keyboard.dismiss();
    save();
  };
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={goBack} right={<SaveButton disabled={!ready} saving={saving} onPress={start} />} />
      <WhenLoaded record={record}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
          <View pointerEvents={saving ? 'none' : 'auto'}>{children}</View>
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

function SaveButton({ disabled, saving, onPress }: { disabled: boolean; saving: boolean; onPress(): void }) {
  const off = disabled || saving;
  return (
    <Touch hitSlop={10} disabled={off} style={styles.save} onPress={onPress}>
      {saving ? (
        <ActivityIndicator size={16} color={colors.c9} />
      ) : (
        <Save size={16} color={off ? colors.cc : colors.primary} />
      )}
      <Txt color={saving ? 'c9' : off ? 'cc' : 'primary'}>保存</Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 40 },
  save: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
