import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useEffectEvent, useId, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { followStep } from '@/platform/interaction/pageFocus';

/** The id of the `Step` around a heading. */
export const StepId = createContext<string | undefined>(undefined);

interface StepProps extends ViewProps {
  /** Changes with each step. Undefined while the step is hidden. */
  step?: string | number;
}

/**
 * Contains the current step of a page with several. When `step` changes, keyboards and screen readers
 * continue at the first heading inside.
 */
export function Step({ step, ...view }: StepProps) {
  const ownId = useId();
  // A step inside another one shares its id, because they have the same first heading.
  const id = use(StepId) ?? ownId;
  const page = use(NavigationRouteContext)?.key;
  const followed = useRef(step);
  const follow = useEffectEvent(() => {
    if (step !== undefined) followStep(id, page);
  });
  useLayoutEffect(() => {
    if (followed.current === step) return;
    followed.current = step;
    follow();
  }, [step]);
  return (
    <StepId value={id}>
      <View {...view} id={ownId} />
    </StepId>
  );
}
