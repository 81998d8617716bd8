/*
 * Lets content parts at any depth follow a link without passing the handler down through props.
 */
import { createContext, useContext } from 'react';
import type { LinkModel } from '../parts/link';

interface ContentModuleContextValue {
  /** Follows a link of a content module. */
  onPressContent: (link?: LinkModel) => void;
}

export const ContentModuleContext = createContext<ContentModuleContextValue>({
  // Outside a provider a press does nothing and raises no error.
  onPressContent: () => {},
});

export const useContentModuleContext = () => useContext(ContentModuleContext);
