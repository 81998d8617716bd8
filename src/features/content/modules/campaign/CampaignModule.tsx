import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleCtas } from '../parts/ContentModuleCtas';
import { ContentModuleImage } from '../parts/ContentModuleImage';
import { ContentModuleMessage } from '../parts/ContentModuleMessage';
import { ModuleFrame } from '../parts/ModuleFrame';
import type { CampaignModuleModel } from './model';

/** A text with buttons on a background, with an image above or below it. */
export function CampaignModule({ module }: { module: CampaignModuleModel }) {
  const { background, message, image, ctas, showAsLinks } = module;
  return (
    <ModuleFrame background={background}>
      <ContentModuleImage image={image} position="top" />
      <View style={[styles.box, { backgroundColor: message.colorBlock }]}>
        <ContentModuleMessage message={message} />
        <ContentModuleCtas ctas={ctas} showAsLinks={showAsLinks} />
      </View>
      <ContentModuleImage image={image} position="bottom" />
    </ModuleFrame>
  );
}

const styles = StyleSheet.create({ box: { margin: 7, padding: Spacing.GUTTER } });
