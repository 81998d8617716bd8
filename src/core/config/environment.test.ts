/*
 * Tests how build settings turn into addresses and options. The config modules compute their
 * constants while they load, so a case must stub the environment variables first and import the
 * modules afterwards, which `loaded` does. Modules and page address are reset before each test,
 * and the stubs are removed after it. The last test works differently: it compares the source text
 * with `.env.example`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

const PAGE = 'http://localhost:4567';

/**
 * Names in `settings` leave out the prefix, so `API_HOST` stubs `EXPO_PUBLIC_API_HOST`.
 */
async function loaded(settings: Record<string, string> = {}) {
  // Stubbed first, so that a value from the developer's shell doesn't decide the origin, while
  // `settings` can still replace it.
  vi.stubEnv('EXPO_PUBLIC_SANDBOX_URL', '');
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(`EXPO_PUBLIC_${name}`, value);
  return {
    ...(await import('./environment')),
    ...(await import('./externalLinks')),
  };
}

beforeEach(() => {
  // Without this, `import()` would return the modules that an earlier test loaded, with that
  // test's settings.
  vi.resetModules();
  window.location.href = `${PAGE}/`;
});
afterEach(() => vi.unstubAllEnvs());

describe('a development build', () => {
  test("uses the page's own origin for every service", async () => {
    const { EnvironmentConfig, reachable, searchClientOptions } = await loaded();
    const { ZOVODAREZA_BASE_HOST: host, ZOVODAREZA_BASEURL: base } = EnvironmentConfig;
    expect(base).toBe(`https://${host}/v5/`);
    // The base URL has https and the page's host. `reachable` replaces that start with the page's
    // http origin and keeps the rest, `v5/cart`.
    expect(reachable(`${base}cart`)).toBe(`${PAGE}/v5/cart`);
    for (const url of Object.values(EnvironmentConfig).filter((value) => value.includes('://'))) {
      expect(reachable(url)).toMatch(`${PAGE}/`);
    }
    expect(searchClientOptions.hosts?.[0]).toMatchObject({ protocol: 'http' });
  });

  test('redirects only requests to the sandbox’s own host', async () => {
    const { reachable } = await loaded();
    // Port 45678 begins with the digits of 4567, so it is the slash after the host that keeps this
    // address from matching.
    expect(reachable('https://localhost:45678/a')).toBe('https://localhost:45678/a');
    // Here the sandbox's address appears in the query, and not at the start.
    expect(reachable('https://elsewhere.test/?https://localhost:4567/')).toMatch(/^https:\/\/else/);
  });

  test('uses API_HOST for both the host and the base URL', async () => {
    const { EnvironmentConfig, reachable } = await loaded({ API_HOST: 'staging.test' });
    expect(EnvironmentConfig.ZOVODAREZA_BASE_HOST).toBe('staging.test');
    expect(reachable(EnvironmentConfig.ZOVODAREZA_BASEURL)).toBe('https://staging.test/v5/');
  });
});

describe('a production build', () => {
  test('contains no sandbox address', async () => {
    const environment = await loaded({ APP_ENV: 'production', API_HOST: 'localhost:4567' });
    // A development build would redirect this address, since its host equals `API_HOST`.
    expect(environment.reachable(`${PAGE.replace('http', 'https')}/a`)).toBe(
      'https://localhost:4567/a',
    );
    expect(environment.searchClientOptions).toEqual({});
    expect(JSON.stringify(environment)).not.toContain(PAGE);
  });

  test('doesn’t reuse the bundler cache of a development build', () => {
    vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
    const { cacheVersion } = createRequire(import.meta.url)('../../../metro.config.cjs');
    expect(cacheVersion).toContain('production');
  });

  test('opens links to its web site with http or https, with or without "www"', async () => {
    const { deepLinkPrefixes } = await loaded({
      APP_ENV: 'production',
      DEEP_LINK_HOSTS: 'quorvel.test',
    });
    expect([...deepLinkPrefixes].sort()).toEqual([
      'http://quorvel.test/',
      'http://www.quorvel.test/',
      'https://quorvel.test/',
      'https://www.quorvel.test/',
    ]);
  });

  test('accepts spaces after the commas of a list', async () => {
    const { deepLinkPrefixes } = await loaded({ DEEP_LINK_HOSTS: 'quorvel.test, shop.test' });
    expect(deepLinkPrefixes).toContain('https://shop.test/');
  });
});

test('links to policies always open the public web site', async () => {
  const { ExternalLinks } = await loaded({
    QUORVEL_SITE_URL: 'https://front.test/',
    PUBLIC_SITE_URL: 'https://shop.test/',
  });
  expect(ExternalLinks.quorvelPasswordReset).toBe('https://front.test/login/?form=reset');
  expect(ExternalLinks.quorvelReturns).toBe('https://shop.test/returns');
});

test('.env.example lists exactly the settings that the app reads', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => readFileSync(join('src', file), 'utf8'))
    .join('\n');
  // The last character must be a letter, so a comment that mentions just the prefix doesn't count
  // as a setting. The set drops repeats, because some settings are read in several places.
  const read = new Set(sources.match(/EXPO_PUBLIC_[A-Z_]+[A-Z]/g));
  const described = readFileSync('.env.example', 'utf8').match(/^EXPO_PUBLIC_\w+/gm);
  expect([...read].sort()).toEqual(described?.sort());
});
