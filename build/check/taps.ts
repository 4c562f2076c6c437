import { FuncDefinition } from '#app/manager/activity/FuncDefinition';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import { cellProblem } from './cell';
import type { Problem } from './problem';
import type { Source } from './sources';

const TAB = /\baddFuncTabCfg\(\s*\w+\.(\w+)/g;

/** A button of the main screen runs its function's command, or opens the activity window with its functions as tabs. */
export function checkButtons(buttons: Iterable<Cfg<'MainUiBtnTempalte'>>, sources: readonly Source[]): Problem[] {
  const tabs = new Set(sources.flatMap(({ text }) => [...text.matchAll(TAB)].map(([, name]) => name)));
  return [...buttons].flatMap(({ id, solo, funId }) =>
    funId.flatMap(func => {
      if (solo ? tabs.has(EFuncType[func]) : FuncDefinition.getFuncCfgByType(func)) return [];
      const need = solo ? 'a tab: FuncDefinition.addFuncTabCfg' : 'a command in FuncDefinition.ts';
      return [cellProblem('MainUiBtnTempalte', id, 'funId', `EFuncType.${EFuncType[func]} needs ${need}`)];
    }),
  );
}

const BODIES = /^ {2}interface Bodies \{$[\s\S]*?^ {2}\}$/gm;
const NAMED = /\bEEvent\.(\w+)/g;
const POSTED = /\b(?:notifyView|opens)\(\s*EEvent\.(\w+)/g;
/** The value of a notification that opens a screen. */
const OPENING = /^\d{6}$/;
/** Sign-in opens only as a tab. Its command serves no button of the table. */
const NEVER_OPENED = new Set(['SignMain']);

/** Where code posts the opening notification of a screen, something must open that. */
export function checkOpeners(sources: readonly Source[]): Problem[] {
  const posts = new Map<string, string>();
  const others = new Map<string, number>();
  const count = (name: string, by: number) => others.set(name, (others.get(name) ?? 0) + by);
  for (const { file, text } of sources) {
    const code = text.replace(BODIES, '');
    for (const [, name] of code.matchAll(NAMED)) count(name, 1);
    for (const [, name] of code.matchAll(POSTED)) {
      count(name, -1);
      posts.set(name, file);
    }
  }
  return [...posts]
    .filter(
      ([name]) => !others.get(name) && !NEVER_OPENED.has(name) && OPENING.test(EEvent[name as keyof typeof EEvent]),
    )
    .map(([name, file]) => ({ file, node: `EEvent.${name}`, reason: 'no controller opens a screen on it' }));
}
