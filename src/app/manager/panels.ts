/** What can open by itself. Rewards bring their own. */
import './popup/idle';
import './popup/levels';
import './popup/offers';
import './popup/prizes';
