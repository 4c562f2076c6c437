/** What can open by itself. Rewards bring their own. */
import './popup/firstCharge';
import './popup/idle';
import './popup/levels';
import './popup/prizes';
import './popup/sevenLogin';
import './popup/triggerGifts';
