import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { HtmlView } from './HtmlView';

test('keeps the text and its formatting, and removes redirects, scripts and frames', () => {
  const html = `<meta http-equiv="Refresh" content="0;url=https://evil.test/">
    <p onclick="act()">Read <b>this</b>.</p><script>act()</script>
    <iframe src="https://evil.test/"></iframe><img src="x" onerror="act()">`;
  const text = render(<HtmlView html={html} />)
    .getByTitle('Text')
    .getAttribute('srcdoc');
  expect(text).toContain('<p>Read <b>this</b>.</p>');
  expect(text).not.toMatch(/evil|act/);
});
