/*
 * Draws a row of tabs and, below it, one card for each release of the chosen tab, or an empty note
 * when that tab has none. The chosen tab is the component's only state. Both lists are worked out
 * again from the module's releases and the current time on every render, so no copy can fall out
 * of step. Pending search results lay a loading overlay over the calendar.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useMinute } from '@/core/dates/useToday';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { Pressable } from '@/platform/Pressable';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import type { SneakerReleasesModel } from './model';
import { SneakerReleaseContentCard } from './SneakerReleaseContentCard';
import { SneakerReleaseEmpty } from './SneakerReleaseEmpty';
import { sortReleases } from './sortReleases';
import { type CalendarTab, SneakerReleaseCalendarTabs } from './tabs';

const { UPCOMING, RECENT } = SneakerReleaseCalendarTabs;

/** A calendar of all sneaker releases on a page. */
export function SneakerReleaseModule({ module }: { module: SneakerReleasesModel }) {
  // The state holds the visible title itself, so the same value picks the list, marks the selected
  // tab and is handed to the cards and the empty note. A new mount starts with the upcoming
  // releases again.
  const [tab, setTab] = useState<CalendarTab>(UPCOMING);
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  // The time is compared with millisecond timestamps. A release changes lists on the first render
  // whose time has reached its date.
  const { upcoming, recentlyReleased } = sortReleases(module.releases, useMinute());
  const releases = tab === UPCOMING ? upcoming : recentlyReleased;
  // Card keys join the delivery id with the position, so two releases that share an id still get
  // different keys.
  return (
    <View style={styles.calendar}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {[UPCOMING, RECENT].map((title) => (
          <Pressable
            accessibilityRole="tab"
            aria-selected={title === tab}
            key={title}
            onPress={() => setTab(title)}
            style={[styles.tab, title === tab && styles.selectedTab]}
          >
            <Text
              maxFontSizeMultiplier={1.5}
              numberOfLines={1}
              style={[styles.tabTitle, title === tab && styles.selectedTitle]}
            >
              {title}
            </Text>
          </Pressable>
        ))}
      </View>
      {releases.map((release, position) => (
        <SneakerReleaseContentCard
          key={`${release._meta.deliveryId}-${position}`}
          module={release}
          tabTitle={tab}
        />
      ))}
      {releases.length === 0 && <SneakerReleaseEmpty title={tab} />}
      <LoadingIndicatorOverlay showLoading={isSearching} />
    </View>
  );
}

/**
 * An unselected tab has a border of the same width in white, so selecting it changes colours only
 * and moves nothing.
 */
const styles = StyleSheet.create({
  calendar: { marginHorizontal: Spacing.GUTTER, marginBottom: Spacing.X4 },
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
    borderBottomColor: Colors.WHITE,
    borderBottomWidth: 1,
  },
  selectedTab: { borderBottomColor: Colors.BLACK },
  tabTitle: { ...HeadingTextStyles.title4, color: Colors.GRAY_500, textAlign: 'center' },
  selectedTitle: { color: Colors.BLACK },
});
