import { getAccountInfo } from '@/api/account/operations';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { Marketing, type MarketingProfile } from '@/platform/services/marketing';

/**
 * Reports to the marketing service about a shopper who has typed their email address, but isn't
 * signed in. `report` sends events, which can make the service email them.
 *
 * The phone's marketing profile is theirs only for that moment. Otherwise, this phone would get their
 * push messages, and they would get emails about products that somebody else has looked at.
 */
export function reportAs(shopper: MarketingProfile, report = () => {}): void {
  Marketing.setProfile(shopper);
  report();
  Marketing.resetProfile();
  if (AuthService.isCustomer) dispatch(getAccountInfo());
}
