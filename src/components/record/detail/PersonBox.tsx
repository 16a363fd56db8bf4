import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ImageSource } from '@/api/value/toUri';
import { PersonRow } from '@/components/record/PersonRow';
import { SexMark } from '@/components/record/SexMark';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, radii } from '@/components/ui/theme';

interface PersonBoxProps {
  info: { name?: string; gender?: string; photo?: ImageSource | string };
  hiddenSex?: boolean;
  /** What the employee has to do with the record. */
  tag?: string;
  /** Under the name; what is missing goes without. */
  facts: readonly (string | undefined)[];
  /** At the far end. */
  children?: ReactNode;
}

/** An employee who has to do with a record. */
export const PersonBox = ({ info: { name, gender, photo }, hiddenSex, tag, facts, children }: PersonBoxProps) => (
  <PersonRow
    name={name}
    sex={gender}
    photo={photo}
    beside={
      <>
        {!hiddenSex && <SexMark sex={gender} />}
        {tag && (
          <TagChip size={10} color={colors.c9} bgColor={colors.bg}>
            {tag}
          </TagChip>
        )}
      </>
    }
    note={facts.filter(Boolean).join(' | ')}
    style={styles.box}
  >
    {children}
  </PersonRow>
);

const styles = StyleSheet.create({
  box: { padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
