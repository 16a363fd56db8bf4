import { CategoryCard } from '@/components/media/CategoryCard';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { type AttachmentKind, attachmentKindGroups, mediaOf } from './attachmentKinds';

interface KindChoiceProps {
  title: string;
  hint?: string;
  /** Leaves out the kind for videos. */
  photosOnly?: boolean;
  busy?: boolean;
  onClose(): void;
  /** The caller hides the dialog. */
  onConfirm(kind: AttachmentKind): void;
}

/** Asks for the kind of the attachments. */
export const AttachmentKindPicker = ({ visible, ...choice }: KindChoiceProps & { visible: boolean }) => (
  <Overlay visible={visible} modal onClose={choice.onClose}>
    <KindChoice {...choice} />
  </Overlay>
);

const [all, ...groups] = attachmentKindGroups;

/** A component of its own, so that each opening starts with the first kind. */
function KindChoice({ photosOnly, onConfirm, ...look }: KindChoiceProps) {
  const [kind, setKind] = useKeptState('kind', all?.categories[0]);
  return (
    <CategoryCard<AttachmentKind>
      {...look}
      groups={groups.map(({ label, categories }) => ({
        label,
        categories: categories.filter((one) => !photosOnly || mediaOf(one) === 'photo'),
      }))}
      activeKey={kind?.key}
      setActive={setKind}
      onConfirm={() => kind && onConfirm(kind)}
    />
  );
}
