/*
 * Shows on which pages a phone site asks for numbers and lets them be switched on and off. The
 * site stores the pages that are off, not those that are on, so the display subtracts the stored
 * ids from the dictionary's pages. The sheet works on the same list of ids that are off, and a
 * save writes it back into `commonJson` as one text.
 */
import Check from 'lucide-react-native/icons/check';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { ApplicationRecord, CaptureSettings } from '@/api/record/setting/application';
import { partsOf } from '@/api/value/partsOf';
import { readJson } from '@/api/value/readJson';
import { OptionTags } from '@/components/filter/panel/OptionTags';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Grid } from '@/components/ui/Grid';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { siteKeyChange } from '../siteChange';

/** The dictionary of the pages that can ask for numbers. */
const capturePages = 'KV712760099239624704334';

/** On which pages the site for phones asks for the numbers of its visitors. */
export function NumberCapturePages({ site }: { site: ApplicationRecord }) {
  // The empty default lets the code below filter and count before the pages arrive. The edit
  // action waits for at least one page, and a failed load without pages shows a line to retry in
  // place of the empty hint.
  const {
    data: pages = [],
    error,
    refresh,
  } = useRecord({ fetchName: 'fetchKvChildren', params: { pid: capturePages } });
  // The ids are stored in one text joined by `|`, the form in which the save below writes them.
  const off = partsOf(readJson<CaptureSettings>(site.commonJson).disabledPage);
  // With pages a, b and c and a stored 'b', a and c are shown as on. A page new to the dictionary
  // therefore counts as on for each site until it is switched off there.
  const on = pages.filter(({ id }) => !off.includes(id));
  // Holds the ids that were off when the sheet was opened. The save doesn't simply write the
  // sheet's list: it passes the `disabledPage` found at that moment through `onto`, so the edit is
  // applied to the settings as they are then.
  const editor = useSheet<string[]>();
  return (
    <FieldFrame
      label="获号功能（已开通获号功能的页面）"
      right={
        pages.length > 0 && (
          <FieldAction
            icon={SquarePen}
            label="编辑"
            accessibilityLabel="编辑获号功能"
            onPress={() => editor.open(off)}
          />
        )
      }
    >
      {error !== undefined && !pages.length && retryLine(refresh)}
      {on.length ? (
        <View style={styles.pages}>
          <Grid
            items={on.map(({ id, name }) => (
              <View key={id} style={styles.page}>
                <Txt size={12} color="primary" numberOfLines={1} style={styles.name}>
                  {name}
                </Txt>
                <Check size={12} color={colors.primary} />
              </View>
            ))}
          />
        </View>
      ) : (
        error === undefined && <Empty size={60} tips="暂无开通页面~" />
      )}
      <EditorSheet<{ off: string[] }>
        {...editor.state}
        title="获号功能开通页面"
        about={site.id}
        opened={{ off: editor.about ?? [] }}
        save={(_, write, onto) =>
          write(
            siteKeyChange<CaptureSettings>(site.id, 'commonJson', ({ disabledPage }) => ({
              disabledPage: onto({ off: partsOf(disabledPage) }).off.join('|'),
            })),
          )
        }
      >
        {(values, change) => {
          // A tag looks chosen when its id is missing from this list, so a press works in reverse:
          // it removes an id that is there, which switches the page on, and appends one that
          // isn't. With b off, pressing a gives 'b|a' on saving, and pressing b then leaves 'a'.
          const chosen = values.off ?? [];
          return (
            <View style={styles.options}>
              <OptionTags
                options={pages}
                isChosen={(id) => !chosen.includes(id)}
                onPress={(id) =>
                  change({ off: chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id] })
                }
              />
            </View>
          );
        }}
      </EditorSheet>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  pages: { paddingHorizontal: 12 },
  page: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.bg3,
  },
  name: { flexShrink: 1 },
  options: { paddingLeft: spacings.page, paddingTop: 10 },
});
