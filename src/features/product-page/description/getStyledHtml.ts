/*
 * Turns an HTML fragment into a whole document with the app's font and colors.
 */
import { Colors } from '@/ui/theme/colors';

/**
 * The `*` rule styles each element directly, so nothing inherits its size. Text placed straight in
 * a `td` is 10px, but a paragraph inside that `td` is 16px again.
 */
const STYLE = `
  body { margin: 0; line-height: 1.5; overflow-wrap: break-word }
  * { font-family: Roboto, sans-serif; font-size: 16px; color: ${Colors.GRAY_900} }
  table { display: block; overflow-x: auto }
  img { max-width: 100%; height: auto }
  td { font-size: 10px; padding-right: 7px; vertical-align: top }
  th { font-size: 9px; padding-right: 7px; text-align: center; vertical-align: bottom }
  a { color: ${Colors.BRAND_PRIMARY} }`;

/** Wraps an HTML fragment in a styled document. */
export const getStyledHtml = (fragment: string): string =>
  `<!DOCTYPE html>
<html lang="en">
<head>
  <meta charset="UTF-8">
  <meta name="viewport" content="width=device-width, initial-scale=1.0">
  <title>Document</title>
  <style>${STYLE}</style>
</head>
<body>${fragment}</body>
</html>`;
