/*
 * Shows a boolean field as a labelled row with a switch pushed to its right end, and hands each
 * new value straight to `changeValue`.
 */
import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import { FieldFrame } from '../FieldFrame';
import type { FieldProps } from '../FieldProps';
import { Toggle } from './Toggle';

/** On or off: never missing. */
export function CardSwitch({ ref, value, changeValue, ...look }: FieldProps<boolean>) {
  // There is nothing to find wrong: a missing value simply shows as off.
  useImperativeHandle(ref, () => ({ validate: () => '' }));
  return (
    <FieldFrame
      {...look}
      right={
        <View style={{ marginLeft: 'auto' }}>
          <Toggle label={look.label} value={Boolean(value)} onChange={changeValue} />
        </View>
      }
    />
  );
}
