import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { Touch } from '@/components/ui/Touch';

export type RenderRow<Row> = (row: Row, index: number, isLast: boolean, isSelected: boolean) => ReactNode;

export interface CellSettings<Row> {
  renderItem: RenderRow<Row>;
  idKey: keyof Row;
  lastIndex: number;
  height?: number;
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
  const { renderItem, idKey, lastIndex, height, selectedKeys, toggle } = settings;
  const key = row[idKey];
  if (key === undefined || key === null || key === '') return null;

  const isSelected = selectedKeys.has(key);
  const content = (
    <Content renderItem={renderItem} row={row} index={index} isLast={index === lastIndex} isSelected={isSelected} />
  );
  if (!toggle) return <View style={{ height }}>{content}</View>;
  return (
    <Touch
      style={{ height }}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      onPress={() => toggle(row)}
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
}

/** By itself, so that a row is drawn anew only when one of these differs: not for each page or choice. */
const Content = ({ renderItem, row, index, isLast, isSelected }: ContentProps) =>
  renderItem(row, index, isLast, isSelected);
