import { readFileSync } from 'node:fs';
import { type Node, Stage, Touch } from '#engine';
import { SCENE_PACK } from '#formats/scene';
import { useComponents } from '../build/look/game';
import { usePlainClasses } from '../build/look/plain';
import { makeLanguageArchive, makeTableArchive } from '../server/tables';

/** A stage on which views and components work as in the game, with its screens, tables and texts, but no server. */
export const stage = new Stage();
export const touch = new Touch(stage);

useComponents(stage, makeTableArchive(), makeLanguageArchive());
usePlainClasses(JSON.parse(readFileSync(`dist/scenes/${SCENE_PACK}`, 'utf8')));

export function tapAt(x: number, y: number): void {
  touch.down(x, y);
  touch.up(x, y);
}

/** A player's tap on the middle of a node: it hits whatever stands on top there. */
export function tap(node: Node): void {
  const { x, y } = node.toStage(node.width / 2, node.height / 2);
  tapAt(x, y);
}
