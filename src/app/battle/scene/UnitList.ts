import { Model3D } from '#app/components/model/Model3D';
import { BattleConf } from '#app/data/BattleConf';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { BattleBloodBar } from '#app/view/battle/blood/BattleBloodBar';
import { ConfigUtils } from '#core/config/ConfigUtils';
import type { Node } from '#engine';
import { models, type Node3D } from '#engine/three';
import { BattleSide, type FormatType } from '#enums/battle';
import { BattleTime } from '../play/BattleTime';
import type { BattleFighter } from '../report/BattleFighter';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import { BattleTTUnit } from '../units/BattleTTUnit';
import type { BattleUnit } from '../units/BattleUnit';
import { showFace } from '../units/showFace';

/** How fast clips are played in a battle. */
const CLIP_SPEED = 0.7;

interface Role {
  /** It stands for another unit, as the shadow of that number. */
  shadowId?: number;
  isVirtual?: boolean;
  /** It enters later. */
  isSubstitute?: boolean;
  /** The model has come. */
  arrived?: () => void;
}

const modelOf = ({ isTotem, templateId, heroSkin = 0 }: BattleFighter): number =>
  isTotem
    ? (ConfigUtils.selectOne('TotemUpCfg', { totem: templateId })?.model ?? 0)
    : HeroSkinData.getModel(templateId, heroSkin);

/** All units on the field: fighters, totems, substitutes who still wait, and shadows. */
export class UnitList {
  /** In the order in which they came. */
  readonly all: BattleUnit[] = [];

  constructor(
    private readonly field: Node3D,
    private readonly camera: Node3D,
    /** The layer for their bars. */
    private readonly bars: Node,
    private readonly format: FormatType,
    private readonly fightType: number,
  ) {}

  /** Units are hidden until they enter. */
  createUnit(
    fighter: BattleFighter,
    { shadowId = 0, isVirtual, isSubstitute = false, arrived }: Role = {},
  ): BattleUnit {
    const { side, grid, isTotem } = fighter;
    const place = [side, grid, this.format, this.fightType] as const;
    const holder = this.field.addChild(Model3D.createPool());
    holder.addShadow();
    holder.position = BattleConf.getPosition(...place);
    holder.rotation = BattleConf.getRotation(...place);
    holder.scale = BattleConf.getScale(...place);
    holder.orgScale = holder.scale.x;
    const type: new () => BattleUnit = isTotem ? BattleTTUnit : BattleHeroUnit;
    const unit = holder.addScript(type);
    unit.sceneScale = holder.scale.x;
    unit.setDefaultSpeed(CLIP_SPEED);
    unit.setSpeed(BattleTime.speed);
    unit.shadowId = shadowId;
    this.all.push(unit);
    unit.init(fighter, this.format, this.fightType);
    unit.isSubstitute = isSubstitute;
    if (!isTotem && !shadowId)
      BattleBloodBar.createBar(this, (bar: BattleBloodBar) => unit.initHeadBar(this.bars.addChild(bar)));
    if (!shadowId) unit.setVisible(false, isSubstitute);
    const show = () => {
      unit.initModelData();
      showFace(holder, this.camera.worldPosition);
      if (isVirtual) unit.setSoulEff();
      arrived?.();
    };
    holder.load(modelOf(fighter), null, show, true, false);
    // A shadow's model is already loaded.
    const template = models.get(holder.urlPath);
    if (template) holder.loadToComplete(template);
    return unit;
  }

  /** A substitute enters. */
  createSubUnit({ id }: BattleFighter): void {
    this.getUnit(id)?.setVisible(true);
  }

  getUnit(id: number, shadowId = 0): BattleUnit | undefined {
    return this.all.find(unit => unit.unitId === id && unit.shadowId === shadowId);
  }

  removeUnit(unit: BattleUnit): void {
    this.all.splice(this.all.indexOf(unit), 1);
    const { owner } = unit;
    owner.removeScript(unit);
    owner.recoverToPool();
  }

  clear(): void {
    for (const unit of [...this.all]) this.removeUnit(unit);
  }

  /** The player's own, in the order in which they enter; the totem first. */
  get ownSide(): BattleUnit[] {
    return this.entering.filter(({ side }) => side === BattleSide.SideDown).sort((a, b) => a.grid - b.grid);
  }
  get otherSide(): BattleUnit[] {
    return this.entering.filter(({ side }) => side === BattleSide.SideUp);
  }
  private get entering(): BattleUnit[] {
    return this.all.filter(({ isSubstitute }) => !isSubstitute);
  }
}
