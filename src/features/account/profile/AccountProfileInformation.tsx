/*
 * Shows the name and birthday from the stored account, with a button that opens the form for
 * editing them. Missing names stay blank, while a missing month or day is spelled out.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { months } from '@/core/dates/names';
import { AccountStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageDivider } from '@/ui/headers/PageDivider';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { Fact, Panel } from './Panel';

const UNKNOWN = '(no answer)';

export function AccountProfileInformation() {
  const navigation = useNavigation();
  const account = useAppSelector(selectAccountInfo);
  // The defaults also cover a missing account. Months count from 1 but the array from 0, so month
  // 7 reads index 6. Month 0 reads index -1, which is undefined and gives the text for an unknown
  // month.
  const { firstName = '', lastName = '', birthdayMonth = 0, birthdayDay = 0 } = account ?? {};
  return (
    <View>
      <PageDivider title="My Profile" />
      <View style={styles.edit}>
        <TextButton
          onPress={() => navigation.navigate(AccountStackScreens.EDIT_PROFILE)}
          color={Colors.BRAND_PRIMARY_DARK}
          title="Edit"
        />
      </View>
      <Panel>
        <Fact label="First Name" value={firstName} />
        <Fact label="Last Name" value={lastName} />
        <Fact label="Birthday Month" value={months[birthdayMonth - 1] ?? UNKNOWN} />
        <Fact label="Birthday Day" value={birthdayDay ? String(birthdayDay) : UNKNOWN} />
      </Panel>
    </View>
  );
}

/**
 * Absolute placing takes the button out of the column, so it doesn't push the panel down. `top`
 * counts from the outer view, which also holds the title.
 */
const styles = StyleSheet.create({
  edit: { position: 'absolute', right: Spacing.GUTTER_TEXT, top: Spacing.X10 },
});
