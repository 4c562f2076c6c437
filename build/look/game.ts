import '#generated/core';
import '#generated/views';
import { ConfigBuilder } from '#app/config/ConfigBuilder';
import { L } from '#app/config/L';
import { _R } from '#core/observer/_R';
import { clock, type Stage } from '#engine';

/**
 * Lets the game's components work while screens are only looked at: they find the layers of the screen, tables
 * and texts, given as the archives that the game downloads.
 */
export function useComponents(stage: Stage, tables: Uint8Array, texts: Uint8Array): void {
  _R.startup(stage);
  ConfigBuilder.ins.onLoadComplete(() => {}, null, tables);
  L.ins.onLoadComplete(() => {}, null, texts);
  clock.tick(50);
}
