import '#generated/core';
import { MainItem } from '#app/view/main/MainItem';
import { ConfigBuilder } from '#core/config/ConfigBuilder';
import { L } from '#core/config/L';
import { _R } from '#core/observer/_R';
import { classes, clock, type Stage } from '#engine';
import { prefabScene } from '#formats/scene';

/**
 * Sets up what components need in the gallery: the screen layers, and the tables and texts from their archives. No
 * feature is started.
 */
export function useComponents(stage: Stage, tables: Uint8Array, texts: Uint8Array): void {
  _R.startup(stage);
  // A common dialog shows what it costs with this part of the main screen.
  classes.add('app/view/main/MainItem', MainItem, prefabScene('MainItem'));
  ConfigBuilder.ins.onLoadComplete(() => {}, null, tables);
  L.ins.onLoadComplete(() => {}, null, texts);
  clock.tick(50);
}
