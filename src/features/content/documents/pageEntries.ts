import { calendarOf, type SneakerReleaseModel } from '../modules/sneaker-release/model';
import { type BaseModuleModel, isShownHere } from './base';
import type { ContentPageModel } from './models';
import { ContentTypeSchemas } from './schemas';

interface PageEntries {
  /** What the page shows, in order. */
  deliveryIds: string[];
  modules: Record<string, BaseModuleModel>;
}

const isSneakerRelease = (module: BaseModuleModel): module is SneakerReleaseModel =>
  module._meta.schema === ContentTypeSchemas.SNEAKER_RELEASE;

/** The modules of a page that this app shows; all its sneaker releases stand as one, at the first. */
export function entriesOf({ slots }: ContentPageModel): PageEntries {
  const shown = slots.flatMap(({ slotContent }) => slotContent).filter(isShownHere);
  const releases = shown.filter(isSneakerRelease);
  const [first, ...others]: BaseModuleModel[] = releases;
  const modules = shown
    .filter((module) => !others.includes(module))
    .map((module) => (module === first ? calendarOf(releases) : module));
  return {
    deliveryIds: modules.map(({ _meta }) => _meta.deliveryId),
    modules: Object.fromEntries(modules.map((module) => [module._meta.deliveryId, module])),
  };
}
