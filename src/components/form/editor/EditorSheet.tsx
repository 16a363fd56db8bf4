import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, type RefObject, use, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import type { FetchName } from '@/api/table/operations';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { WriteOptions } from '@/store/useWrite';
import { useSave } from './useSave';

/** Sends what the sheet holds, once; the sheet closes when that has succeeded, after the caller's `success`. */
export type SheetWrite = <Name extends FetchName>(options: Omit<WriteOptions<Name>, 'final'>) => void;

export interface EditorProps<Values extends object> {
  title: string;
  /** Each opening starts from it. */
  initValue?: Partial<Values>;
  okText?: string;
  /** Something that saving depends on is still loading. */
  busy?: boolean;
  /** Whether there is something to save. */
  isComplete?(values: Partial<Values>): boolean;
  /** Lets the caller write, or take the values for itself and hide the sheet. */
  save(values: Partial<Values>, write: SheetWrite): void;
  /** A second way to save, in place of the button that cancels; the cross above still does that. */
  other?: { text: string; save(write: SheetWrite): void };
  onClose(visible: false): void;
}

interface EditorSheetProps<Values extends object> extends EditorProps<Values> {
  children(values: Partial<Values>, change: (part: Partial<Values>) => void): ReactNode;
}

/**
 * A small editor in a sheet: a text, a choice, the fields of one section (`FormSheet` edits these with a form).
 *
 *     <EditorSheet
 *       visible={editing}
 *       title="房源设施"
 *       initValue={{ facilities: house.facilities }}
 *       onClose={setEditing}
 *       save={(values, write) => write({ fetchName: 'editHouse', params: { houseNo, ...values } })}
 *     >
 *       {({ facilities }, change) => (
 *         <FacilityGrid chosen={facilities} onChange={(chosen) => change({ facilities: chosen })} />
 *       )}
 *     </EditorSheet>
 *
 * It stays open with what it holds until the answer is in, and after a failure. The answer to a sheet that the user has
 * closed meanwhile leaves alone what is open since; if it was a failure, the same sheet opens with what was not saved.
 */
export function EditorSheet<Values extends object>({
  visible,
  ...editor
}: EditorSheetProps<Values> & { visible: boolean }) {
  // Missing once it is closed, before what it holds goes; while another screen is in front, only that goes.
  const opening = useRef<object>(undefined);
  useLayoutEffect(() => {
    opening.current = visible ? {} : undefined;
    return () => {
      opening.current = undefined;
    };
  }, [visible]);
  return (
    <Popup visible={visible} title={editor.title} onClose={editor.onClose}>
      <Editor {...editor} opening={opening} />
    </Popup>
  );
}

/** A component of its own, so that its state ends when the sheet closes. */
function Editor<Values extends object>({
  title,
  initValue = {},
  other,
  onClose,
  opening,
  ...props
}: EditorSheetProps<Values> & { opening: RefObject<object | undefined> }) {
  // The route belongs to the name under which texts are kept: sheets with the same title open for many records, often
  // without values to tell them apart.
  const screen = use(NavigationRouteContext);
  const { unsaved, keep, save, ...state } = useSave<Partial<Values>>({
    name: title,
    params: [screen?.name, screen?.params, initValue],
    sheet: opening,
  });
  const saving = state.saving || props.busy;
  const [values, setValues] = useState(unsaved ?? initValue);

  const change = (part: Partial<Values>) => {
    const changed = { ...values, ...part };
    setValues(changed);
    keep(changed);
  };
  const write: SheetWrite = (options) => {
    const own = opening.current;
    save(values, {
      ...options,
      success(data, names) {
        options.success?.(data, names);
        if (own && opening.current === own) onClose(false);
      },
    });
  };
  const confirm = () => {
    Keyboard.dismiss();
    props.save(values, write);
  };

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled">
        <View pointerEvents={saving ? 'none' : 'auto'}>{props.children(values, change)}</View>
      </ScrollView>
      <BottomActions
        rightText={props.okText}
        disabled={props.isComplete && !props.isComplete(values)}
        busy={saving}
        leftText={other?.text}
        onLeft={() => (other ? other.save(write) : onClose(false))}
        onRight={confirm}
      />
    </>
  );
}
