/*
 * Shows three texts about one project, one section for each, and lets them be edited in a sheet.
 * The record is read by its number, its `superiority` text is parsed, and the result feeds both
 * the sections and the values that the sheet opens with. One list of keys and labels yields the
 * sections as well as the form fields, so both stand in the same order.
 */
import Scale from 'lucide-react-native/icons/scale';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Superiority } from '@/api/record/newHouse/newHouseDetail';
import { readJson } from '@/api/value/readJson';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useRefreshListener } from '@/store/useRefreshListener';
import { BoardSection } from '../section/BoardSection';

/**
 * `as const` keeps the keys as literal types, so that `superiority[key]` below is checked against
 * the fields of `Superiority`.
 */
const texts = [
  { key: 'advantage', label: '项目优势' },
  { key: 'matching', label: '客群匹配' },
  { key: 'weaknesses', label: '项目劣势' },
] as const;

const forms: FormFieldSchema<Superiority>[] = texts.map((text) => ({
  type: 'cardTextArea',
  ...text,
  multiline: true,
}));

/** What speaks for a project, whom it suits and what speaks against it. */
export function SWOT({ route, navigation, title }: ScreenProps<'SWOT'>) {
  const { id: newHouseNo } = route.params;
  // The page and the read that goes with saving share this query, so both work on the same columns
  // of the same project.
  const query = { newHouseNo, selectColumns: 'new_house_no|superiority' };
  const record = useRecord({ fetchName: 'newHouseDetail', params: query });
  useRefreshListener('newHouse', record.refresh);
  // The children of `WhenLoaded` are built on each render, even before there is data, so
  // `superiority[key]` needs `readJson` to give an object for undefined too.
  const superiority = readJson<Superiority>(record.data?.superiority);
  const [editing, setEditing] = useState(false);

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {texts.map(({ key, label }) => (
            <BoardSection key={key} title={label} content={superiority[key]} />
          ))}
        </ScrollView>
        <BottomActions
          hiddenLeftText
          secondLeft={<Scale size={22} color={colors.success} />}
          rightText="编辑"
          onRight={() => setEditing(true)}
        />
      </WhenLoaded>
      <FormSheet<Superiority>
        visible={editing}
        title={title}
        about={newHouseNo}
        forms={forms}
        opened={superiority}
        onClose={setEditing}
        save={(_, write, onto) =>
          write({
            fetchName: 'updateSuperiority',
            params: { newHouseNo },
            readFirst: readFirst('newHouseDetail', query, (now) => onto(readJson<Superiority>(now.superiority))),
          })
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingBottom: spacings.card } });
