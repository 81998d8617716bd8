import { render, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { GuardedWebView } from './GuardedWebView';

const sandbox = testSandbox();

test('a page within the app can’t send itself elsewhere', async () => {
  const { origin, trouble } = sandbox();
  const body =
    '<meta HTTP-EQUIV=Refresh content="0;url=https://evil.test/"><p>How can we help?<script>ask()</script>';
  trouble({ path: '/site/chat', status: 200, body });
  const view = render(<GuardedWebView origins={[origin]} uri={`${origin}/site/chat`} />);
  const frame = await waitFor(() => view.getByTitle('Web page'));
  const page = frame.getAttribute('srcdoc');
  expect(page).toContain('How can we help?<script>ask()</script>');
  expect(page).not.toContain('evil.test');
});
