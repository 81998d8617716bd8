/*
 * Lays out a story from top to bottom inside a frame that draws its background: image, text box
 * with buttons, image, link tiles. All content comes from the model, and the component keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import { ContentModuleImage } from '../parts/ContentModuleImage';
import { ContentModuleMessage } from '../parts/ContentModuleMessage';
import { LinkTiles } from '../parts/LinkTiles';
import { ModuleFrame } from '../parts/ModuleFrame';
import type { StoryModuleModel } from './model';

/** An image, a text with buttons, and a row of small images with links. */
export function StoryModule({ module }: { module: StoryModuleModel }) {
  const { background, message, image, ctas, showAsLinks, links } = module;
  // The same image is handed over both above and below the box, and only `position` tells the two
  // places apart. The block colour covers the text and buttons, but not the images or tiles.
  return (
    <ModuleFrame background={background}>
      <ContentModuleImage image={image} position="top" />
      <View style={[styles.box, { backgroundColor: message.colorBlock }]}>
        <ContentModuleMessage message={message} />
        <ContentModuleCtas ctas={ctas} showAsLinks={showAsLinks} />
      </View>
      <ContentModuleImage image={image} position="bottom" />
      <LinkTiles links={links} />
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ box: { padding: Spacing.GUTTER } });
