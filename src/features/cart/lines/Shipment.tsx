import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { ShippingProduct } from './ShippingProduct';

/** The number of lines that fit on a phone. */
export const LINES_ON_SCREEN = 3;

interface ShipmentTitleProps {
  title: string;
  selectCount: (state: RootState) => number;
}

interface ShipmentProps extends ShipmentTitleProps {
  selectIds: (state: RootState) => string[];
  hasHeading: boolean;
}

/**
 * The lines with one delivery method. Lines beyond the first screen are rendered later, so that the
 * page opens faster.
 */
export function Shipment({ selectIds, hasHeading, ...heading }: ShipmentProps) {
  const ids = useAppSelector(selectIds);
  const hasAll = useDeferredValue(true, false);
  if (ids.length === 0) return null;
  return (
    <>
      {hasHeading && <ShipmentTitle {...heading} />}
      {(hasAll ? ids : ids.slice(0, LINES_ON_SCREEN)).map((id) => (
        <ShippingProduct id={id} key={id} />
      ))}
    </>
  );
}

/** A separate component, so that a change of the quantity doesn't redraw the other lines. */
function ShipmentTitle({ title, selectCount }: ShipmentTitleProps) {
  const count = useAppSelector(selectCount);
  return <Heading style={styles.heading}>{`${title} (${count})`}</Heading>;
}

const styles = StyleSheet.create({
  heading: {
    ...HeadingTextStyles.title4,
    paddingVertical: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    backgroundColor: Colors.NEUTRAL_LIGHT,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
