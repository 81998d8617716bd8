/*
 * Defines the shapes that menu and category data are read into. Each exported model pairs a
 * callable value with a type of the same name, so one import serves for reading raw input and for
 * typing the result. Menu categories nest in themselves to form a tree, while category details are
 * flat entries looked up by key.
 */
import {
  anything,
  dictionary,
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  type RecordType,
  record,
} from '@/core/records/record';

/** The parameters of a product search for a category. */
export const CategoryLinkModel = record({
  category: '',
  refinements: dictionary(anything),
  onSale: false,
});
export type CategoryLinkModel = RecordOf<typeof CategoryLinkModel>;

/**
 * Written out by hand because the record of the same name refers to itself, and TypeScript cannot
 * infer a type from such an initializer.
 */
export interface CategoriesModel {
  categories: CategoriesModel[];
  id: string;
  name: string;
  link: CategoryLinkModel;
  hasSubcategories: boolean;
  hideInApp: boolean;
  hideOnApple: boolean;
  hideOnAndroid: boolean;
  externalURL: string;
  hideSeeAll: boolean;
}

/**
 * The arrow puts off the use of CategoriesModel until an entry is read. Passing the constant
 * itself would throw a ReferenceError, as it is not yet initialized at that point.
 */
export const CategoriesModel: RecordType<CategoriesModel> = record({
  categories: list((entry): CategoriesModel => CategoriesModel(entry)),
  id: '',
  name: '',
  link: nested(CategoryLinkModel),
  hasSubcategories: false,
  hideInApp: false,
  hideOnApple: false,
  hideOnAndroid: false,
  externalURL: '',
  hideSeeAll: false,
});

const MenuItemLink = record({
  pageID: '',
  category: '',
  onSale: false,
  urlSlug: '',
  productID: '',
});

const MenuItemIcon = record({ defaultHost: '', endpoint: '', name: '' });

export const BonusMenuItemModel = record({
  textColor: '',
  menuItemLink: nested(MenuItemLink),
  clickID: '',
  menuItemName: '',
  menuItemIcon: nested(MenuItemIcon),
  hideInCanada: true,
});
export type BonusMenuItemModel = RecordOf<typeof BonusMenuItemModel>;

export const AllMenusModel = record({
  siteMenu: list(CategoriesModel),
  seasonalMenu: list(BonusMenuItemModel),
});
export type AllMenusModel = RecordOf<typeof AllMenusModel>;

/**
 * Links are matched against key, while depth and path form the search filter in
 * selectCategoryDetail.
 */
export const CategoryDetailModel = record({
  key: '',
  /** The names of all levels from the top of the hierarchy, as in the search index. */
  path: '',
  depth: nullable(number),
});
export type CategoryDetailModel = RecordOf<typeof CategoryDetailModel>;
