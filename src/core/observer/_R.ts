import type { Stage } from '#engine';
import { nextId } from '#engine';
import { ANotification } from './ANotification';
import { App } from './App';
import { HandlerObserver } from './HandlerObserver';
import { Observer } from './Observer';

/**
 * The launcher's access to the router and the screen layers. The core's `R` shares both; each side notifies the other
 * when it is ready, so either may start first.
 */
export class _R {
  static readonly ECoreReady = 'ECoreReady';
  static readonly ECoreStart = 'ECoreStart';
  static readonly hashCode = nextId();
  static m_pApp: App;
  static m_pRouter: HandlerObserver;
  static m_bStartUp = false;

  static initialize(): void {
    _R.m_pApp ??= App.ins;
    if (_R.m_pRouter) return;
    _R.m_pRouter = new HandlerObserver();
    _R.m_pRouter.registerObserver(_R.ECoreReady, new Observer(_R.checkReady, _R));
  }

  static get app(): App {
    return _R.m_pApp;
  }
  static get router(): HandlerObserver {
    return _R.m_pRouter;
  }

  static startup(root: Stage): void {
    _R.m_pApp.startup(root);
    _R.m_bStartUp = true;
    _R.checkReady();
  }

  static checkReady(): void {
    if (_R.m_bStartUp) _R.notifyView(_R.ECoreStart);
  }

  static notifyObservers(notification: ANotification): void {
    _R.m_pRouter.notifyObservers(notification);
  }

  static notifyView(name: string, body?: unknown): void {
    _R.notifyObservers(new ANotification(name, body));
  }
}

_R.initialize();
