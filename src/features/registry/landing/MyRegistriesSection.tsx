/*
 * Lists the shopper's registries, each of which can be opened with a press or deleted through its
 * swipeable row, or shows a placeholder if there are none. The list comes from the store and is
 * not copied into local state, so it changes only when the store does. Below it are the buttons to
 * create and search.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { RegistryType } from '@/features/registry/types';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { confirm } from '@/ui/sheets/confirm';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { openedRegistryDetailsEvent, openedRegistrySearchEvent } from '../events';
import { getAccountRegistries } from '../loading';
import type { RegistryModel } from '../models';
import { deleteRegistry } from '../operations';
import { RegistryRow } from '../rows/RegistryRow';
import { SwipeableRow } from '../rows/SwipeableRow';
import { useOpenRegistry } from '../rows/useOpenRegistry';
import { selectAccountRegistries, selectRegistryFailure } from '../selectors';

/** The shopper's registries, with buttons to create and find more. */
export function MyRegistriesSection() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const openRegistry = useOpenRegistry();
  const registries = useAppSelector(selectAccountRegistries);

  // The create screen always gets the wedding type from here, both from the button below the list
  // and from the one in the placeholder.
  const create = () =>
    navigation.navigate(RegistryStackScreens.CREATE_REGISTRY, {
      registryType: RegistryType.WEDDING,
    });
  // The event is reported before the screen changes, as it is in open.
  function search() {
    openedRegistrySearchEvent();
    navigation.navigate(RegistryStackScreens.REGISTRY_SEARCH);
  }
  function open(registry: RegistryModel) {
    openedRegistryDetailsEvent(registry.id);
    openRegistry(registry);
  }
  // Nothing is dispatched until the shopper confirms, because the deletion is started only in the
  // callback given to confirm. The name is part of the question, so that it is clear which row was
  // swiped.
  const remove = ({ id, name }: RegistryModel) =>
    confirm('Delete Registry', `Are you sure you want to delete "${name}"?`, 'Delete', () =>
      dispatch(
        deleteRegistry({
          payload: id,
          // A given reason is shown as it is. Without one, a registry called Camping gives: Failed
          // to delete "Camping". Please try again.
          onError: (reason) =>
            dispatch(failureToast(reason || `Failed to delete "${name}". Please try again.`)),
        }),
      ),
    );

  // The create button stands below the list only if there are registries, because the placeholder
  // has its own. The search button is shown in both cases.
  return (
    <View style={styles.section}>
      {registries.length > 0 ? (
        <>
          <Heading style={styles.title}>My Registries</Heading>
          <View>
            {registries.map((registry) => (
              <SwipeableRow
                key={registry.id}
                name={registry.name}
                onDelete={() => remove(registry)}
              >
                <RegistryRow onPress={() => open(registry)} registry={registry} />
              </SwipeableRow>
            ))}
          </View>
        </>
      ) : (
        <NoRegistries onCreate={create} />
      )}
      <View style={styles.buttons}>
        {registries.length > 0 && (
          <GlobalButton
            onPress={create}
            renderIcon={(color) => <Icons.Plus color={color} size={20} width={3} />}
            title="Create New Registry"
          />
        )}
        <GlobalButton
          onPress={search}
          renderIcon={(color) => <Icons.Search color={color} size={20} />}
          title="Search Registries"
          variant="tertiary"
        />
      </View>
    </View>
  );
}

/** Shown if there are no registries, or if they failed to load. */
function NoRegistries({ onCreate }: { onCreate: () => void }) {
  // Needed only to load the registries again after a failure. Creating one is left to the parent
  // through onCreate.
  const dispatch = useAppDispatch();
  // Looked up by the type prefix of getAccountRegistries, the same thunk that a retry dispatches.
  // As this component is drawn only for an empty list, a failed reload does not replace registries
  // that are already shown.
  const failure = useParametricSelector(selectRegistryFailure, getAccountRegistries.typePrefix);
  return (
    <View style={styles.none}>
      {failure ? (
        <EmptyDataState
          onPress={() => dispatch(getAccountRegistries())}
          subtitle={failure}
          title="Error"
        />
      ) : (
        <EmptyDataState
          subtitle="Get started by creating your first registry"
          title="No Registries Yet"
        >
          <Tappable accessibilityRole="button" onPress={onCreate} style={styles.create}>
            <Icons.Plus color={Colors.BRAND_PRIMARY} size={20} />
            <Text maxFontSizeMultiplier={1.5} style={styles.createTitle}>
              Create Registry
            </Text>
          </Tappable>
        </EmptyDataState>
      )}
    </View>
  );
}

/**
 * Shared text styles are spread first, so that the keys after them, such as the colour of
 * createTitle, take precedence.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.X5, paddingVertical: Spacing.X5 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  none: { backgroundColor: Colors.GRAY_50 },
  create: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X1,
    minHeight: Spacing.X11,
  },
  createTitle: {
    ...BodyTextStyles.medium,
    color: Colors.BRAND_PRIMARY,
    textDecorationLine: 'underline',
  },
  buttons: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER_TEXT },
});
