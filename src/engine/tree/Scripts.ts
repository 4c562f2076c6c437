import { listensToStageEvents, stageListeners } from '../input/stageListeners';
import { cancelAll, updates } from '../time';
import type { Node } from './Node';
import type { Script, ScriptClass } from './Script';

/** The scripts of one node, and their hooks in the order in which they were attached. */
export class Scripts<Owner = Node> {
  private readonly list: Script<Owner>[] = [];

  /** The owner may already be awake when it gets its first script. */
  constructor(
    private readonly owner: Owner,
    private awake: boolean,
    private enabled: boolean,
  ) {}

  get all(): readonly Script<Owner>[] {
    return this.list;
  }

  add<T extends Script<Owner>>(type: T | ScriptClass<T>): T {
    const script = typeof type === 'function' ? new type() : type;
    script.owner = this.owner;
    this.list.push(script);
    if (this.awake) script.onAwake?.();
    if (this.enabled) this.start(script);
    return script;
  }

  get<T extends Script<Owner>>(type: abstract new () => T): T | undefined {
    return this.list.find(script => script instanceof type) as T | undefined;
  }

  remove(script: Script<Owner>): void {
    const at = this.list.indexOf(script);
    if (at < 0) return;
    this.list.splice(at, 1);
    if (this.enabled) this.stop(script);
    script.destroyed = true;
    script.onDestroy?.();
    cancelAll(script);
  }

  wake(): void {
    this.awake = true;
    for (const script of [...this.list]) script.onAwake?.();
  }

  enable(): void {
    this.enabled = true;
    for (const script of [...this.list]) this.start(script);
  }

  disable(): void {
    this.enabled = false;
    for (const script of [...this.list]) this.stop(script);
  }

  destroy(): void {
    for (const script of [...this.list]) this.remove(script);
  }

  private start(script: Script<Owner>): void {
    script.onEnable?.();
    if (script.onUpdate) updates.add(script);
    if (listensToStageEvents(script)) stageListeners.add(script);
  }

  private stop(script: Script<Owner>): void {
    updates.remove(script);
    stageListeners.delete(script);
    script.onDisable?.();
  }
}
