import type { Page } from '@playwright/test';

/** As much as is needed of what React keeps of a drawn component. */
interface Drawn {
  child?: Drawn;
  sibling?: Drawn;
  memoizedProps?: { navigation?: { navigate?: (name: string, params: object) => void } };
}

/** Opens a screen that no control on the way leads to, by the name of its route. */
export const openRoute = (page: Page, name: string, params: object): Promise<void> =>
  page.evaluate(
    ([route, given]) => {
      const [, root] =
        Object.entries(document.querySelector('#root') ?? {}).find(([key]) =>
          key.startsWith('__reactContainer'),
        ) ?? [];
      const waiting: (Drawn | undefined)[] = [root];
      while (waiting.length > 0) {
        const drawn = waiting.shift();
        const navigate = drawn?.memoizedProps?.navigation?.navigate;
        if (navigate) return navigate(route, given);
        if (drawn) waiting.push(drawn.child, drawn.sibling);
      }
      throw new Error('No screen is drawn');
    },
    [name, params] as const,
  );
