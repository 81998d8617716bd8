/*
 * Shows a single image, edge to edge if the editor chose the full width and with a margin on both
 * sides otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { DynamicImage } from '../parts/DynamicImage';
import type { ImageBannerModel } from './model';

export const ImageBanner = ({ module }: { module: ImageBannerModel }) => (
  <View style={!module.fullWidth && styles.inset}>
    <DynamicImage alt={module.imageAltText} image={module.mobileImage} />
  </View>
);

const styles = StyleSheet.create({ inset: { marginHorizontal: Spacing.X5 } });
