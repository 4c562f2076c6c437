import { BattleAttrType as Key } from '#enums/battle';
import { flat, rate } from './attributes';
import { artifactId, artifactQuality, artifactTopStar } from './gearIds';
import type { Seed, Seeds } from './seeds';

const NAMES =
  '潮汐之杖 誓约金杯 荆棘之冠 龙息宝珠 黄昏竖琴 飞翼之盾 月轨仪 角兽之颅 羽饰项链 星芒权杖 旅人宝箱 涡流之星';

/** Upgrade points of a one-star artifact, by quality. */
const POINTS: Record<number, number> = { 3: 10, 4: 30, 5: 80, 6: 200 };
/** The camps of the artifacts of quality 5 and 6, in the order of `NAMES`. */
const CAMPS = [0, 0, 1, 2, 0, 0, 3, 4, 0, 0, 5, 6];
const THIRD_ATTRIBUTES = [Key.CRIT_CHANCE, Key.SKILL_HURT_ADD, Key.BLOCK];
/** The share of health that each rank adds. Heroes of the artifact's camp get that of one rank more. */
const HEALTH_RATE = 70;
const MAX_STAR = 6;

function starsOf(churName: string, index: number): Seed<'ChuringaCfg'>[] {
  const artifact = index + 1;
  const quality = artifactQuality(artifact);
  const topStar = artifactTopStar(artifact);
  return Array.from({ length: topStar }, (_, i) => {
    const star = i + 1;
    // Marks go by quality, then stars. So each rank makes every hero stronger, also one who leaves an artifact of the
    // own camp for it.
    const rank = MAX_STAR * (quality - 3) + star;
    const strength = 3 * rank + 2;
    return {
      churId: artifactId(artifact, star),
      churName,
      icon: `shenqi_${artifact}.png`,
      quality,
      starLv: star,
      churAttr: [
        flat(Key.ATTACK, 30 * strength),
        rate(Key.MaxHp, HEALTH_RATE * rank),
        rate(THIRD_ATTRIBUTES[Math.floor(index / 4)], 10 * strength),
      ],
      spechurType: CAMPS[index],
      spechurAttr: CAMPS[index] ? [rate(Key.MaxHp, HEALTH_RATE)] : [],
      // As material it gives back all the points that went into it.
      point: POINTS[quality] * (1 + (star * (star - 1)) / 2),
      upPoint: star < topStar ? POINTS[quality] * star : 0,
      score: 10 * strength,
      isShow: 1,
      show: 1,
    };
  });
}

export const artifacts: Seeds = { ChuringaCfg: NAMES.split(' ').flatMap(starsOf) };

export default artifacts;
