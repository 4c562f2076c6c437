import { rolldown } from 'rolldown';
import { importGlobPlugin } from 'rolldown/experimental';

interface PageScriptOptions {
  /** A module may await something while it loads. */
  isModule?: boolean;
  minify?: boolean;
  /** Names that the script takes as given, with their values. */
  constants?: Record<string, unknown>;
}

/** One script for a page, with all that its file imports. */
export async function pageScript(
  input: string,
  { isModule, minify, constants = {} }: PageScriptOptions = {},
): Promise<string> {
  const define = Object.fromEntries(Object.entries(constants).map(([name, value]) => [name, JSON.stringify(value)]));
  const build = await rolldown({
    input,
    platform: 'browser',
    preserveEntrySignatures: false,
    plugins: [importGlobPlugin()],
    transform: { define },
  });
  const { output } = await build.generate({ format: isModule ? 'es' : 'iife', minify, codeSplitting: false });
  await build.close();
  return output[0].code;
}
