import type { Timer } from '#engine';
import { Sprite, timer } from '#engine';
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { Logger } from '#src/kelto/tools/log/Logger';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { CretModel } from '../../logicImpl/materias/CretModel';
import type { StatusTpl } from '../../logicImpl/types/tpl/StatusTpl';
import { DyeTools } from '../publics/DyeTools';
import { Doll } from './Doll';
import { MotionCfg } from './MotionCfg';
import { StateEffects } from './StateEffects';

const BODY = 0;
/** Has a companion before the body, whose id is one higher. */
const BACK = 2;
const FRONT = 5;

const isNone = (model: string): boolean => !model || model === '0' || model === '0-0';

/** How someone looks. */
export interface RoleLook {
  /** The models of its parts, by their type. */
  readonly arModels?: readonly (number | string)[];
}

/** Someone on a scene: its figure, and what befalls it. */
export class RoleBase extends Sprite implements CretModel {
  readonly doll: Doll;
  /** While set, it takes no motion. */
  motionLocking = false;
  /** Where hits land, from its feet. */
  beatenAnchorX = 0;
  beatenAnchorY = 0;
  bodyHeight = 0;
  protected readonly arModels: string[] = [];
  private readonly _states: StateEffects;
  private _dead = false;
  private _stayAlpha = -1;

  constructor(clock: Timer = timer) {
    super();
    this.doll = this.addChild(new Doll(clock));
    this._states = new StateEffects(this, clock);
  }

  init({ arModels = [] }: RoleLook): void {
    arModels.forEach((model, type) => {
      this.changeDollUnit(type, `${model}`);
    });
    this.toStand();
  }

  changeModel({ type, model }: { readonly type: number; readonly model: string | number }): void {
    const id = `${model}`;
    this.changeDollUnit(type, id);
    if (type === BACK) this.changeDollUnit(FRONT, isNone(id) ? '0' : `${Number.parseInt(id, 10) + 1}`);
  }

  /** "0" takes the part away; the body always stays. */
  changeDollUnit(type: number, modelId: string): void {
    if (!modelId || (type === BODY && isNone(modelId))) return;
    this.arModels[type] = modelId;
    if (type === BODY) this.initModelConfig();
    this.doll.changeUnitSkin(type, modelId);
  }

  /** `direct` passes over all rules but the lock. False when it was refused. */
  gotoAndPlay(loop: boolean, motion: string, direct = false): boolean {
    const { doll } = this;
    if (this.motionLocking) return false;
    const taken =
      !this._dead && (MotionCfg.checkCanChangeMotion(doll.motion) || doll.motionFinished || motion === 'die');
    if (direct || !taken) doll.emit('animationchanged', this, motion, doll);
    if (direct || taken) doll.changeMotion(motion, loop);
    return direct || taken;
  }

  toStand(): void {
    this.gotoAndPlay(true, 'idle');
  }

  get dead(): boolean {
    return this._dead;
  }
  set dead(value: boolean) {
    this._dead = value;
    this._states.dead = value;
  }

  /** Opacity while a state lasts; -1 is none. */
  get stayAlpha(): number {
    return this._stayAlpha;
  }
  set stayAlpha(value: number) {
    this._stayAlpha = value;
    this.alpha = value < 0 ? 1 : value;
  }

  dye(type: number): void {
    DyeTools.dye(this.doll, type);
  }

  addStateEff(state: StatusTpl, stackNum = 1): void {
    this._states.add(state, stackNum);
  }

  delStateEff(id: number): void {
    this._states.remove(id);
  }

  dispose(): void {
    CombatTween.clearAll(this);
    this.destroy();
  }

  /** Takes the measures of its body. */
  protected initModelConfig(): void {
    const [model] = this.arModels;
    const row = ModelConfigTpl.queryByID(Number.parseInt(model, 10));
    if (!row) {
      Logger.getMe().error(`没有配置模型对应的动作周期数据：${model}`, this);
      return;
    }
    this.doll.changeConfig(row);
    this.doll.pivotX = row.pivotX;
    this.doll.pivotY = row.pivotY;
    this.beatenAnchorX = row.beatenAnchorX - row.pivotX;
    this.beatenAnchorY = row.beatenAnchorY - row.pivotY;
    this.bodyHeight = row.bodyHeight;
  }
}
