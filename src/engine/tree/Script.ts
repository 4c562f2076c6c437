import type { Pointer } from '../input/Pointer';
import type { Node } from './Node';

/** Behaviour attached to one node, by a scene file or by code. Its hooks run before the node's own. */
export abstract class Script<Owner = Node> {
  owner!: Owner;
  /** Also receives pointer events from the whole stage, through the `onStage…` hooks. */
  listensToStage = false;
  destroyed = false;
  #started = false;

  /** The owner came to the stage for the first time. */
  onAwake?(): void;
  onEnable?(): void;
  /** Right before the first update. */
  onStart?(): void;
  /** Every step while the owner is live. */
  onUpdate?(ms: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  onDown?(pointer: Pointer): void;
  onMove?(pointer: Pointer): void;
  onUp?(pointer: Pointer): void;
  onOut?(pointer: Pointer): void;
  onClick?(pointer: Pointer): void;
  onStageDown?(pointer: Pointer): void;
  onStageMove?(pointer: Pointer): void;
  onStageUp?(pointer: Pointer): void;

  step(ms: number): void {
    if (!this.#started) {
      this.#started = true;
      this.onStart?.();
    }
    this.onUpdate?.(ms);
  }
}

export type ScriptClass<T extends Script<unknown> = Script> = new () => T;
