/*
 * Draws the category menu and turns a press into a deeper level, a web page, a campaign or a
 * product search. The breadcrumbs kept here determine the level: each render looks them up in the
 * site menu, and the header receives their setter to go back or start over. Presses on a category
 * and on "View All" go through the same function, which chooses between descending and opening.
 */
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
} from '@react-navigation/drawer';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openLink } from '@/core/links/LinkOpener';
import { useAppSelector } from '@/core/store/hooks';
import {
  SNEAKER_RELEASE_CALENDAR,
  useOpenCampaign,
} from '@/features/content/links/useOpenCampaign';
import type { CategoriesModel } from '../categories/models';
import { selectAllCategories } from '../categories/selectors';
import { CategoriesStatus } from './CategoriesStatus';
import { CustomDrawerContentHeader } from './CustomDrawerContentHeader';
import { CustomDrawerContentItem, CustomDrawerContentItemAll } from './CustomDrawerContentItem';
import { type Breadcrumbs, getCurrentCategories, isShownInApp } from './categoryLevels';
import { categorySelectedEvent, externalCategorySelectedEvent } from './events';
import { TrendingCategoriesDrawer } from './TrendingCategoriesDrawer';
import { useSearchCategory } from './useSearchCategory';

/** The menu of categories. It shows one level at a time. */
export function CustomDrawerContent(drawer: DrawerContentComponentProps) {
  const openCampaign = useOpenCampaign();
  const searchCategory = useSearchCategory();
  const siteMenu = useAppSelector(selectAllCategories);
  const [breadcrumbs, setBreadcrumbs] = useState<Breadcrumbs>([]);
  // Without breadcrumbs this is the whole site menu and no parent, so "View All" is missing on the
  // top level. An id that isn't in the menu gives an empty level.
  const { categories, parentCategory } = getCurrentCategories(siteMenu, breadcrumbs);

  // A category without an id can't become a level, because levels are found by id, so it leaves
  // the path unchanged.
  function selectCategory({ id }: CategoriesModel) {
    if (id) setBreadcrumbs([...breadcrumbs, id]);
  }

  // The order decides: an external link comes before the name of the release calendar, and a
  // product search is what remains.
  function openCategory(category: CategoriesModel) {
    const { externalURL, name } = category;
    if (externalURL) {
      openLink(externalURL);
      externalCategorySelectedEvent(category);
    } else if (name === SNEAKER_RELEASE_CALENDAR.campaignTitle) {
      openCampaign(SNEAKER_RELEASE_CALENDAR);
    } else {
      searchCategory(category);
    }
  }

  // For a category with three subcategories and no external link, a press makes hasLevel true, so
  // it is reported and its level opens. "View All" for the same category makes hasLevel false, so
  // its products open instead.
  function categoryNavigation(category: CategoriesModel, isViewAll: boolean) {
    const hasLevel = !isViewAll && category.categories.length > 0;
    if (hasLevel) categorySelectedEvent(category, category.name);
    if (hasLevel || category.externalURL) selectCategory(category);
    if (!hasLevel || category.externalURL) openCategory(category);
  }

  return (
    <DrawerContentScrollView
      {...drawer}
      contentContainerStyle={styles.content}
      // Scrolls to the top when the level changes.
      key={breadcrumbs.join()}
      showsVerticalScrollIndicator={false}
    >
      <CustomDrawerContentHeader
        breadcrumbs={breadcrumbs}
        navigation={drawer.navigation}
        parentCategory={parentCategory?.name}
        setBreadcrumbs={setBreadcrumbs}
      />
      <CategoriesStatus />
      {parentCategory && !parentCategory.hideSeeAll && (
        <CustomDrawerContentItemAll
          category={parentCategory}
          onPress={(category) => categoryNavigation(category, true)}
        />
      )}
      {categories.filter(isShownInApp).map((category) => (
        <CustomDrawerContentItem
          category={category}
          key={category.id || category.name}
          onPress={(pressed) => categoryNavigation(pressed, false)}
        />
      ))}
      <TrendingCategoriesDrawer />
    </DrawerContentScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingStart: 0, paddingEnd: 0 },
});
