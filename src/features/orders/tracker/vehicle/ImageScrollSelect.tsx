import { Image, type ImageSourcePropType, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PictureOption {
  name: string;
  value: string;
  /** A picture, or a colour. */
  img: ImageSourcePropType | string;
}

interface ImageScrollSelectProps {
  options: PictureOption[];
  selectedValue: string;
  onSelect: (value: string) => void;
}

const DIAMETER = 84;

/** A row of pictures or colours, one of which is chosen. */
export const ImageScrollSelect = ({ options, selectedValue, onSelect }: ImageScrollSelectProps) => (
  <ScrollView
    contentContainerStyle={styles.row}
    horizontal
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
  >
    {options.map(({ name, value, img }) => {
      const isSelected = value === selectedValue;
      return (
        <Tappable
          accessibilityLabel={name}
          aria-checked={isSelected}
          key={value}
          onPress={() => onSelect(value)}
          role="radio"
          style={styles.option}
        >
          <View style={[styles.circle, typeof img === 'string' && swatch(img)]}>
            {typeof img !== 'string' && (
              <Image resizeMode="contain" source={img} style={styles.picture} />
            )}
            {isSelected && (
              <View style={styles.badge}>
                <Icons.Check color={Colors.WHITE} size={24} />
              </View>
            )}
          </View>
          <Text maxFontSizeMultiplier={1.5} style={styles.name}>
            {name}
          </Text>
        </Tappable>
      );
    })}
  </ScrollView>
);

/** White would not be seen on white. */
const swatch = (color: string) => ({
  backgroundColor: color,
  borderColor: color === '#ffffff' ? Colors.GRAY_700 : color,
  borderWidth: 1,
});

const styles = StyleSheet.create({
  row: { gap: Spacing.GUTTER, paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X3 },
  option: { alignItems: 'center', gap: 5 },
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: DIAMETER / 2,
  },
  picture: { ...StyleSheet.absoluteFill, width: DIAMETER, height: DIAMETER },
  badge: { padding: 4, borderRadius: 16, backgroundColor: Colors.BRAND_PRIMARY },
  name: BodyTextStyles.medium,
});
