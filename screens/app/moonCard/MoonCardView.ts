import { column, group, offerPage, part } from '../../kit';

export default offerPage('app/view/moonCard/MoonCardView', 'moonCard', [
  group({ left: 0, right: 0, top: 202, bottom: 0 }, [
    column({ centerX: 0, top: 0 }, [
      part('app/view/moonCard/MoonCard', 'card1', { visible: false }),
      part('app/view/moonCard/MoonCard', 'card2', { visible: false }),
    ]),
  ]),
]);
