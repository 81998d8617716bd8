/*
 * Turns a raw content document into the record of its module type, chosen by the schema in its
 * metadata. Three maps from schemas to records build on each other: groups allow the fewest types,
 * pages add some, and loading by key adds more. One lookup function is bound to each map, so the
 * place where a module appears decides which types are accepted.
 */
import type { BaseModuleModel } from '../documents/base';
import { ContentTypeSchemas } from '../documents/schemas';
import { AppTextModel } from './app-text/model';
import { BannerModuleModel } from './banner/model';
import { CampaignModuleModel } from './campaign/model';
import { CardContentSliderModel } from './card-content-slider/model';
import { TOLVOfferModel } from './card-offer/model';
import { CardSliderModel } from './card-slider/model';
import { CenteredCampaignModel } from './centered-campaign/model';
import { CollectionModuleModel } from './collection/model';
import { ContentSliderModel } from './content-slider/model';
import { ImageBannerModel } from './image-banner/model';
import { PersonalizedRecommenderModel } from './personalized-recommender/model';
import { AlgoliaRecommenderModel } from './recommender/model';
import { RichTextJSONModel } from './rich-text/model';
import { ScrollerModel } from './scroller/model';
import { SneakerReleaseModel } from './sneaker-release/model';
import { StoryModuleModel } from './story/model';
import { TextDividerModel } from './text-divider/model';
import { VideoModuleModel } from './video/model';

/**
 * Every record function takes unchecked data, so documents can be passed on without a check of
 * their fields.
 */
type ModuleRecords = ReadonlyMap<string, (document: unknown) => BaseModuleModel>;

/**
 * Also accepts null or a document without metadata. These get the unknown schema, which none of
 * the maps contains.
 */
const schemaOf = (document: unknown): string =>
  (document as { _meta?: { schema?: string } } | null)?._meta?.schema ?? ContentTypeSchemas.UNKNOWN;

/**
 * Gives undefined for a schema that is not in the map, so callers must handle a module that is
 * left out.
 */
const recordBy =
  (records: ModuleRecords) =>
  (document: unknown): BaseModuleModel | undefined =>
    records.get(schemaOf(document))?.(document);

/** The types of modules that can be in a group for an audience. */
const GROUP_RECORDS: ModuleRecords = new Map<string, (document: unknown) => BaseModuleModel>([
  [ContentTypeSchemas.BANNER_MODULE, BannerModuleModel],
  [ContentTypeSchemas.CAMPAIGN_MODULE, CampaignModuleModel],
  [ContentTypeSchemas.CARD_SLIDER, CardSliderModel],
  [ContentTypeSchemas.CENTERED_CAMPAIGN, CenteredCampaignModel],
  [ContentTypeSchemas.COLLECTION_MODULE, CollectionModuleModel],
  [ContentTypeSchemas.CONTENT_SLIDER, ContentSliderModel],
  [ContentTypeSchemas.IMAGE_BANNER, ImageBannerModel],
  [ContentTypeSchemas.RICH_TEXT_JSON, RichTextJSONModel],
  [ContentTypeSchemas.SCROLLER, ScrollerModel],
  [ContentTypeSchemas.TEXT_DIVIDER, TextDividerModel],
  [ContentTypeSchemas.TOLV_OFFER, TOLVOfferModel],
]);

/** The types of modules that can be on a page, besides groups. */
const PAGE_RECORDS: ModuleRecords = new Map([
  ...GROUP_RECORDS,
  [ContentTypeSchemas.ALGOLIA_RECOMMENDER, AlgoliaRecommenderModel],
  [ContentTypeSchemas.PERSONALIZED_RECOMMENDER, PersonalizedRecommenderModel],
  [ContentTypeSchemas.SNEAKER_RELEASE, SneakerReleaseModel],
  [ContentTypeSchemas.STORY_MODULE, StoryModuleModel],
]);

/** The types of modules that a screen can load by key. */
const KEYED_RECORDS: ModuleRecords = new Map([
  ...PAGE_RECORDS,
  [ContentTypeSchemas.APP_TEXT_MODULE, AppTextModel],
  [ContentTypeSchemas.CARD_SLIDER_CONTENT, CardContentSliderModel],
  [ContentTypeSchemas.VIDEO_MODULE, VideoModuleModel],
]);

/**
 * A story gives undefined here but a record on a page, because its schema is only added in the
 * second map.
 */
export const groupModuleOf = recordBy(GROUP_RECORDS);
/**
 * The larger maps copy the smaller one when they are created, so the order of the constants
 * matters. A type added to the group map is accepted in all three places.
 */
export const pageModuleOf = recordBy(PAGE_RECORDS);
/**
 * Accepts the most types. A video module, for example, only gets a record here.
 */
export const keyedModuleOf = recordBy(KEYED_RECORDS);
