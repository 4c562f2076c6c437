import type { Part } from '../build/code/bundle';

/**
 * The loaders for native shells. A shell runs the file of that name, which loads these parts and configurations in
 * order. The launcher starts as soon as it is loaded.
 */
const NATIVE: Record<string, readonly string[]> = {
  index_native: ['launcher', 'core', 'views'],
  index_native_mv: ['launcher', 'core', 'views', 'native-mv'],
  index_native_mvios: ['launcher', 'core', 'views', 'native-mvios'],
  index_native_mvtarnios: ['launcher', 'core', 'views', 'native-mv_tarnios'],
  indexapk_mv_hf_velp: ['launcher', 'core', 'views', 'apk_mv_hf_velp'],
  indexapk_mv_zf_orlu: ['launcher', 'apk_mv_zf_orlu', 'core', 'views'],
};

/** Generates the loader files from the files of each part, and the names under which they are published. */
export function nativeLoaders(
  parts: Partial<Record<Part, readonly string[]>>,
  nameOf: (file: string) => string,
): Record<string, string> {
  const filesOf = (name: string) => parts[name as Part] ?? [configFile(name)];
  const code = (names: readonly string[]) =>
    `nativeRuntime.orientation = 'sensor_portrait';
for (const file of ${JSON.stringify(names.flatMap(filesOf).map(nameOf))}) nativeRuntime.load(file);
`;
  return Object.fromEntries(Object.entries(NATIVE).map(([name, names]) => [`${name}.js`, code(names)]));
}

export const configFile = (key: string): string => `conf/${key}.js`;
