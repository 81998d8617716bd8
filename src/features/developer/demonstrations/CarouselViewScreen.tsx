/*
 * Demonstrates a carousel that is moved with buttons. `useCarouselView` holds the position: its
 * `screenNumber` goes to the carousel, and its handlers and disabled flags go to `Nav`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { CarouselView } from '@/ui/controls/CarouselView';
import { useCarouselView } from '@/ui/controls/useCarouselView';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * The texts are also the React keys, so they must differ from each other.
 */
const SLIDES = ['Slide 1', 'Slide 2', 'Slide 3'];

export function CarouselViewScreen() {
  // The hook gets the number of slides from the same list that is drawn, so adding a slide needs
  // no other change.
  const { screenNumber, ...nav } = useCarouselView(SLIDES.length);
  return (
    <>
      <PageHeader title="Carousel View" />
      <CarouselView screenNumber={screenNumber}>
        {SLIDES.map((slide) => (
          <CarouselView.Item key={slide}>
            <Text style={styles.slide}>{slide}</Text>
          </CarouselView.Item>
        ))}
      </CarouselView>
      <Nav {...nav} />
    </>
  );
}

/**
 * Derived from the hook's return type, so a renamed handler or flag shows up here as a type error.
 */
type NavProps = Pick<
  ReturnType<typeof useCarouselView>,
  'handleOnPressNext' | 'handleOnPressPrevious' | 'nextDisabled' | 'prevDisabled'
>;

function Nav({ handleOnPressNext, handleOnPressPrevious, nextDisabled, prevDisabled }: NavProps) {
  return (
    <View style={styles.nav}>
      <View style={styles.button}>
        <GlobalButton disabled={prevDisabled} onPress={handleOnPressPrevious} title="Previous" />
      </View>
      <View style={styles.button}>
        <GlobalButton disabled={nextDisabled} onPress={handleOnPressNext} title="Next" />
      </View>
    </View>
  );
}

/**
 * `marginTop: 0` takes precedence over `margin`, because the slide's own margin already leaves the
 * space above the buttons.
 */
const styles = StyleSheet.create({
  slide: { ...BodyTextStyles.medium, margin: Spacing.GUTTER_TEXT },
  nav: { flexDirection: 'row', gap: 8, margin: Spacing.GUTTER, marginTop: 0 },
  button: { flex: 1 },
});
