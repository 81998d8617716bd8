/*
 * Shows the product's video and, below it, a title with a formatted description. The product's
 * video id leads to a URL and a type, which decide how `VideoPlayer` presents it.
 */
import { StyleSheet, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { WYSIWYG } from '../description/WYSIWYG';
import { selectProductVideoDetails } from './media';
import { VideoPlayer } from './VideoPlayer';
import { videoDescriptionPage } from './videoDescription';

/** A video in which an expert presents the product. */
export function ProductDetailsVideoPlayer() {
  const product = useProductIdSelector(selectProductDetails);
  // The product may not be loaded yet, but the hook must still run, so the id can be undefined
  // here.
  const { videoUrl, videoType } = useParametricSelector(
    selectProductVideoDetails,
    product?.videoId,
  );
  if (!product || !videoUrl) return null;
  const { videoTitle, videoDescription } = product;
  // The title appears only together with a description. `!!` turns an empty description into
  // false, since React Native doesn't accept bare strings outside a `Text`.
  return (
    <>
      <VideoPlayer videoType={videoType} videoUrl={videoUrl} />
      {!!videoDescription && (
        <View style={styles.about}>
          <Heading style={styles.title}>{videoTitle}</Heading>
          <WYSIWYG content={videoDescriptionPage(videoDescription)} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  about: { paddingVertical: Spacing.X8, backgroundColor: Colors.NEUTRAL },
  title: { ...HeadingTextStyles.title4, marginBottom: Spacing.X3, textAlign: 'center' },
});
