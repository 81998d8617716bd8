import { WEB_FONTS_URL } from '@/core/config/environment';
import { Colors } from '@/ui/theme/colors';

/** Wraps an HTML fragment in a document for the box below a video. */
export const videoDescriptionPage = (fragment: string): string => `<!DOCTYPE html>
<html lang="en">
  <head>
    <meta charset="UTF-8">
    <meta name="viewport" content="width=device-width, initial-scale=1.0">
    <link rel="stylesheet" href="${WEB_FONTS_URL}">
    <style>
      body {
        margin: 0;
        padding: calc(24px - 1em) 24px 24px;
        background: ${Colors.NEUTRAL};
        color: ${Colors.BLACK};
        font-family: Roboto, sans-serif;
        line-height: 1.54;
        text-align: center;
      }
      a { color: ${Colors.BRAND_PRIMARY}; }
    </style>
  </head>
  <body>${fragment}</body>
</html>`;
