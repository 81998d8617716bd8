/*
 * Holds the warning's fixed texts and takes its link from the environment's configuration.
 */
import { Prop65Site } from '@/core/config/environment';

export const Prop65Messages = {
  PROP65_TITLE: 'California Residents',
  PROP65_HEADER: 'Cancer and Reproductive Harm',
  PROP65_LINK: Prop65Site.url,
};
