import { getStyledHtml } from './getStyledHtml';
import { HtmlPage } from './HtmlPage';

interface VendorHtmlProps {
  /** As the vendor wrote it. */
  fragment: string;
  linkMode?: 'in-app' | 'external';
  tag: string;
}

/** What a vendor says of a product, with its tables and links, in the app's own type. */
export const VendorHtml = ({ fragment, ...page }: VendorHtmlProps) => (
  <HtmlPage {...page} html={getStyledHtml(fragment)} />
);
