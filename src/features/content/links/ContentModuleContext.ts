import { createContext, useContext } from 'react';
import type { LinkModel } from './link';

interface ContentModuleContextValue {
  /** Opens the target of a link. */
  onPressContent: (link?: LinkModel) => void;
}

export const ContentModuleContext = createContext<ContentModuleContextValue>({
  onPressContent: () => {},
});

export const useContentModuleContext = () => useContext(ContentModuleContext);
