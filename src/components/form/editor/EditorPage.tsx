import Save from 'lucide-react-native/icons/save';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type RecordState, WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';

interface EditorPageProps {
  title: string;
  /** Takes the place of the title where one of several things can be entered, and chooses which. */
  choice?: ReactNode;
  goBack(): void;
  save(): void;
  saving: boolean;
  /** Beside the button that saves. */
  other?: ReactNode;
  /**
   * The record that is edited. Nothing can be typed or saved until it has loaded; if none was requested, it is a new
   * one.
   */
  record?: RecordState;
  children: ReactNode;
}

/** The frame of a screen that edits one record and saves it from the header. */
export function EditorPage({ title, choice, goBack, save, saving, other, record, children }: EditorPageProps) {
  const ready = !record || Boolean(record.data) || !(record.loading || record.error);
  // What is typed while the answer is on its way would be lost with the screen.
  const start = () => {
    Keyboard.dismiss();
    save();
  };
  const action = (
    <View style={styles.actions}>
      {other}
      <HeaderAction icon={Save} label="保存" disabled={!ready} busy={saving} onPress={start} />
    </View>
  );
  const chosen = choice && (
    <View style={styles.head}>
      <View style={styles.choice}>{choice}</View>
      {action}
    </View>
  );
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} titleComponent={chosen || undefined} goBack={goBack} right={action} />
      <WhenLoaded record={record}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View pointerEvents={saving ? 'none' : 'auto'}>{children}</View>
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  actions: { flexDirection: 'row', gap: 16 },
  choice: { flex: 1, alignItems: 'center' },
  content: { paddingTop: 10, paddingBottom: 40 },
});
