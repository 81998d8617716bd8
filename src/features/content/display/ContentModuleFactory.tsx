/*
 * Turns a content record into the component that draws it. ContentModuleFactory sets up an error
 * boundary, and Modules works inside it, looking up the component by the record's schema. A
 * personalized group has no component of its own: Modules renders itself again for the modules of
 * the first audience. The text props travel unchanged through each level to the final component.
 */
import type { ReactNode } from 'react';
import { selectCanPreviewMobileContent } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { isContentGroup } from '../audience/contentGroup';
import type { BaseModuleModel } from '../documents/base';
import { ContentTypeSchemas } from '../documents/schemas';
import { AppTextModule } from '../modules/app-text/AppTextModule';
import type { EmbeddedText } from '../modules/app-text/model';
import { BannerModule } from '../modules/banner/BannerModule';
import { CampaignModule } from '../modules/campaign/CampaignModule';
import { CardContentSlider } from '../modules/card-content-slider/CardContentSlider';
import { TOLVOfferModule } from '../modules/card-offer/TOLVOfferModule';
import { CardSlider } from '../modules/card-slider/CardSlider';
import { CenteredCampaign } from '../modules/centered-campaign/CenteredCampaign';
import { CollectionModule } from '../modules/collection/CollectionModule';
import { ContentSlider } from '../modules/content-slider/ContentSlider';
import { ImageBanner } from '../modules/image-banner/ImageBanner';
import { PersonalizedRecommenderModule } from '../modules/personalized-recommender/PersonalizedRecommenderModule';
import { AlgoliaRecommenderModule } from '../modules/recommender/AlgoliaRecommenderModule';
import { RichTextJSONModule } from '../modules/rich-text/RichTextJSONModule';
import { Scroller } from '../modules/scroller/Scroller';
import { SneakerReleaseModule } from '../modules/sneaker-release/SneakerReleaseModule';
import { StoryModule } from '../modules/story/StoryModule';
import { TextDivider } from '../modules/text-divider/TextDivider';
import { VideoModule } from '../modules/video/VideoModule';
import { ErrorBoundaryModule } from './ErrorBoundaryModule';

interface ModuleProps extends EmbeddedText {
  /**
   * A selector's result can be passed on directly, as undefined renders nothing.
   */
  module?: BaseModuleModel;
}

/** Each component takes the record of its own type of module. */
type ModuleComponent = (props: EmbeddedText & { module: never }) => ReactNode;

/**
 * A new type of module needs an entry here, or it renders nothing. Typing the module prop as never
 * lets components with different record types share one map, since a function that takes some
 * specific record also accepts never.
 */
const COMPONENTS = new Map<string, ModuleComponent>([
  [ContentTypeSchemas.ALGOLIA_RECOMMENDER, AlgoliaRecommenderModule],
  [ContentTypeSchemas.APP_TEXT_MODULE, AppTextModule],
  [ContentTypeSchemas.BANNER_MODULE, BannerModule],
  [ContentTypeSchemas.CAMPAIGN_MODULE, CampaignModule],
  [ContentTypeSchemas.CARD_SLIDER, CardSlider],
  [ContentTypeSchemas.CARD_SLIDER_CONTENT, CardContentSlider],
  [ContentTypeSchemas.CENTERED_CAMPAIGN, CenteredCampaign],
  [ContentTypeSchemas.COLLECTION_MODULE, CollectionModule],
  [ContentTypeSchemas.CONTENT_SLIDER, ContentSlider],
  [ContentTypeSchemas.IMAGE_BANNER, ImageBanner],
  [ContentTypeSchemas.PERSONALIZED_RECOMMENDER, PersonalizedRecommenderModule],
  [ContentTypeSchemas.RICH_TEXT_JSON, RichTextJSONModule],
  [ContentTypeSchemas.SCROLLER, Scroller],
  [ContentTypeSchemas.SNEAKER_RELEASE, SneakerReleaseModule],
  [ContentTypeSchemas.STORY_MODULE, StoryModule],
  [ContentTypeSchemas.TEXT_DIVIDER, TextDivider],
  [ContentTypeSchemas.TOLV_OFFER, TOLVOfferModule],
  [ContentTypeSchemas.VIDEO_MODULE, VideoModule],
]);

/**
 * Kept apart from the factory because an error boundary catches just the errors thrown below it.
 * Nested modules come back here rather than to the factory, so a group shares one boundary, and a
 * failure that reaches it from one module leaves out the whole group.
 */
function Modules({ module, ...text }: ModuleProps) {
  if (!module) return null;
  // Checked before the lookup, as the map has no entry for groups.
  if (isContentGroup(module)) {
    // Expects a group that chooseAudience has narrowed, since audiences after the first are
    // ignored. An empty list gives undefined, which renders nothing. The position in the key keeps
    // two uses of one module apart: an id of hero at positions 0 and 2 becomes hero-0 and hero-2.
    return module.groups[0]?.components.map((component, position) => (
      <Modules key={`${component._meta.deliveryId}-${position}`} module={component} {...text} />
    ));
  }
  const Component = COMPONENTS.get(module._meta.schema);
  // The cast is needed because the compiler can't tell which record type belongs to a schema found
  // at run time. The record must therefore have been read with the model that its schema calls
  // for.
  return Component && <Component module={module as never} {...text} />;
}

/** Shows a module of any type. If rendering it fails, it is left out. */
export function ContentModuleFactory(props: ModuleProps) {
  // Decides whether a failed module shows its error message or nothing.
  const canPreview = useAppSelector(selectCanPreviewMobileContent);
  return (
    <ErrorBoundaryModule canPreview={canPreview}>
      <Modules {...props} />
    </ErrorBoundaryModule>
  );
}
