/*
 * Draws a text block and its buttons in a padded box on the module's background. The box has its
 * own color and vertical padding from the document, while its horizontal padding is fixed.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import { ContentModuleMessage } from '../parts/ContentModuleMessage';
import { ModuleFrame } from '../parts/ModuleFrame';
import type { CenteredCampaignModel } from './model';

/** A centered text with buttons on a background. */
export function CenteredCampaign({ module }: { module: CenteredCampaignModel }) {
  const { background, message, messagePadding, ctas, showAsLinks } = module;
  // A padding of 0 counts as not set here and becomes the standard spacing, as an empty value
  // does.
  const box = {
    backgroundColor: message.colorBlock,
    paddingTop: messagePadding.paddingTop || Spacing.X5,
    paddingBottom: messagePadding.paddingBottom || Spacing.X5,
  };
  return (
    <ModuleFrame background={background} style={styles.background}>
      <View style={[styles.box, box]}>
        <ContentModuleMessage message={message} />
        <ContentModuleCtas ctas={ctas} showAsGrid showAsLinks={showAsLinks} />
      </View>
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({
  background: { padding: Spacing.X5 },
  box: { paddingHorizontal: 10 },
});
