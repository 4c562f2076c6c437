import '../generated/views';
import { alog, setWindow } from '#core/common/log';
import { CONTROLLERS, callAll } from '#core/features';

/** These five react before all other controllers. */
callAll(CONTROLLERS.split(' ').slice(0, 5).join(' '), 'register');

/** The launcher takes its presence as the sign that the whole program is there. */
setWindow('ViewMain', class ViewMain {});
alog('ViewMain onEnter');
