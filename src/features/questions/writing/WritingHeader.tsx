import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';

/** The header of a page with a form, with a link to customer support. */
export function WritingHeader({ title }: { title: string }) {
  const navigation = useNavigation();
  const openSupport = () =>
    navigation.navigate(RootStackScreens.CONTACT_US, {
      screen: ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS,
    });
  return (
    <PageHeader
      backIconVariant="close"
      renderRight={() => <TextButton onPress={openSupport} title="Help" />}
      title={title}
    />
  );
}
