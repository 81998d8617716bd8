import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';

interface CarouselPaginationRectanglesProps {
  numberOfSlides: number;
  /** Counted from 0. */
  activeSlide: number;
  color?: string;
}

/** With more slides than this no bars are drawn: they would be too small to tell apart. */
const MOST_MARKS = 12;

/** A row with one bar for each slide of a carousel. The bar of the active slide is colored. */
export function CarouselPaginationRectangles({
  numberOfSlides,
  activeSlide,
  color = Colors.BRAND_PRIMARY,
}: CarouselPaginationRectanglesProps) {
  const window = useWindowDimensions().width;
  if (numberOfSlides <= 1 || numberOfSlides > MOST_MARKS) return null;
  const margin = (0.05 * window) / numberOfSlides;
  const width = Math.min((window - 40) / numberOfSlides - margin, window / 6);
  return (
    <View style={styles.marks}>
      {Array.from({ length: numberOfSlides }, (_, slide) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: bars are identified by position
          key={slide}
          style={{
            width,
            height: 4,
            margin,
            backgroundColor: slide === activeSlide ? color : Colors.TRANSPARENT_DARK_20,
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ marks: { flexDirection: 'row' } });
