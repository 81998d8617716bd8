/*
 * Lays out a city field and a state select as a pair that stacks when the window is too narrow for
 * the text size. The props in `city` and `state` are spread last, so they override the defaults
 * set here.
 */
import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useWindowDimensions } from 'react-native';
import { addressHints } from '@/platform/addressHints';
import { InputPair } from './InputPair';
import { InputRow } from './InputRow';
import { InputSelect } from './InputSelect';
import { InputText } from './InputText';
import { states } from './states';

/**
 * In points at normal text size. In narrower windows, the label "State (optional)" doesn't fit into
 * half a line.
 */
const ROOM_FOR_TWO = 340;

interface CityAndStateProps<Values extends FieldValues> {
  city: ComponentProps<typeof InputText<Values>>;
  state: ComponentProps<typeof InputSelect<Values>>;
}

export function CityAndState<Values extends FieldValues>({
  city,
  state,
}: CityAndStateProps<Values>) {
  // Dividing by the font scale makes large text count as a narrower window: 390 points at a scale
  // of 1.3 count as 300, which is below 340, so the fields are stacked.
  const { width, fontScale } = useWindowDimensions();
  return (
    <InputPair isStacked={width / fontScale < ROOM_FOR_TWO}>
      <InputText autoComplete={addressHints.city} placeholderLabel="City" {...city} />
      <InputRow>
        <InputSelect label="State" options={states} placeholderLabel="State" {...state} />
      </InputRow>
    </InputPair>
  );
}
