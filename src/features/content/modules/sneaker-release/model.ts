/*
 * Describes one sneaker release and the calendar module that gathers a page's releases, and builds
 * such a calendar from a plain list.
 */
import { list, optional, type RecordOf, record } from '@/core/records/record';
import { baseModule } from '../../documents/base';
import { ContentTypeSchemas } from '../../documents/schemas';
import { LinkModel } from '../../links/link';

/**
 * The date stays text here and is parsed only when the releases are sorted; the default '' is no
 * valid date, so such a release lands on neither tab.
 */
export const SneakerReleaseModel = record({
  ...baseModule,
  link: optional(LinkModel),
  image: '',
  productName: '',
  colorText: '',
  releaseDate: '',
});
export type SneakerReleaseModel = RecordOf<typeof SneakerReleaseModel>;

/** All sneaker releases of a page, which are shown in one calendar. */
export const SneakerReleasesModel = record({ ...baseModule, releases: list(SneakerReleaseModel) });
export type SneakerReleasesModel = RecordOf<typeof SneakerReleasesModel>;

/**
 * The id depends on the page key alone: 'lake' gives 'sneakerRelease-lake', whatever the releases
 * are.
 */
export const calendarOf = (
  pageKey: string,
  releases: SneakerReleaseModel[],
): SneakerReleasesModel =>
  SneakerReleasesModel({
    _meta: { deliveryId: `sneakerRelease-${pageKey}`, schema: ContentTypeSchemas.SNEAKER_RELEASE },
    releases,
  });
