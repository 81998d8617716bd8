import { useNavigation } from '@react-navigation/native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';

/** Of a page where something is written, with the way to who can help. */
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
