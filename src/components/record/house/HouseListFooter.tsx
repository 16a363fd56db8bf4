import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { type ReactNode, useRef } from 'react';
import { LearnGuide, type LearnGuideHandle } from '@/components/tutorial/LearnGuide';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors } from '@/components/ui/theme';

interface HouseListFooterProps {
  /** The place in the app that the tutorials explain. */
  guide: string;
  /** Only the icon stands for the tutorials. */
  hiddenGuideText?: boolean;
  secondLeft?: ReactNode;
  addText: string;
  addIcon?: ReactNode;
  onAdd(): void;
}

/** Below a list of houses: its tutorials, and the button to add a house. */
export function HouseListFooter({ guide, hiddenGuideText, secondLeft, addText, addIcon, onAdd }: HouseListFooterProps) {
  const tutorials = useRef<LearnGuideHandle>(null);
  return (
    <>
      <BottomActions
        leftText="教程"
        leftTextColor={colors.primary}
        hiddenLeftText={hiddenGuideText}
        leftIcon={<GraduationCap size={hiddenGuideText ? 20 : 14} color={colors.primary} />}
        onLeft={() => tutorials.current?.show()}
        secondLeft={secondLeft}
        rightText={addText}
        rightIcon={addIcon}
        onRight={onAdd}
      />
      <LearnGuide ref={tutorials} type={guide} />
    </>
  );
}
