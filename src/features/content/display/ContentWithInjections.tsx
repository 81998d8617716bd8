import { useScrollToTop } from '@react-navigation/native';
import { type ComponentType, type ReactElement, useRef } from 'react';
import {
  type FlatList,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { clearOf } from '@/platform/scrolling/clearOf';
import { PageList } from '@/platform/scrolling/PageList';
import { PullToRefresh } from '@/platform/scrolling/PullToRefresh';
import { Colors } from '@/ui/theme/colors';
import { ContentModuleContextProvider } from '../links/ContentModuleContextProvider';
import { ContentModule } from './ContentModule';
import { ContentPageStatus } from './ContentPageStatus';
import { useSteadyPage } from './useSteadyPage';

interface Row {
  key: string;
  // biome-ignore lint/suspicious/noExplicitAny: each component has its own props
  component: ComponentType<any>;
  props?: object;
}

/** A component of the screen that is inserted after a module of the page. */
interface Injection extends Row {
  afterSlotIndex: number;
}

interface ContentWithInjectionsProps {
  /** The key of the page. The screen must load it. */
  contentId: string;
  injections?: Injection[];
  isRefreshing?: boolean;
  onRefresh?: () => void;
  /** The color of the pull-to-refresh indicator. */
  refreshColor?: string;
  onScroll?: ScrollViewProps['onScroll'];
  /** The height of the screen's header that covers the top of the list. */
  coveredTop?: number;
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  snapToAlignment?: 'start' | 'center' | 'end';
}

const NO_INJECTIONS: Injection[] = [];

/** The same module may appear on a page twice. */
const keyOf = (id: string, position: number, deliveryIds: string[]) =>
  deliveryIds.indexOf(id) === position ? `amplience-${id}` : `amplience-${id}-${position}`;

const rowsOf = (deliveryIds: string[], injections: Injection[]): Row[] =>
  deliveryIds.flatMap((id, position) => [
    { key: keyOf(id, position, deliveryIds), component: ContentModule, props: { id } },
    ...injections.filter(({ afterSlotIndex }) => afterSlotIndex === position),
  ]);

/** A page from the content service, with additional rows from the screen. */
export function ContentWithInjections({
  contentId,
  injections = NO_INJECTIONS,
  isRefreshing = false,
  onRefresh,
  refreshColor = Colors.BRAND_PRIMARY,
  coveredTop = 0,
  contentContainerStyle,
  style,
  ...list
}: ContentWithInjectionsProps) {
  const { deliveryIds, isComing } = useSteadyPage(contentId);
  const page = useRef<FlatList<Row>>(null);
  // Scrolls to the top when the shopper presses the active tab.
  useScrollToTop(page);

  return (
    <ContentModuleContextProvider>
      <PageList
        {...list}
        contentContainerStyle={[styles.content, { paddingTop: coveredTop }, contentContainerStyle]}
        data={rowsOf(deliveryIds, injections)}
        ListEmptyComponent={<ContentPageStatus isComing={isComing} pageKey={contentId} />}
        ref={page}
        refreshControl={
          onRefresh && (
            <PullToRefresh
              color={refreshColor}
              onRefresh={onRefresh}
              refreshing={isRefreshing}
              top={coveredTop}
            />
          )
        }
        renderItem={({ item: { component: Component, props } }) => <Component {...props} />}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={[style, clearOf({ top: coveredTop })]}
      />
    </ContentModuleContextProvider>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
