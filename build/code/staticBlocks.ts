import type { Plugin } from 'rolldown';
import { parseAst } from 'rolldown/parseAst';
import { type Syntax, visit } from './visit';

/** By the module's code. `npm start` bundles after each change, and parsing three.js takes half a second. */
const replaced = new Map<string, string>();

/**
 * Replaces the static blocks of classes, which the oldest browsers can't parse, by static fields that do the same. The
 * bundler's own lowering would replace all fields, too, by slower code.
 */
export const staticBlocks: Plugin = {
  name: 'static-blocks',
  transform: {
    filter: { code: /\bstatic\s*\{/ },
    handler(code, id) {
      const known = replaced.get(code) ?? replaceBlocks(code, id.endsWith('.ts') ? 'ts' : 'js');
      replaced.set(code, known);
      return { code: known, map: null };
    },
  },
};

function replaceBlocks(code: string, lang: 'ts' | 'js'): string {
  const blocks: Syntax[] = [];
  visit<Syntax>(parseAst(code, { lang }), node => {
    if (node.type === 'StaticBlock') blocks.push(node);
  });
  // From the last to the first, so that the places stay true. Lines stay as they are for the source map.
  for (const [i, { start, end }] of [...blocks.entries()].reverse()) {
    const body = code.slice(code.indexOf('{', start), end);
    code = `${code.slice(0, start)}static #block${i} = (() => ${body})();${code.slice(end)}`;
  }
  return code;
}
