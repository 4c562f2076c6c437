import { column, comButton, enemies, group, part, popup, type Sample } from '../../kit';

const title = (name: string) => part('app/components/pop/TitleSplit', name);

/** A stage's enemies and first-clear reward. */
export default popup('app/view/hangUp/HangUpSureView', { title: '战役', width: 700, height: 590 }, [
  column({ gap: 14, left: 0, right: 0, top: 66, align: 'center' }, [
    title('title_enemy'),
    enemies(),
    title('title_reward'),
    group('box_reward', { width: 630, height: 94 }),
  ]),
  comButton('btn_video', { text: '录像', state: 'blue_small', left: 40, bottom: 46, visible: false }),
  comButton('btn_fight', { text: 3000001, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
]);

const placed = (type: string, x: number, more: object) => ({
  type: `app/components/extend/${type}`,
  x,
  scaleX: 0.75,
  scaleY: 0.75,
  ...more,
});

export const sample: Sample = {
  popUp: { title: '战役：2-10' },
  title_enemy: { setTextCon: '敌方阵容' },
  title_reward: { setTextCon: '挑战奖励' },
  lbl_power: '12.48万',
  box_enemy: [placed('HeroIcon', 0, { setHeroCardId: 1160105 })],
  box_reward: [placed('ItemIcon', 0, { setItemJSON: { attr: 7, id: 0, num: 200 } })],
};
