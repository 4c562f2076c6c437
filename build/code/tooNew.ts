import type { CompatStatement, Identifier, SimpleSupportStatement } from '@mdn/browser-compat-data';
import { type AnyNode, type Expression, type ParenthesizedExpression, type Property, parse } from 'acorn';
import type { Files } from '../output';
import { readTrace } from '../trace';
import { visit } from './visit';

/** The oldest browsers that play the game, also as web views. The page tells older ones (`page/support.js`). */
const OLDEST = { chrome: 91, firefox: 90, safari_ios: 15 };

/** What they can parse, but for the exceptions below. */
const ECMA_VERSION = 2022;
const LOOK_BEHIND = /\(\?<[=!]/;
/** Local names of minified code are shorter. */
const SHORTEST_GLOBAL = 4;
/** three.js uses these with a headset, which the game never does. */
const HEADSETS = /^XR/;

/**
 * Fails if the oldest browsers can't run these scripts: for their syntax, or for a built-in that neither they nor the
 * polyfills have. It finds built-ins by their names: a method that some script defines itself is taken for that one. The
 * scripts have their published names, by which it finds the sources.
 */
export async function checkScripts(scripts: Files): Promise<void> {
  const tooNew = await findTooNew(scripts);
  if (tooNew.length) throw new Error(readTrace(['Too new for the oldest browsers:', ...tooNew].join('\n')));
}

export async function findTooNew(scripts: Files): Promise<string[]> {
  const newNames = await readNewNames();
  const found = new Map<string, string>();
  const own = new Set<string>();
  const tested = new Set<string>();
  for (const [file, content] of Object.entries(scripts)) {
    const code = String(content);
    const labels = new Set<AnyNode>();
    const report = (what: string, { start }: { start: number }): void => {
      if (found.has(what)) return;
      const lines = code.slice(0, start).split('\n');
      const place = `${file}:${lines.length}:${lines.at(-1)!.length + 1}`;
      found.set(what, `${place}: ${what}, in ${code.slice(Math.max(0, start - 30), start + 50)}`);
    };
    const look = (node: AnyNode): void => {
      for (const name of ownNames(node)) own.add(name);
      for (const asked of askedFor(node)) for (const name of usedNames(asked)) tested.add(name);
      if (node.type === 'MemberExpression' && !node.computed) labels.add(node.property);
      if ('key' in node && !(node as Property).computed) labels.add(node.key);
      for (const name of usedNames(node)) if (newNames.has(name) && !labels.has(node)) report(name, node);
      for (const [what, place] of syntaxFaults(node, code)) report(what, place);
    };
    try {
      visit<AnyNode>(parse(code, { ecmaVersion: ECMA_VERSION, preserveParens: true }), look);
    } catch (reason) {
      const { pos = 0 } = reason as { pos?: number };
      report(String(reason), { start: pos });
    }
  }
  const isThere = (name: string) => tested.has(name) || own.has(name.slice(name.indexOf('.') + 1));
  return [...found].filter(([name]) => !isThere(name)).map(([, line]) => line);
}

/** Syntax that the oldest browsers can't parse, or run wrongly. */
function* syntaxFaults(node: AnyNode, code: string): Generator<[what: string, place: AnyNode]> {
  if (node.type === 'StaticBlock') yield ['a static block', node];
  if (LOOK_BEHIND.test(patternOf(node))) yield ['a look-behind expression', node];
  for (const target of indirectTargets(node)) {
    const isPrivate = target?.type === 'MemberExpression' && target.property.type === 'PrivateIdentifier';
    if (isPrivate) yield ['a private field set by `??=` or a pattern (Safari 15 ignores it)', target];
  }
  const lost = node.type === 'PropertyDefinition' && node.value && findLostName(node.value, code);
  if (lost) yield ['a class field with a name before a bracket (Safari 15 loses the name)', lost];
}

/** The names that this node gives to members. */
function ownNames(node: AnyNode): string[] {
  const isMember = node.type === 'Property' || node.type === 'MethodDefinition' || node.type === 'PropertyDefinition';
  return isMember && !node.computed && node.key.type === 'Identifier' ? [node.key.name] : [];
}

/** What this node asks for before it is used: `typeof it` and `it && …`. */
function askedFor(node: AnyNode): Expression[] {
  if (node.type === 'UnaryExpression' && node.operator === 'typeof') return [node.argument];
  return node.type === 'LogicalExpression' ? [node.left as Expression] : [];
}

/** The built-ins that this node may use, as `readNewNames` writes them. */
function usedNames(node: AnyNode): string[] {
  if (node.type === 'Identifier') return [node.name];
  if (node.type !== 'MemberExpression' || node.property.type !== 'Identifier' || node.computed) return [];
  const { object, property } = node;
  return [`.${property.name}`, ...(object.type === 'Identifier' ? [`${object.name}.${property.name}`] : [])];
}

/** What this node assigns to, otherwise than by a plain assignment. */
function indirectTargets(node: AnyNode): (AnyNode | null)[] {
  if (node.type === 'AssignmentExpression') return /\?\?|&&|\|\|/.test(node.operator) ? [node.left] : [];
  if (node.type === 'ArrayPattern') return node.elements;
  if (node.type === 'ObjectPattern') return node.properties.map(each => (each.type === 'Property' ? each.value : each));
  if (node.type === 'AssignmentPattern' || node.type === 'ForOfStatement') return [node.left];
  return node.type === 'RestElement' ? [node.argument] : [];
}

/** Text that may be a regular expression, now or at run time. */
function patternOf(node: AnyNode): string {
  if (node.type === 'TemplateElement') return node.value.raw;
  return node.type === 'Literal' ? String(node.regex?.pattern ?? node.value) : '';
}

/**
 * Safari 15 forgets the names before an inner expression that begins with a bracket, as in `area = f((SIZE + 1) * 2)`:
 * if no other function uses `f`, the field throws (https://webkit.org/b/236843).
 */
function findLostName(value: Expression, code: string): ParenthesizedExpression | null {
  let hasName = false;
  let lost: ParenthesizedExpression | null = null;
  visit<AnyNode>(value, node => {
    if (/Function|Class/.test(node.type)) return true;
    if (node.type === 'Identifier') hasName = true;
    const beginsExpression = /[([{,:.]$|[^?]\?$/.test(code.slice(node.start - 2, node.start));
    if (node.type === 'ParenthesizedExpression' && hasName && beginsExpression) lost ??= node;
    return false;
  });
  return lost;
}

/** Built-ins that one of the oldest browsers lacks: `structuredClone`, `AbortSignal.any`, `.hasOwn`, `.toSorted`. */
async function readNewNames(): Promise<Set<string>> {
  const { default: data } = await import('@mdn/browser-compat-data/forLegacyNode');
  const names = new Set<string>();
  const old = new Set<string>();
  const add = (name: string, isNew: boolean) => (isNew ? names : old).add(name);
  for (const features of [data.javascript.builtins, data.api]) {
    for (const [name, feature] of Object.entries(features as Record<string, Identifier>)) {
      if (name.length < SHORTEST_GLOBAL || HEADSETS.test(name)) continue;
      const isNewGlobal = isTooNew(feature.__compat);
      add(name, isNewGlobal);
      // Too many members of the browser's own objects have common names.
      const isClass = features === data.javascript.builtins && name in feature;
      for (const [member, { __compat }] of Object.entries<Identifier>(feature)) {
        if (!__compat) continue;
        const isNew = isNewGlobal || isTooNew(__compat);
        if (isClass) add(`.${member}`, isNew);
        else add(`${name}.${member.replace('_static', '')}`, isNew);
      }
    }
  }
  // A name that an old built-in has, too, tells nothing.
  return new Set([...names].filter(name => !old.has(name)));
}

function isTooNew(statement: CompatStatement | undefined): boolean {
  return Object.entries(OLDEST).some(([browser, version]) => {
    const support = statement?.support[browser as keyof typeof OLDEST];
    return support !== undefined && ![support].flat().some(each => hasCome(each, version));
  });
}

/** Not only behind a setting, or under another name. */
const hasCome = (support: SimpleSupportStatement, version: number): boolean =>
  !(support.flags || support.prefix || support.alternative_name) &&
  Number.parseFloat(String(support.version_added).replace('≤', '')) <= version;
