import { ports } from '#core/ports';
import { CONTROLLERS, VIEW_CONTROLLERS } from './controllers';
import { sendEntryRequests } from './entryRequests';
import { MODELS } from './models';
import { RESET_AT_LOGOUT } from './resetAtLogout';

/** Gives the core the features' share of login and logout. Called once, when all code is loaded. */
export function installFeatures(): void {
  for (const controller of VIEW_CONTROLLERS) controller.register();
  ports.features = {
    register() {
      for (const part of [...MODELS, ...CONTROLLERS]) part.register();
    },
    sendEntryRequests,
    clear() {
      for (const part of RESET_AT_LOGOUT) part.clear();
    },
  };
}
