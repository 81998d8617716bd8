/*
 * Offers digital and mailed rewards as two radio rows to customers with a linked account. The
 * selected and the pending row both come from the store, so a press changes nothing by itself: it
 * opens a confirmation, which logs an event and dispatches the update, and the rows then follow
 * the store. The outcome is reported in a toast.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { getAccountInfo } from '@/api/account/operations';
import {
  selectHasLinkedAccount,
  selectHasQuorvelPremiereVisa,
  selectRewardsDeliveryPreference,
} from '@/api/account/selectors';
import { ImageAssets } from '@/core/images/bundled';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { Pressable } from '@/platform/Pressable';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { RadioButton } from '@/ui/controls/RadioButton';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { confirmChange } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import type { IssuanceType } from '../rewards/models';
import { updateCardAccountGiftCardPreference } from '../rewards/operations';
import { selectCardAccountGiftCardPreferenceIsPending } from '../rewards/selectors';
import { accountEnableDigitalRewardsEvent, accountEnablePhysicalRewardsEvent } from './events';

/** Lets card holders choose how to receive rewards. */
export function RewardsSettingsMethods() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  return isLinked && <Methods />;
}

/**
 * Separate from the exported component so that the account info is read only once an account is
 * linked.
 */
function Methods() {
  const dispatch = useAppDispatch();
  const { digitalIsSelected, physicalIsSelected } = useAppSelector(selectRewardsDeliveryPreference);
  // Gates both selections: until the account info is known neither radio is selected, so a default
  // in the store isn't shown as the customer's own choice.
  const { isKnown } = useRead(getAccountInfo, undefined);
  const { isPendingDigital, isPendingPhysical } = useAppSelector(
    selectCardAccountGiftCardPreferenceIsPending,
  );
  // Decides only the picture beside "By Mail"; the two methods are the same for both kinds of
  // card.
  const isPremium = useAppSelector(selectHasQuorvelPremiereVisa);
  const picture = isPremium
    ? ImageAssets.visaRewardsPremiereGiftCard
    : ImageAssets.visaRewardsGiftCard;

  // Shared by both confirmations. The reason for a failure goes into the toast as it is, so it has
  // to be text that a customer can read.
  const changeTo = (issuanceType: IssuanceType) =>
    dispatch(
      updateCardAccountGiftCardPreference({
        payload: { issuanceType },
        onSuccess: () => dispatch(successToast('Delivery method successfully updated')),
        onError: (reason) => dispatch(failureToast(reason)),
      }),
    );
  // The event is logged inside the confirm callback, so it counts confirmed changes and not mere
  // presses. It goes out before the request, so a change that then fails has been counted too.
  const askForDigital = () =>
    confirmChange(
      'Are you sure you want to change to receiving digitally?',
      'You will see rewards in the app.',
      () => {
        accountEnableDigitalRewardsEvent();
        changeTo('ELECTRONIC');
      },
    );
  // The event and the issuance type have to stay a matching pair, here physical with PHYSICAL, or
  // analytics would record a different method from the one requested.
  const askForMail = () =>
    confirmChange(
      'Are you sure you want to change to receiving by mail?',
      'You no longer see rewards in the app.',
      () => {
        accountEnablePhysicalRewardsEvent();
        changeTo('PHYSICAL');
      },
    );
  return (
    <View>
      <View style={styles.header}>
        <SectionHeader fontSize={15} title="receiving method" />
      </View>
      <View role="radiogroup" style={styles.methods}>
        <Method
          body="Access your entire Rewards balance in one digital gift card to use in store or online."
          isPending={isPendingDigital}
          isSelected={isKnown && digitalIsSelected}
          onPress={askForDigital}
          tag="Most Popular"
          title="Digital Rewards"
        />
        <Method
          body="Receive physical gift cards. Please allow for 10-15 business days to process after your billing cycle."
          isPending={isPendingPhysical}
          isSelected={isKnown && physicalIsSelected}
          onPress={askForMail}
          picture={<Image resizeMode="contain" source={picture} style={styles.picture} />}
          title="By Mail"
        />
      </View>
    </View>
  );
}

/**
 * The parent owns isSelected and isPending, and the row keeps no state of its own. Without a tag
 * or a picture the row leaves that element out.
 */
interface MethodProps {
  title: string;
  tag?: string;
  body: string;
  picture?: ReactNode;
  isSelected: boolean;
  /** Whether the customer is switching to this method. */
  isPending: boolean;
  onPress: () => void;
}

/**
 * The whole row can be pressed, but accessible={false} and tabIndex={-1} keep the outer Pressable
 * from being a second control for screen readers and the keyboard. That role is left to the radio
 * button, which gets the same onPress. While a change is pending a spinner takes the radio
 * button's place.
 */
function Method({ title, tag, body, picture, isSelected, isPending, onPress }: MethodProps) {
  // The current method can't be chosen again, and a pending one can't be pressed twice. With
  // digital selected and nothing pending, for instance, only "By Mail" opens a confirmation.
  const isDisabled = isSelected || isPending;
  return (
    <RowWrapper>
      <Pressable
        accessible={false}
        disabled={isDisabled}
        tabIndex={-1}
        onPress={onPress}
        style={styles.method}
      >
        {isPending ? (
          <LoadingIndicator size={16} />
        ) : (
          <RadioButton
            isDisabled={isDisabled}
            isSelected={isSelected}
            label={title}
            onPress={onPress}
          />
        )}
        <View style={styles.texts}>
          {tag && (
            <Text maxFontSizeMultiplier={1.5} style={styles.tag}>
              {tag}
            </Text>
          )}
          <View style={styles.titleLine}>
            <Text maxFontSizeMultiplier={1.5} style={styles.title}>
              {title}
            </Text>
            {picture}
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.body}>
            {body}
          </Text>
        </View>
      </Pressable>
    </RowWrapper>
  );
}

/**
 * The texts take the remaining width with flex: 1, so a long description wraps beside the radio
 * button instead of running past the row.
 */
const styles = StyleSheet.create({
  header: { padding: Spacing.GUTTER },
  methods: { gap: 1 },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    padding: Spacing.GUTTER,
  },
  texts: { flex: 1, gap: Spacing.X1 },
  tag: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY, textTransform: 'uppercase' },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  title: HeadingTextStyles.title3,
  picture: { width: 40, height: 26 },
  body: BodyTextStyles.small,
});
