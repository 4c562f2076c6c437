import { Model3D } from '#app/components/model/Model3D';
import { PathMgr } from '#core/utils/PathMgr';
import { Material } from '#engine/three';
import { ModelAniName } from '#enums/model';
import { BattleUnit } from './BattleUnit';

type SpellMaterial = 'bingdong' | 'shihua';

/** A unit that can be frozen, petrified or transformed. */
export class SpellboundUnit extends BattleUnit {
  /** Its current materials (ice, stone); the last one shows. */
  private spellMaterials: readonly SpellMaterial[] = [];
  private spellLook: Material | null = null;

  private changeMId = 0;
  private change3dModel: Model3D | null = null;

  override onDestroy(): void {
    super.onDestroy();
    this.spellLook?.dispose();
    this.change3dModel?.recoverToPool();
    this.change3dModel = null;
  }

  // --- Ice and stone -----------------------------------------------------------------------

  get isSpellbound(): boolean {
    return this.spellMaterials.length > 0;
  }
  override getModelSpeed(): number {
    return this.isSpellbound ? 0 : this.unboundSpeed;
  }
  /** Its speed when no spell holds it. */
  protected get unboundSpeed(): number {
    return super.getModelSpeed();
  }

  setFrozen(on: boolean): void {
    this.setSpellMaterial('bingdong', on);
  }
  setPetrifaction(on: boolean): void {
    this.setSpellMaterial('shihua', on);
  }
  protected breakSpells(): void {
    this.setFrozen(false);
    this.setPetrifaction(false);
  }

  private setSpellMaterial(material: SpellMaterial, on: boolean): void {
    const before = this.spellMaterials.at(-1);
    this.spellMaterials = [...this.spellMaterials.filter(other => other !== material), ...(on ? [material] : [])];
    const now = this.spellMaterials.at(-1);
    this.resetSpeed();
    if (now === before) return;
    this.showSpellLook(null);
    this.owner.isShow3dEff(!now);
    if (!now) this.playAni(ModelAniName.Idle);
    else Material.load(PathMgr.get3DMaterials(now), this, look => this.showLoaded(now, look));
  }

  /** The material may finish loading after the buff has ended. */
  private showLoaded(material: SpellMaterial, look: Material | null): void {
    if (!this.destroyed && this.spellMaterials.at(-1) === material) this.showSpellLook(look);
    else look?.dispose();
  }

  private showSpellLook(look: Material | null): void {
    this.wear(look);
    this.spellLook?.dispose();
    this.spellLook = look;
  }

  // --- Another shape -----------------------------------------------------------------------

  /** Takes on the shape of a model, or its own again for 0. */
  changeModel(id: number): void {
    if (id === this.changeMId) return;
    this.changeMId = id;
    if (id > 0) {
      this.change3dModel ??= this.owner.addChild(Model3D.createPool());
      this.change3dModel.load(id, this, this.changModelLoad, true, false);
    } else {
      this.change3dModel?.recoverToPool();
      this.change3dModel = null;
      this.isReplaced = false;
      this.showParts();
    }
  }

  private changModelLoad(): void {
    this.isReplaced = true;
    this.showParts();
    this.resetSpeed();
    this.change3dModel?.playAni(this.currAniN);
  }

  protected override startAni(): void {
    super.startAni();
    this.change3dModel?.playAni(this.currAniN);
  }
  override resetSpeed(): void {
    super.resetSpeed();
    this.change3dModel?.setSpeed(this.getModelSpeed());
  }
}
