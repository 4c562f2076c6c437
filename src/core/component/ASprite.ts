import { Node } from '#engine';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { dropObservers, type Observed, observe } from './observing';

/** A plain node that follows notifications. */
export class ASprite extends Node implements Observed {
  $observers: string[] = [];

  handleMessage(_name: string, _body: unknown): void {}

  addObserver(name: string): void {
    observe(this, name);
  }

  protected override onDestroy(): void {
    dropObservers(this);
    ServiceBuilder.removeProxy(this);
  }
}
