import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { Touch } from '@/components/ui/Touch';

/** `choose` exists where rows can be chosen: for content that takes the taps itself, like a row that can be swiped. */
export type RenderRow<Row> = (
  row: Row,
  index: number,
  isLast: boolean,
  isSelected: boolean,
  choose?: () => void,
) => ReactNode;

export interface CellSettings<Row> {
  renderItem: RenderRow<Row>;
  idKey: keyof Row;
  lastIndex: number;
  /** The least height of a row. */
  minHeight?: number;
  selectedKeys: ReadonlySet<unknown>;
  /** Missing where rows can't be chosen. */
  toggle?(row: Row): void;
}

/**
 * What all rows of a list share comes to them this way and not through the virtualised list, which
 * would draw every visible row anew for each change.
 */
export const CellContext = createContext<CellSettings<object> | null>(null);

export function ListCell({ row, index }: { row: object; index: number }) {
  const settings = use(CellContext);
  if (!settings) return null;
  const { renderItem, idKey, lastIndex, minHeight, selectedKeys, toggle } = settings;
  const key = row[idKey];
  if (key === undefined || key === null || key === '') return null;

  const isSelected = selectedKeys.has(key);
  const choose = toggle && (() => toggle(row));
  const content = (
    <SectionBoundary>
      <Content
        renderItem={renderItem}
        row={row}
        index={index}
        isLast={index === lastIndex}
        isSelected={isSelected}
        choose={choose}
      />
    </SectionBoundary>
  );
  if (!choose) return <View style={{ minHeight }}>{content}</View>;
  return (
    <Touch
      style={{ minHeight }}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={choose}
    >
      {content}
    </Touch>
  );
}

interface ContentProps {
  renderItem: RenderRow<object>;
  row: object;
  index: number;
  isLast: boolean;
  isSelected: boolean;
  choose?(): void;
}

/** A component of its own, so that a row is drawn again only when one of these differs. */
const Content = ({ renderItem, row, index, isLast, isSelected, choose }: ContentProps) =>
  renderItem(row, index, isLast, isSelected, choose);
