/*
 * Shows a rating as stars at the right end of the row and reports a change directly, without a
 * sheet.
 */
import { View } from 'react-native';
import { missing } from '../checks';
import { FieldFrame } from '../FieldFrame';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { RateStars } from './RateStars';

/** Up to five stars, by halves. */
export function CardRate(props: FieldProps<number>) {
  // A rating of 0 becomes '', so a required field without stars counts as blank.
  const { hint, report } = useField(props, (rating) => missing(props, rating || ''));
  return (
    <FieldFrame
      {...props}
      hint={hint}
      right={
        <View style={{ marginLeft: 'auto' }}>
          <RateStars size={20} value={props.value ?? 0} handleChange={report} />
        </View>
      }
    />
  );
}
