import { getStyledHtml } from './getStyledHtml';
import { HtmlPage } from './HtmlPage';

interface VendorHtmlProps {
  /** HTML as written by the vendor. */
  fragment: string;
  linkMode?: 'in-app' | 'external';
  tag: string;
}

/** A vendor's description of a product, shown in the app's fonts. */
export const VendorHtml = ({ fragment, ...page }: VendorHtmlProps) => (
  <HtmlPage {...page} html={getStyledHtml(fragment)} />
);
