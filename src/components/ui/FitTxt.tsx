import { Txt, type TxtProps } from './Txt';

/**
 * One line that is never cut: where it lacks room its letters get smaller. For figures, amounts, times and dates, which
 * would read as others without their end.
 */
export const FitTxt = (props: TxtProps) => <Txt {...props} numberOfLines={1} adjustsFontSizeToFit />;
