/*
 * Builds the schema addresses by which a document's type is recognized. They are compared as whole
 * strings with `_meta.schema`, so a name must match the content service exactly, including case.
 * `UNKNOWN` is no address: it is the default for documents that name no schema.
 */
import { CONTENT_SCHEMA_BASE_URL } from '@/core/config/environment';

/**
 * For example, "scroller" gives the base address followed by `contentTypes/scroller`.
 */
const kind = (name: string) => `${CONTENT_SCHEMA_BASE_URL}contentTypes/${name}`;

/** The schemas that identify the type of a document. */
export const ContentTypeSchemas = {
  ALGOLIA_RECOMMENDER: kind('algolia-recommender'),
  APP_TEXT_MODULE: kind('app-text-module'),
  BANNER_MODULE: kind('banner-module'),
  CAMPAIGN_MODULE: kind('campaign-module'),
  CARD_SLIDER: kind('card-slider'),
  CARD_SLIDER_CONTENT: kind('card-slider-content'),
  CENTERED_CAMPAIGN: kind('centered-campaign'),
  COLLECTION_MODULE: kind('collection-module'),
  CONTENT_SLIDER: kind('content-slider'),
  TOLV_OFFER: kind('tolv'),
  IMAGE_BANNER: kind('image-banner'),
  PERSONALIZED_CONTENT_GROUP: kind('personalizedContentGroup'),
  PERSONALIZED_RECOMMENDER: kind('personalized-recommender'),
  SCROLLER: kind('scroller'),
  SNEAKER_RELEASE: kind('sneaker-release'),
  STORY_MODULE: kind('story-module'),
  TEXT_DIVIDER: kind('text-divider'),
  RICH_TEXT_JSON: kind('rich-text-json'),
  VIDEO_MODULE: kind('video-module'),
  UNKNOWN: 'unknown',
};
