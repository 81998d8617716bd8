import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleCtas } from '../../module-parts/ContentModuleCtas';
import { ContentModuleImage } from '../../module-parts/ContentModuleImage';
import { ContentModuleMessage } from '../../module-parts/ContentModuleMessage';
import { LinkTiles } from '../../module-parts/LinkTiles';
import { ModuleFrame } from '../../module-parts/ModuleFrame';
import type { StoryModuleModel } from './model';

/** An image, a text with buttons, and a row of small images with links. */
export function StoryModule({ module }: { module: StoryModuleModel }) {
  const { background, message, image, ctas, showAsLinks, links } = module;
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
