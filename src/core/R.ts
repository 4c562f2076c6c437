import { nextId } from '#engine';
import { AApp } from './AApp';
import type { BodyArguments, NotificationName } from './notifications';
import { _R } from './observer/_R';
import { ANotification } from './observer/ANotification';
import type { HandlerObserver } from './observer/HandlerObserver';
import { Observer } from './observer/Observer';

declare module '#core/notifications' {
  interface Bodies {
    [_R.ECoreReady]: { core: string };
  }
}

/** The game's access to the router and the screen layers, which it shares with the launcher. */
export class R {
  static readonly hashCode = nextId();
  static m_pApp: AApp;
  static m_pRouter: HandlerObserver;

  static initialize(): void {
    if (R.m_pRouter) return;
    R.m_pRouter = _R.router;
    R.m_pRouter.registerObserver(_R.ECoreStart, new Observer(R.startup, R));
    R.notifyView(_R.ECoreReady, { core: 'core' });
  }

  /** Safe to call again: the layers are kept. */
  static startup(): void {
    R.m_pApp = AApp.ins.registerView();
  }

  static get app(): AApp {
    return R.m_pApp;
  }
  static get router(): HandlerObserver {
    return R.m_pRouter;
  }

  static notifyObservers(notification: ANotification): void {
    R.m_pRouter.notifyObservers(notification);
  }

  /** Posts a notification, with the body that `Bodies` declares for it. */
  static notifyView<Name extends NotificationName>(name: Name, ...rest: BodyArguments<Name>): void;
  static notifyView(name: string, body?: unknown): void {
    R.notifyObservers(new ANotification(name, body));
  }
}

R.initialize();
