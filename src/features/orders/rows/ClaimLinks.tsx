/*
 * Renders up to two links about claims, or nothing when remote config turns claims off. The two
 * flags work independently, and the start link also needs a claim URL for the order.
 */
import { openLink } from '@/core/links/LinkOpener';
import {
  selectRouteProtectionClaimsEnabled,
  selectRouteProtectionPolicy,
} from '@/core/remote-config/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { selectOrderRouteClaimUrl } from '../claims';

interface ClaimLinksProps {
  hasStart: boolean;
  hasPolicy: boolean;
  orderNumber: string;
}

/** Links to claim a lost or damaged order, and to the rules for claims. */
export function ClaimLinks({ hasStart, hasPolicy, orderNumber }: ClaimLinksProps) {
  // Both URLs are read before the early return, because React needs the same hooks in the same
  // order on each render.
  const claimUrl = useParametricSelector(selectOrderRouteClaimUrl, orderNumber);
  const policyUrl = useAppSelector(selectRouteProtectionPolicy);
  if (!useAppSelector(selectRouteProtectionClaimsEnabled)) return null;
  return (
    <>
      {hasStart && claimUrl ? (
        <TextButton onPress={() => openLink(claimUrl)} title="Start a Claim" underline />
      ) : null}
      {hasPolicy && (
        <TextButton
          color={Colors.BLACK}
          onPress={() => openLink(policyUrl)}
          title="View Route Claims Policy"
          underline
        />
      )}
    </>
  );
}
