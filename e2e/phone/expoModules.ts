import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

type Module = Record<string, unknown>;

const PACKAGES = 'node_modules';

/** The methods that all Expo modules and shared objects have. */
export class ExpoObject {
  addListener = () => ({ remove() {} });
  removeListener() {}
  removeAllListeners() {}
  release() {}
}

/** A function or class that a module declares. Methods of its classes are indented further. */
const DECLARATION = /^( +)(AsyncFunction|Function|Class)(?:<.*>)?\("?(\w+)/gm;

function readModule(source: string): [name: string, module: Module] {
  const [, given = ''] = source.match(/^ {4}Name\("?(\w+)"?\)/m) ?? [];
  const name = source.match(new RegExp(`\\b${given} = "(\\w+)"`))?.[1] ?? given;

  const module: Module = { ...new ExpoObject() };
  let methods: Module = {};
  for (const [, indent = '', kind, what = ''] of source.matchAll(DECLARATION)) {
    const owner = indent.length > 4 ? methods : module;
    if (kind === 'AsyncFunction') owner[what] = async () => null;
    if (kind === 'Function') owner[what] = () => null;
    if (kind === 'Class') {
      const declared = class extends ExpoObject {};
      methods = declared.prototype as unknown as Module;
      module[what] = declared;
    }
  }
  return [name, module];
}

function modulesOf(folder: string) {
  const config = join(folder, 'expo-module.config.json');
  if (!existsSync(config)) return [];
  const { android } = JSON.parse(readFileSync(config, 'utf8'));
  return (android?.modules ?? []).map((entry: string | { class: string }) => {
    const path = (typeof entry === 'string' ? entry : entry.class).replaceAll('.', '/');
    const source = readFileSync(join(folder, 'android/src/main/java', `${path}.kt`), 'utf8');
    return readModule(source);
  });
}

/**
 * Expo's modules, with exactly the functions that their Android sources declare. All return null;
 * `modules.ts` replaces those whose result the app needs.
 */
export const expoModules = (): Record<string, Module> =>
  Object.fromEntries(
    readdirSync(PACKAGES)
      .filter((name) => name.startsWith('expo'))
      .flatMap((name) => modulesOf(join(PACKAGES, name))),
  );
