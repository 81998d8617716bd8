import type { ComponentProps } from 'react';
import { GlobalHeader } from './GlobalHeader';

type PageHeaderProps = Omit<ComponentProps<typeof GlobalHeader>, 'textAlign' | 'titleStyle'>;

/** The header of most pages, with a centered title. */
export const PageHeader = (header: PageHeaderProps) => (
  <GlobalHeader {...header} textAlign="center" titleStyle="secondary" />
);
