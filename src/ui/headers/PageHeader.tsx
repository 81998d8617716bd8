import type { ComponentProps } from 'react';
import { GlobalHeader } from './GlobalHeader';

type PageHeaderProps = Omit<ComponentProps<typeof GlobalHeader>, 'textAlign' | 'titleStyle'>;

/** The header that most pages have, with its title in the middle. */
export const PageHeader = (header: PageHeaderProps) => (
  <GlobalHeader {...header} textAlign="center" titleStyle="secondary" />
);
