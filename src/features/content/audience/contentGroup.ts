import { anything, list, nested, type RecordOf, record } from '@/core/records/record';
import { BaseModuleModel, baseModule, isShownHere } from '../documents/base';
import { ContentTypeSchemas } from '../documents/schemas';
import { groupModuleOf } from '../modules/moduleRecords';

const TagModel = record({
  values: list(record({ tag: '' })),
  /** Whether one matching tag is enough. Otherwise, the shopper needs all of them. */
  matchAnyTag: false,
});
type TagModel = RecordOf<typeof TagModel>;

const GroupSource = record({ tags: nested(TagModel), components: list(anything) });

/** The modules for an audience. */
interface TargetGroupModel {
  tags: TagModel;
  components: BaseModuleModel[];
}

const TargetGroupModel = (source: unknown): TargetGroupModel => {
  const { tags, components } = GroupSource(source);
  const modules = components.map(groupModuleOf).filter((module) => module !== undefined);
  return { tags, components: modules.filter(isShownHere) };
};

/**
 * Modules for different audiences. Each shopper sees only those for the first audience that they
 * belong to.
 */
export const PersonalizedContentGroupModel = record({
  ...baseModule,
  groups: list(TargetGroupModel),
});
export type PersonalizedContentGroupModel = RecordOf<typeof PersonalizedContentGroupModel>;

export const isContentGroup = (module: BaseModuleModel): module is PersonalizedContentGroupModel =>
  module._meta.schema === ContentTypeSchemas.PERSONALIZED_CONTENT_GROUP;

/** Returns a function that reads a document either as a group, or else with `moduleOf`. */
export const groupOr =
  (moduleOf: typeof groupModuleOf): typeof groupModuleOf =>
  (document) =>
    isContentGroup(BaseModuleModel(document))
      ? PersonalizedContentGroupModel(document)
      : moduleOf(document);

function isMeantFor({ values, matchAnyTag }: TagModel, customerGroups: string[]): boolean {
  const includes = ({ tag }: { tag: string }) => customerGroups.includes(tag);
  return values.length === 0 || (matchAnyTag ? values.some(includes) : values.every(includes));
}

/** Returns the group with only the first audience that the shopper belongs to. */
export function chooseAudience(
  group: PersonalizedContentGroupModel,
  customerGroups: string[],
): PersonalizedContentGroupModel | undefined {
  const chosen = group.groups.find(({ tags }) => isMeantFor(tags, customerGroups));
  return chosen && { ...group, groups: [chosen] };
}
