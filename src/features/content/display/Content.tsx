/*
 * Loads one document by its key and shows it in a scroll view. The hook useContent reports whether
 * it is pending, while the module itself comes from the store through a selector. The props taken
 * from EmbeddedText pass unchanged to ContentModuleFactory.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';
import { useSelectorFactory } from '@/core/store/hooks';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { createSelectContentModule } from '../documents/selectors';
import { ContentModuleContextProvider } from '../links/ContentModuleContextProvider';
import type { EmbeddedText } from '../modules/app-text/model';
import { ContentModuleFactory } from './ContentModuleFactory';
import { useContent } from './useContent';

interface ContentProps extends EmbeddedText {
  /** One of `ContentKeys`. */
  contentId: string;
  /** The color of the loading indicator. */
  color?: string;
  /**
   * Banner turns this off because it keeps the space free itself.
   */
  showLoading?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
  /** Shown if the document doesn't exist or failed to load. */
  children?: ReactNode;
}

/** Loads and shows a document from the content service. */
export function Content({
  contentId,
  color = Colors.BRAND_PRIMARY,
  showLoading = true,
  justifyContent = 'center',
  children,
  ...text
}: ContentProps) {
  const { isPending } = useContent(contentId);
  const module = useSelectorFactory(createSelectContentModule, contentId);
  // A module that is already in the store stays visible while it is pending again. With
  // showLoading off, the children are rendered until the module arrives.
  if (isPending && showLoading && !module) return <FullScreenActivityIndicator color={color} />;
  return (
    <ContentModuleContextProvider>
      <ScrollView
        contentContainerStyle={[styles.content, { justifyContent }]}
        keyboardShouldPersistTaps="handled"
      >
        {module ? <ContentModuleFactory module={module} {...text} /> : children}
      </ScrollView>
    </ContentModuleContextProvider>
  );
}

/**
 * Lets short content fill the height of the scroll view; otherwise justifyContent would have no
 * room to act.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
