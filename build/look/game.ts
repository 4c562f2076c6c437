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
  const reading = new Set([tables, texts]);
  const end = (archive: Uint8Array) => () => reading.delete(archive);
  ConfigBuilder.ins.onLoadComplete(end(tables), null, tables, end(tables));
  L.ins.onLoadComplete(end(texts), null, texts, end(texts));
  while (reading.size) clock.tick(50);
}
