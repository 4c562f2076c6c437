import { ABMFont } from '#app/components/base/ABMFont';
import { HeroSpeakView } from '#app/view/hangUp/scene/HeroSpeakView';
import { Image, Label, type Node, RichText } from '#engine';
import * as game from '../quietGame';

/** Differences that are right, by how their line begins. */
const RIGHT = [
  // Sparks fly and fog drifts by chance.
  /:pack\/a__effects\//,
  /^\w*\/fog:/,
  // A fish leaps in the city's pond, and chimneys smoke.
  /:pack\/a__scene\/(fish|ripple|puff)\./,
  // The shopkeeper's greeting is drawn by chance, from few.
  /^(com|img)_welcome\/lbl_words:/,
  // The pause between two refreshes of the recommended friends ends during the reconnect.
  /^(box_search\/btn|\/img)_refresh:/,
];
/** What the clock changes: countdowns, who is online, and how long ago somebody left. */
const TIMES = /(\d+天)?\s*\d+:\d+(:\d+)?|刚刚离开|\d+(分钟|小时)前|^(在线|离线)$/g;

/** What a view shows: a line for each text and picture, "parent/name:content". */
export const linesOf = (view: Node): string[] =>
  game.shownNodes(view).flatMap(node => {
    // Heroes speak now and then.
    if (node.parent instanceof HeroSpeakView) return [];
    const content = contentOf(node).replace(TIMES, '');
    const line = `${node.parent?.name}/${node.name}:${content}${node.gray ? ' (gray)' : ''}`;
    return content && !RIGHT.some(pattern => pattern.test(line)) ? [line] : [];
  });

function contentOf(node: Node): string {
  if (node instanceof Label || node instanceof ABMFont) return node.text;
  if (node instanceof RichText) return node.content;
  return node instanceof Image ? node.src : '';
}

const nodeOf = (line: string): string => line.slice(0, line.indexOf(':'));

/** The lines that only one of the lists has: "-" for the first, "+" for the second. */
export const compare = (before: readonly string[], after: readonly string[]): string[] => [
  ...without(before, after).map(line => `- ${line}`),
  ...without(after, before).map(line => `+ ${line}`),
];

/** The same, without the nodes that differ between `after` and `later` too: they are drawn by chance, or move on. */
export function compareResting(
  before: readonly string[],
  after: readonly string[],
  later: readonly string[],
): string[] {
  const restless = new Set(
    compare(after, later)
      .map(nodeOf)
      .map(node => node.slice(2)),
  );
  return compare(before, after).filter(line => !restless.has(nodeOf(line).slice(2)));
}

function without(lines: readonly string[], others: readonly string[]): string[] {
  const left = [...others];
  return lines.filter(line => {
    const at = left.indexOf(line);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}
