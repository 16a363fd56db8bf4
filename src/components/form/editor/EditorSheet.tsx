import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import type { WriteName } from '@/store/staleAfter';
import type { WriteOptions } from '@/store/useWrite';
import { EditorUploads, editorUploads } from '../upload/uploads';
import type { About } from './drafts';
import { type Onto, type SaveOptions, type Tried, useSave } from './useSave';
import { useWhenKnown } from './useWhenKnown';

/**
 * Sends what an editor holds, once; the editor closes when that has succeeded, after the caller's `success` or, without
 * one, with "操作成功".
 */
export type EditorWrite = <Name extends WriteName>(options: Omit<WriteOptions<Name>, 'final'>) => void;

export interface EditorProps<Values extends object> extends Pick<SaveOptions<Values>, 'note'> {
  title: string;
  /**
   * The ids of what is edited, or of the parent of what is new. With the title they tell whose unsaved texts these are.
   */
  about: Exclude<About, undefined>;
  /** Each opening starts from it. */
  opened?: Partial<Values>;
  okText?: string;
  /** Something that saving depends on is still loading. */
  busy?: boolean;
  /**
   * Whether everything that belongs to these values has been looked up, like the address of a point: a save waits for
   * it, though no longer than a few seconds.
   */
  isKnown?(values: Partial<Values>): boolean;
  /** Whether there is something to save. */
  isComplete?(values: Partial<Values>): boolean;
  /**
   * Lets the caller write, or take the values for itself and hide the sheet. What changes a stored record lays the edit
   * `onto` that.
   */
  save(values: Partial<Values>, write: EditorWrite, onto: Onto<Partial<Values>>, tried: Tried): void;
  /** A second way to save, in place of the button that cancels; the cross above still does that. */
  other?: { text: string; save(write: EditorWrite): void };
  onClose(visible: false): void;
}

interface EditorSheetProps<Values extends object> extends EditorProps<Values> {
  visible: boolean;
  children(values: Partial<Values>, change: (part: Partial<Values>) => void): ReactNode;
}

/**
 * A small editor in a sheet: a text, a choice, the fields of one section (`FormSheet` edits these with a form).
 *
 *     <EditorSheet
 *       visible={editing}
 *       title="房源设施"
 *       about={houseNo}
 *       opened={{ facilities: house.facilities }}
 *       onClose={setEditing}
 *       save={(values, write) => write({ fetchName: 'editHouse', params: { houseNo, ...values } })}
 *     >
 *       {({ facilities }, change) => (
 *         <FacilityGrid chosen={facilities} onChange={(chosen) => change({ facilities: chosen })} />
 *       )}
 *     </EditorSheet>
 *
 * It stays open with what it holds until the answer is in, and after a failure. If the user closes it before that, the
 * answer changes nothing that is open by then; after a failure, the next opening starts with what wasn't saved.
 */
export function EditorSheet<Values extends object>({ visible, ...editor }: EditorSheetProps<Values>) {
  // Each opening is an editor of its own; before the first there is none.
  const [shown, show] = useState({ opening: 0, visible: false });
  useLayoutEffect(() => show(({ opening }) => ({ opening: opening + Number(visible), visible })), [visible]);
  return shown.opening > 0 && <Editor key={shown.opening} visible={shown.visible} {...editor} />;
}

/** Keeps what was typed, also while another screen is in front and the popup isn't drawn. */
function Editor<Values extends object>({ title, about, other, ...props }: EditorSheetProps<Values>) {
  const { visible, onClose } = props;
  const [uploads] = useState(editorUploads);
  const isOpen = useRef(false);
  const { values, change, onto, tried, save, ...state } = useSave<Partial<Values>>({
    name: title,
    about,
    opened: props.opened ?? {},
    note: props.note,
    isOpen: visible,
    leave: () => isOpen.current && onClose(false),
  });
  useLayoutEffect(() => {
    isOpen.current = visible;
    return () => {
      isOpen.current = false;
    };
  }, [visible]);

  const { waiting, start } = useWhenKnown(props.isKnown?.(values) ?? true, () => {
    if (isOpen.current) props.save(values, save, onto, tried);
  });
  const saving = state.saving || props.busy || waiting;
  const confirm = () => {
    Keyboard.dismiss();
    start();
  };

  return (
    <Popup visible={visible} title={title} onClose={onClose}>
      <ScrollView>
        <View pointerEvents={saving ? 'none' : 'auto'}>
          <EditorUploads value={uploads}>{props.children(values, change)}</EditorUploads>
        </View>
      </ScrollView>
      <BottomActions
        rightText={props.okText}
        disabled={props.isComplete && !props.isComplete(values)}
        busy={saving}
        leftText={other?.text}
        onLeft={() => (other ? other.save(save) : onClose(false))}
        onRight={confirm}
      />
    </Popup>
  );
}
