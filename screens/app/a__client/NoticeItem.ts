import { group } from '../../kit/boxes';
import { scroll } from '../../kit/lists';
import { frame, sprite } from '../../kit/pictures';
import { item } from '../../kit/start';
import { heading, label } from '../../kit/texts';

export default item('client/loading/view/NoticeItem', { width: 630, height: 63, ground: 'paper' }, [
  scroll('myBody', { width: 630, height: 63 }, [
    group({ width: 630 }, [
      frame('row', { width: 630, height: 63 }, [
        heading('descLb', { x: 24, y: 14, width: 520 }),
        sprite('arrow', 'arrow', { anchorX: 0.5, anchorY: 0.5, rotation: 180, right: 20, centerY: -2 }),
      ]),
      group('detailBox', { y: 63, width: 630, height: 200, visible: false }, [
        scroll('myPannel', { left: 24, right: 24, top: 14, bottom: 8 }, [
          label('contentLb', { fontSize: 21, leading: 7, wrap: true, width: 582, color: 'note' }),
        ]),
      ]),
    ]),
  ]),
]);
