/*
 * Draws a multiline input for one text, with an action that opens a sheet of variables. The text
 * belongs to the caller, while the open sheet and the choice in it are state of the components
 * here. A choice runs back from `Variables` through `choose` to `insert`, which has `withVariable`
 * build the new text and reports it through `onChange`, just as typing does.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { useCaret } from '@/components/form/text/useCaret';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Grid } from '@/components/ui/Grid';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { withVariable } from './seoText';
import { seoVariables } from './seoVariables';

interface SeoTextEditorProps {
  title: string;
  text: string;
  onChange(text: string): void;
}

/** Edits a text for search engines, and inserts variables. */
export function SeoTextEditor({ title, text, onChange }: SeoTextEditorProps) {
  // `field` ties the caret to the input it is spread on. It is spread first there, so the props
  // written after it win.
  const { selection, placeAfterClosing, field } = useCaret();
  const [choosing, setChoosing] = useState(false);

  const insert = (variable: string) => {
    // With '苏州二手房', the caret at 2 and '城市名称', this gives '苏州 {城市名称} 二手房' and a caret of 10,
    // behind the space that follows the brace. An unknown caret stays undefined, which puts the
    // variable at the end.
    const changed = withVariable(text, selection.current?.start, variable);
    setChoosing(false);
    onChange(changed.text);
    // This position counts in the changed text, so it fits only together with the `onChange`
    // above.
    placeAfterClosing(changed.caret);
  };

  return (
    <FieldFrame
      label={title}
      right={
        <FieldAction icon={Plus} label="变量" accessibilityLabel={`${title}变量`} onPress={() => setChoosing(true)} />
      }
    >
      <FieldInput
        {...field}
        multiline
        accessibilityLabel={title}
        value={text}
        onChangeText={onChange}
        style={styles.input}
      />
      <VariableSheet visible={choosing} onClose={() => setChoosing(false)} choose={insert} />
    </FieldFrame>
  );
}

interface VariableSheetProps {
  visible: boolean;
  /**
   * Gets the bare name; `withVariable` adds the braces.
   */
  choose(variable: string): void;
  onClose(): void;
}

/**
 * Takes `visible` out for the popup and passes the rest on. `onClose` serves both the popup itself
 * and the left button inside it.
 */
const VariableSheet = ({ visible, ...sheet }: VariableSheetProps) => (
  <Popup visible={visible} title="变量选择" onClose={sheet.onClose}>
    <Variables {...sheet} />
  </Popup>
);

/** A component of its own, so that each opening starts from the first one. */
function Variables({ choose, onClose }: Omit<VariableSheetProps, 'visible'>) {
  // A tap on a tile moves just this choice; the text stays as it is until the right button calls
  // `choose`. Without any variables the choice starts as ''.
  const [chosen, setChosen] = useKeptState('chosen', seoVariables[0] ?? '');
  return (
    <>
      <ScrollView style={styles.variables}>
        <Grid
          columns={4}
          gutter={8}
          items={seoVariables.map((variable) => {
            // Tiles are told apart by name, here and as React keys, so names must not repeat. The
            // chosen tile is disabled: it can't be tapped off, just replaced by another.
            const isChosen = variable === chosen;
            return (
              <Touch
                key={variable}
                disabled={isChosen}
                accessibilityState={{ selected: isChosen }}
                style={[styles.variable, isChosen && styles.chosen]}
                onPress={() => setChosen(variable)}
              >
                <Txt size={12} color={isChosen ? 'primary' : 'c6'} numberOfLines={2} style={styles.name}>
                  {variable}
                </Txt>
              </Touch>
            );
          })}
        />
      </ScrollView>
      <BottomActions onLeft={onClose} onRight={() => choose(chosen)} />
    </>
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: 80,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  variables: { maxHeight: 380, paddingHorizontal: spacings.page },
  variable: {
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.cf6,
  },
  chosen: { backgroundColor: colors.bg3 },
  name: { textAlign: 'center', lineHeight: 15 },
});
