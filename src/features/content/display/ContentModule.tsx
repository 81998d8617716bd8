import { useSelectorFactory } from '@/core/store/hooks';
import { createSelectSlotContentModule } from '../documents/selectors';
import { ContentModuleFactory } from './ContentModuleFactory';

/** A module of a loaded page. */
export const ContentModule = ({ id }: { id: string }) => (
  <ContentModuleFactory module={useSelectorFactory(createSelectSlotContentModule, id)} />
);
