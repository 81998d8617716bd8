import { calendarOf, type SneakerReleaseModel } from '../modules/sneaker-release/model';
import { type BaseModuleModel, isShownHere } from './base';
import type { ContentPageModel } from './models';
import { ContentTypeSchemas } from './schemas';

interface PageEntries {
  /** The ids of the page's modules, in order. */
  deliveryIds: string[];
  modules: Record<string, BaseModuleModel>;
}

const isSneakerRelease = (module: BaseModuleModel): module is SneakerReleaseModel =>
  module._meta.schema === ContentTypeSchemas.SNEAKER_RELEASE;

/**
 * The modules of a page that this app can show. All sneaker releases are combined into one module,
 * at the position of the first.
 */
export function entriesOf(pageKey: string, { slots }: ContentPageModel): PageEntries {
  const shown = slots.flatMap(({ slotContent }) => slotContent).filter(isShownHere);
  const releases = shown.filter(isSneakerRelease);
  const [first, ...others]: BaseModuleModel[] = releases;
  const modules = shown
    .filter((module) => !others.includes(module))
    .map((module) => (module === first ? calendarOf(pageKey, releases) : module));
  return {
    deliveryIds: modules.map(({ _meta }) => _meta.deliveryId),
    modules: Object.fromEntries(modules.map((module) => [module._meta.deliveryId, module])),
  };
}
