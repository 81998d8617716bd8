import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SHORT_LINK_HOST } from '@/core/config/environment';
import { BASE_INPUT_HEIGHT } from '@/ui/inputs/InputStyles';
import { InputText } from '@/ui/inputs/InputText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useRegistryEntry } from './RegistryForm';
import { RegistryFormSection } from './RegistryFormSection';

interface CustomLinkFieldProps {
  title: string;
  placeholder?: string;
}

/** The field for the part of the link that the owner can choose, with the fixed part before it. */
export function CustomLinkField({ title, placeholder }: CustomLinkFieldProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <RegistryFormSection
      title={title}
      tooltipText={`Create a personalized link for sharing or including on your invites — ${SHORT_LINK_HOST}/yournamehere`}
    >
      <View style={styles.row}>
        <Text
          maxFontSizeMultiplier={1.25}
          // Puts the text on the same line as the text of the field.
          style={[styles.host, { marginTop: (BASE_INPUT_HEIGHT * fontScale) / 2 - 10 }]}
        >
          {`${SHORT_LINK_HOST}/`}
        </Text>
        <View style={styles.link}>
          <InputText
            {...useRegistryEntry('customLink')}
            accessibilityLabel="Custom Link"
            autoCapitalize="none"
            autoCorrect={false}
            placeholder={placeholder}
          />
        </View>
      </View>
    </RegistryFormSection>
  );
}

const styles = StyleSheet.create({
  // On narrow phones with large text, the parts are shown below each other.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: Spacing.X2 },
  host: {
    ...BodyTextStyles.small,
    padding: Spacing.X2,
    color: Colors.GRAY_700,
    backgroundColor: Colors.GRAY_100,
  },
  link: { flexGrow: 1, flexBasis: 130 },
});
