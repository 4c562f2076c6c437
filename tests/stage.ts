import { readFileSync } from 'node:fs';
import { clock, middleOf, type Node, Stage, Touch } from '#engine';
import { SCENE_PACK } from '#formats/scene';
import { useComponents } from '../build/look/game';
import { usePlainClasses } from '../build/look/plain';
import { makeLanguageArchive, makeTableArchive } from '../server/tables';

/** Taps that follow each other much sooner are a double tap. */
const BETWEEN_TAPS_MS = 333;

/** A stage on which views and components work as in the game, with its screens, tables and texts, but no server. */
export const stage = new Stage();
export const touch = new Touch(stage);

useComponents(stage, makeTableArchive(), makeLanguageArchive());
usePlainClasses(JSON.parse(readFileSync(`dist/scenes/${SCENE_PACK}`, 'utf8')));

let tappedAt = -Infinity;

function awaitNextTap(): void {
  clock.tick(Math.max(0, tappedAt + BETWEEN_TAPS_MS - clock.now));
  // Until then the player has not noticed what the screen shows now.
  while (!stage.isNoticed()) clock.tick(50);
}

/** One tap, a moment after the last one. */
export function tapAt(x: number, y: number): void {
  awaitNextTap();
  tappedAt = clock.now;
  touch.down(x, y);
  touch.up(x, y);
}

/** A player's tap on the middle of a node: it hits whatever stands on top there. */
export function tap(node: Node): void {
  awaitNextTap();
  const { x, y } = middleOf(node);
  tapAt(x, y);
}
