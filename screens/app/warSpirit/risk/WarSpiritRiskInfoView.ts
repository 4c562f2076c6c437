import { comButton, floorContents, frame, list, note, part, popup } from '../../../kit';

export default popup('app/view/warSpirit/risk/WarSpiritRiskInfoView', { title: 90132501, width: 700, height: 850 }, [
  floorContents([
    part('app/components/pop/TitleSplit', 'title3'),
    frame('inset', { width: 630, height: 162 }, [
      list('list_star', { cell: 'app/components/extend/BattleStarItem', width: 600, height: 150, x: 15, y: 6 }),
    ]),
  ]),
  note({ text: 1083008, centerX: 0, bottom: 124 }),
  comButton('btn_fight', { text: 3000001, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
]);
