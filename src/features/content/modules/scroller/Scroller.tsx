/*
 * Combines an editor's headline with tiles of links on a configurable background. All content
 * comes from the module, and the shared parts do the drawing.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { EditorText } from '../parts/EditorText';
import { LinkTiles } from '../parts/LinkTiles';
import { ModuleBackground, modulePadding } from '../parts/ModuleBackground';
import type { ScrollerModel } from './model';

/** A headline above a row of small images. */
export function Scroller({ module }: { module: ScrollerModel }) {
  const { background, headline, headlineColor, links } = module;
  // Used twice, around the whole module and again inside the background, so a larger value moves
  // the tiles in by both amounts but the headline by only one.
  const padding = modulePadding(background.modulePadding);
  return (
    <View style={padding}>
      <EditorText
        color={headlineColor}
        style={[ContentModuleStyles.headline, styles.headline]}
        text={headline}
      />
      <ModuleBackground background={background} style={padding}>
        <LinkTiles links={links} />
      </ModuleBackground>
    </View>
  );
}

const styles = StyleSheet.create({ headline: { marginHorizontal: Spacing.GUTTER } });
