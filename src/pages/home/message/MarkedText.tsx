import type { ReactNode } from 'react';
import { Txt } from '@/components/ui/Txt';
import type { Color, FontSize } from '@/components/ui/theme';
import { runsOf } from './noticeTexts';

interface MarkedTextProps {
  children: string;
  color: Color;
  size?: FontSize;
  /** Stands at the start of the first 【】. */
  picture?: ReactNode;
}

/** A text whose parts in 【】 are coloured. */
export const MarkedText = ({ children, color, size = 14, picture }: MarkedTextProps) => (
  <Txt size={size} color={color} style={{ lineHeight: 22 }}>
    {runsOf(children).map((run, i) => {
      if (i % 2 === 0) return run;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the runs of one text keep their places
        <Txt key={i} size={size} color="primary">
          {i === 1 && picture ? ['【', picture, run.slice(1)] : run}
        </Txt>
      );
    })}
  </Txt>
);
