import { HeaderBackContext, HeaderBackground } from '@react-navigation/elements';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, use, useSyncExternalStore } from 'react';
import { Later } from '@/ui/screens/Later';
import { HeaderStyles } from '@/ui/theme/spacing';
import { HeaderBar } from './HeaderBar';

interface Header {
  content: ReactNode;
  /** A header with a background color has no shadow and no border. */
  backgroundColor?: string;
}

/** The headers of all open screens, by the keys of their routes. */
const headers = new Map<string, Header>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function notify(): void {
  for (const listener of listeners) listener();
}

export function setHeader(routeKey: string, header: Header): void {
  headers.set(routeKey, header);
  notify();
}

export function removeHeader(routeKey: string): void {
  headers.delete(routeKey);
  notify();
}

function useHeader(): Header | undefined {
  const { key } = useRoute();
  return useSyncExternalStore(subscribe, () => headers.get(key));
}

/** The header of a page that has none yet, because it is still loading or failed to render. */
function BackControl() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = navigation.getState()?.routes[0]?.key === key;
  const canClose = Boolean(use(HeaderBackContext)) || !isFirst;
  return canClose && <HeaderBar onBack={navigation.goBack} />;
}

const HeaderContent = () =>
  useHeader()?.content ?? (
    <Later>
      <BackControl />
    </Later>
  );

function ColoredBackground({ style }: Pick<Parameters<typeof HeaderBackground>[0], 'style'>) {
  const backgroundColor = useHeader()?.backgroundColor;
  return (
    <HeaderBackground
      style={[style, backgroundColor && [HeaderStyles.noBorder, { backgroundColor }]]}
    />
  );
}

const drawNothing = () => null;

/**
 * The `screenOptions` of every navigator whose screens have a `GlobalHeader`. What the header shows
 * isn't an option itself: whenever the options of a screen change, the navigator renders all of its
 * screens again.
 */
export const HeaderOptions = {
  headerBackground: ({ style }) => <ColoredBackground style={style} />,
  headerLeft: drawNothing,
  headerRight: drawNothing,
  headerRightContainerStyle: { flexGrow: 0 },
  headerTitle: () => <HeaderContent />,
  headerTitleAlign: 'left',
  headerTitleContainerStyle: { flexGrow: 1 },
} satisfies StackNavigationOptions;
