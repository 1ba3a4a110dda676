import type { Sprite } from '#engine';
import { create, Picture, Tween } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { Cret } from '../../logicImpl/materias/Cret';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { AvatarScene } from '../AvatarScene';
import { BallsEffect } from '../effect/BallsEffect';
import { ResGetTools } from '../ResGetTools';
import { ActorSigns } from './ActorSigns';
import { ActorSkills } from './ActorSkills';
import { AvatarHideType } from './AvatarHideType';
import { MotionCfg } from './MotionCfg';
import { OverHeadInfo } from './overHeadInfo/OverHeadInfo';
import type { RoleLook } from './RoleBase';
import { RoleBase } from './RoleBase';
import { RoleType } from './RoleType';
import { StateBuffs } from './StateBuffs';
import { Walk } from './Walk';

const BODY = 0;
const ORBS = 4;

/** What the row of a unit of the map may say. */
interface RoleTemplate {
  readonly type?: number;
  readonly modelId?: number | string;
  readonly dieSound?: string;
  /** Plays where it appears. */
  readonly respawnEff?: string;
  /** Ground magic leaves it behind. */
  readonly deadEffectID?: number;
}

export interface RoleData extends RoleLook {
  /** Whom it stands for; figures in panels have none. */
  readonly cret?: Cret | null;
  readonly templateInfo?: RoleTemplate | null;
  /** The body alone, perhaps with a dye. */
  readonly szModel?: string | number;
  readonly szTitle?: string;
  readonly dir?: number;
  /** Pixels of the map. */
  readonly point?: Place;
}

/** Someone on the world map: walks, speaks, and bears a name and its life over its head. */
export class ActorBase extends RoleBase {
  readonly roleType: RoleType = RoleType.BASE;
  readonly walk = new Walk(this);
  readonly signs = new ActorSigns(this);
  readonly skills = new ActorSkills(this);
  readonly stateBuffList = new StateBuffs(this);
  overHead: OverHeadInfo | null = null;
  ballsEffect: BallsEffect | null = null;
  /** Reasons of `AvatarHideType`. */
  readonly hideModelObj = new Set<number>();
  record: RoleData = {};
  protected shadow: Sprite | null = null;
  private _dir = 0;
  private _stars: readonly Sprite[] = [];

  /** 0 for those who stand for no one. */
  get tmpID(): number {
    return this.record.cret?.tmpID ?? 0;
  }

  /** 0 is up, then clockwise to 7. */
  get dir(): number {
    return this._dir;
  }

  override init(record: RoleData): void {
    this.record = record;
    const { cret, point, dir = 0 } = record;
    if (point) this.place(point);
    super.init({ arModels: this.modelsOf(record) });
    this.changeDir(dir);
    this.initOverHead();
    this.initShadow();
    this.doll.on('motionComplete', this, this._rest);
    if (!cret) return;
    this.walk.moveSpeed = cret.feature.dwMoveSpeed ?? 0;
    this.hpChange(cret.curHP, cret.maxHP);
    this.mpChange(cret.curMP);
    if (cret.lifeState === 1) this.toDead(true);
  }

  place({ x, y }: Place): void {
    this.x = x;
    this.y = y;
  }

  /** Figures are drawn looking right; those who go straight up or down look where they did before. */
  changeDir(dir: number): void {
    this._dir = dir;
    if (dir % 4) this.doll.changeDir(dir > 4 ? dir : 0);
  }

  /** -1 keeps its direction. */
  toRun(motion: string = MotionCfg.RUN, dir = -1): void {
    if (dir >= 0) this.changeDir(dir);
    this.gotoAndPlay(true, motion);
  }

  /** `direct`: it has been dead for a while. */
  toDead(direct = false): void {
    this.walk.stopMove();
    this.gotoAndPlay(false, MotionCfg.DIE, direct);
    this.dead = true;
    if (this.overHead) this.overHead.visible = false;
    const sound = direct ? '' : this.deathSound;
    if (sound) SysRef.soundCtrl.playEffectSound(sound);
  }

  relive(): void {
    if (!this.dead) return;
    this.dead = false;
    if (this.overHead) this.overHead.visible = true;
    this.gotoAndPlay(true, MotionCfg.IDLE, true);
  }

  override changeModel(unit: { readonly type: number; readonly model: string | number }): void {
    if (unit.type === ORBS) this.updateBallsEffect(`${unit.model}`, 'start', 1);
    else super.changeModel(unit);
  }

  /** Orbs that circle it, by slot; "0" takes one away. */
  updateBallsEffect(effectId: string, motion: string, slot: number): void {
    if (effectId !== '0') this.ballsEffect ??= AvatarScene.getMe().roleLayer.addChild(new BallsEffect(this));
    if (this.ballsEffect?.updateBall(effectId, motion, slot) !== 0) return;
    this.ballsEffect.dispose();
    this.ballsEffect = null;
  }

  /** In place of those that it has: ids with 0 for those that lie under it. With `half` they are small. */
  addStarEff(effects: string, half = false): void {
    for (const star of this._stars) star.destroy();
    this._stars = (effects && effects !== '0' ? StrTools.splitAsPair(effects) : []).flatMap(([id, above]) => {
      const star = ResGetTools.playSkEffect(this, id, 'texiao', true, 0, false);
      if (!star) return [];
      star.y += 30;
      if (half) star.scaleX = star.scaleY = 0.5;
      if (!Number(above)) this.addChildAt(star, 0);
      return [star];
    });
  }

  hpChange(cur: number, max: number): void {
    this.overHead?.hpChange(cur, max);
  }

  mpChange(cur: number): void {
    this.overHead?.mpChange(cur);
  }

  /** Hides it while there is a reason to. */
  checkHideModel(): boolean {
    const isHidden = this.hideModelObj.size > 0;
    this.doll.visible = !isHidden;
    if (this.ballsEffect) this.ballsEffect.visible = !isHidden;
    // A story would leave names and shadows without anybody.
    const isAway = this.hideModelObj.has(AvatarHideType.HIDE_DRAMA);
    if (this.overHead) this.overHead.visible = !isAway && !this.dead;
    if (this.shadow) this.shadow.visible = !isAway;
    return isHidden;
  }

  /** Ends what pushed it. */
  completeRepulse(): void {
    this.motionLocking = false;
    if (!this.walk.endPoint) this.toStand();
  }

  // --- Its way tells these.
  headFor(point: Place): void {
    this.toRun(MotionCfg.RUN, MyMath.getDirByTwoPoint(this, point));
  }

  /** The end of its way has come. */
  chooseWay(): void {}

  endWay(): void {
    this.toStand();
  }

  override dispose(): void {
    const scene = AvatarScene.getMe();
    // The mark of the choice goes on to others.
    if (scene.chosenRole === this) scene.chooseRole(null);
    this.walk.stopMove();
    this.stateBuffList.clear();
    this.ballsEffect?.dispose();
    Tween.clearAll(this);
    super.dispose();
  }

  /** By the type of the part. */
  protected modelsOf({ cret, arModels, szModel }: RoleData): readonly (number | string)[] {
    const models = cret?.feature.Feature?.arModels ?? arModels ?? [];
    return models[BODY] || !szModel ? models : [szModel, ...models.slice(1)];
  }

  protected get deathSound(): string {
    return this.record.templateInfo?.dieSound ?? '';
  }

  protected initOverHead(): void {
    this.overHead = this.addChild(new OverHeadInfo(this));
  }

  protected initShadow(): void {
    this.addShadow();
  }

  protected addShadow(): void {
    this.shadow = create(Picture, { skin: 'ui/code/touying.png', anchorX: 0.5, anchorY: 0.5 });
    this.addChildAt(this.shadow, 0);
  }

  /** What it did once is over. */
  private _rest(): void {
    if (!this.dead && !this.walk.endPoint) this.toStand();
  }
}
