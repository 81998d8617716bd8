import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { TextButton } from '@/ui/buttons/TextButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';

/** Of a page where something is written, with the way to who can help. */
export function WritingHeader({ title }: { title: string }) {
  const navigation = useNavigation();
  const openSupport = () =>
    navigation.navigate(RootStackScreens.CONTACT_US, {
      screen: ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS,
    });
  return (
    <GlobalHeader
      backIconVariant="close"
      renderRight={() => <TextButton onPress={openSupport} title="Help" />}
      textAlign="center"
      title={title}
      titleStyle="secondary"
    />
  );
}
