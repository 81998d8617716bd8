/*
 * Lists the authorized users of one card, lets the customer remove them, and leads on to the form
 * that adds another. The screen draws the frame around the list, `Users` reads the list from the
 * store and decides between spinner, error, empty text and rows, and each row handles its own
 * removal. Removal goes through a confirmation to a dispatched operation; the rows hold no state
 * of their own and follow what the store contains.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { VisaSupportStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { confirmChange } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import type { AuthorizedUserModel } from '../../accounts/models';
import { deleteAuthorizedUser, getCardAuthUsers } from '../../accounts/operations';
import { selectCardAuthUsers, selectIsPendingCardAuthUsers } from '../../accounts/selectors';
import { visaDeleteAuthUserEvent } from '../events';
import type { ChosenCard } from '../useOpenForCard';

const NOTE =
  'Authorized users cannot make any changes to the account or enroll online. We may report information about this account under the Authorized User’s and Primary Cardholder’s credit bureaus. Late payments, missed payments, or other defaults on this account may be reflected on their credit reports.';

declare module '@/core/routeParams' {
  interface RouteParams {
    /**
     * Shares its type with the hook that opens this screen, so `cardLabel` may be missing; the
     * line under "Card" is then blank.
     */
    [VisaSupportStackScreens.AUTH_USERS]: ChosenCard;
  }
}

/** The people who may use a card, besides its owner. */
export function VisaAuthUsersScreen() {
  const navigation = useNavigation();
  const { cardId, cardLabel } = useParams<typeof VisaSupportStackScreens.AUTH_USERS>();
  return (
    <>
      <PageHeader title="Manage Authorized Users" />
      <SteadyScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Text maxFontSizeMultiplier={1.5} style={styles.heading}>
            Card
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {cardLabel}
          </Text>
        </View>
        <Users cardId={cardId} />
        <View style={styles.button}>
          <GlobalButton
            onPress={() => navigation.navigate(VisaSupportStackScreens.ADD_AUTH_USER, { cardId })}
            title="Add Authorized User"
          />
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.note}>
          {NOTE}
        </Text>
      </SteadyScrollView>
    </>
  );
}

/**
 * The order of the checks matters. A running load wins, so the error box does not appear before
 * there is an answer; `isKnown` comes before the length, because an empty list means "nobody" only
 * once the list was loaded.
 */
function Users({ cardId }: { cardId: string }) {
  const users = useParametricSelector(selectCardAuthUsers, cardId);
  // `useOpenForCard` dispatches the same operation with the same payload before it navigates, so a
  // load may already be running when this first renders.
  const read = useRead(getCardAuthUsers, { payload: cardId });
  const isPending = useParametricSelector(selectIsPendingCardAuthUsers, cardId);
  useRefreshWhenShown([read]);
  if (isPending) return <FullScreenActivityIndicator />;
  if (!read.isKnown) {
    return <ErrorBox message="We couldn’t load the authorized users." onPress={read.load} />;
  }
  if (users.length === 0) return <Text style={styles.nobody}>No Authorized</Text>;
  // The key joins names and birth date, so that two people of the same name, such as parent and
  // child, still get separate rows.
  return users.map((user) => (
    <User
      cardId={cardId}
      key={`${user.firstName} ${user.lastName} ${user.dateOfBirth}`}
      user={user}
    />
  ));
}

function User({ cardId, user }: { cardId: string; user: AuthorizedUserModel }) {
  const dispatch = useAppDispatch();
  const name = `${user.firstName} ${user.lastName}`;
  // Reached through the confirmation, not directly from the icon. The event is recorded as soon as
  // the customer agrees, whatever the answer to the request will be.
  function remove() {
    visaDeleteAuthUserEvent();
    dispatch(
      deleteAuthorizedUser({
        payload: { cardId, authorizedUser: user },
        // Nothing is taken off the screen here: the row goes away when the store's list no longer
        // holds this user.
        onSuccess: () => dispatch(successToast('User removed from account')),
        onError: () => dispatch(failureToast('Error removing user. Please try again later.')),
      }),
    );
  }
  const ask = () =>
    confirmChange(
      'Please Confirm',
      `Are you sure you want to remove ${name} as an authorized user?`,
      remove,
    );
  return (
    <RowWrapper>
      <View style={styles.user}>
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} style={styles.heading}>
            Authorized Cardholder
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {name}
          </Text>
        </View>
        <IconButton label={`Remove ${name}`} onPress={ask}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} />
        </IconButton>
      </View>
    </RowWrapper>
  );
}

/**
 * `flexShrink` on `texts` lets a long name wrap instead of pushing the trash icon out of the row.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 1, paddingBottom: Spacing.X8 },
  card: { padding: Spacing.GUTTER },
  heading: HeadingTextStyles.title5,
  text: BodyTextStyles.medium,
  nobody: { ...HeadingTextStyles.title3, padding: Spacing.X8, textAlign: 'center' },
  user: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.GUTTER,
  },
  texts: { flexShrink: 1 },
  button: { padding: Spacing.GUTTER },
  note: { ...BodyTextStyles.small, paddingHorizontal: Spacing.GUTTER, textAlign: 'center' },
});
