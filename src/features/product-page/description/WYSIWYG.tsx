import { Colors } from '@/ui/theme/colors';
import { HtmlPage } from './HtmlPage';

const defaultStyle = `<style>
  * { font-family: Roboto, sans-serif; font-size: 16px; color: ${Colors.BLACK}; padding-top: 0.5px; }
  td { font-size: 10px; padding-right: 7px; vertical-align: top; }
  th { font-size: 9px; padding-right: 7px; text-align: center; vertical-align: bottom; }
</style>`;

/** An HTML page written by the editors, shown in the app's fonts. */
export const WYSIWYG = ({ content }: { content: string }) => (
  <HtmlPage html={content.replace('</head>', `${defaultStyle}</head>`)} tag="WYSIWYGError" />
);
