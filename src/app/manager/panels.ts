/** Imports the automatic pop-ups. Rewards register their own. */
import './popup/firstCharge';
import './popup/idle';
import './popup/levels';
import './popup/prizes';
import './popup/sevenLogin';
import './popup/triggerGifts';
