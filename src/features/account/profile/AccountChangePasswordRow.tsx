/*
 * Draws the password section of the profile, with a fixed mask in place of the value and a button
 * that opens the page for changing it.
 */
import { useNavigation } from '@react-navigation/native';
import { AccountStackScreens } from '@/core/routes';
import { TextButton } from '@/ui/buttons/TextButton';
import { Fact, Panel } from './Panel';

/** The number of dots doesn't reveal the password's length. */
const HIDDEN = '••••••••';

export function AccountChangePasswordRow() {
  const navigation = useNavigation();
  const change = () => navigation.navigate(AccountStackScreens.EDIT_PASSWORD);
  return (
    <Panel action={<TextButton onPress={change} title="Change" />}>
      <Fact label="Password" value={HIDDEN} />
    </Panel>
  );
}
