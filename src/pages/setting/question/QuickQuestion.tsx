/*
 * Puts the menu of places beside the questions of the chosen place and the library to add from.
 * One query state joins them: its excludeType is the chosen place and its content the search text.
 * The key on DefaultQuestionList mounts it anew for each place, so no rows or dropped order carry
 * over, while the library stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { libraryType, questionPlaces } from '@/api/record/setting/question';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { DefaultQuestionList } from './DefaultQuestionList';
import { type LibraryQuery, QuestionLibrary } from './QuestionLibrary';
import { QuestionTypeMenu } from './QuestionTypeMenu';

/** What visitors of a site are offered to ask, at each place of a new house's page. */
export function QuickQuestion({ navigation, title }: ScreenProps<'QuickQuestion'>) {
  // Opens at the first place, so questionPlaces must not be empty. Each change spreads the old
  // query, which keeps the search text when the place changes.
  const [query, setQuery] = useState<LibraryQuery>({ type: libraryType, excludeType: questionPlaces[0].key });
  const place = query.excludeType;
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <View style={styles.columns}>
        <QuestionTypeMenu chosen={place} onChange={(chosen) => setQuery({ ...query, excludeType: chosen })} />
        <View style={styles.questions}>
          <DefaultQuestionList key={place} type={place} />
          <QuestionLibrary query={query} search={(content) => setQuery({ ...query, content: content || undefined })} />
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  questions: { flex: 1, gap: spacings.card, padding: spacings.card },
});
