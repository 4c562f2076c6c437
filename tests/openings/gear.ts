import { getHeroByTeam } from '#app/data/hero/lists';
import { oneKeyOf } from '#app/view/equip/compose/recipes';
import { CClkSource } from '#enums/CrystalEnums';
import { MingFrom } from '#enums/gear';
import { artifactId, equipId, inscriptionId } from '../../server/tables/gearIds';
import type { Openings } from '.';

/** The sample player's ten-star hero. */
const hero = () => getHeroByTeam(0, true)[0];
/** With a crystal and an artifact, which the sample player's heroes lack. */
const geared = () => ({
  heroInfo: hero().crisId ? hero() : { ...hero(), crisId: 1, crisAttrId: 11, churingaId: artifactId(1) },
});
const cast = () => ({ heroInfo: hero(), part: 1, data: { part: 1, lv: 1 } });
const inscription = inscriptionId(1, 4);

export default {
  CrystalChangeView: geared,
  CrystalTips: () => ({ ...geared(), clkSource: CClkSource.Hero }),
  CrystalUpgradeView: geared,
  EquipComposeOneKey: () => ({ ...oneKeyOf(1), tid: 1201 }),
  EquipTips2: () => ({ itemData: { equipId: equipId(1, 6), heroInfo: hero() } }),
  HeroEquipSelectView: () => ({ heroInfo: hero(), equipId: 0, part: 1 }),
  MingComposeSelView: () => [],
  MingInfo: () => ({ heroInfo: hero(), temId: inscription, from: MingFrom.Choice }),
  MingResolve: () => ({ mingId: inscription }),
  MingSelect: () => ({ heroInfo: hero(), mingType: 1 }),
  MingUpgrade: () => ({ heroInfo: null, temId: inscription }),
  ShenqiSelectView: () => ({ heroInfo: hero(), churId: 0 }),
  ShenqiUpgradeView: geared,
  SpiritMain: cast,
  SpiritOpenSucc: cast,
  SpiritPreview: cast,
  SpiritSelectMaterial: () => ({
    id: hero().id,
    arrMaterial: getHeroByTeam(0, true),
    arrSelected: [],
    maxNum: 1,
    needCardJson: { type: 4, value: 5, num: 1 },
  }),
  SpiritUpgradeSucc: cast,
} satisfies Openings;
