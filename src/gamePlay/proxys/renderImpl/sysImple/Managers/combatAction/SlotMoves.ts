import type { Point } from '#engine';
import { Ease } from '#engine';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import { CombatConst } from '../combat/CombatConst';
import type { CombatStage } from './CombatStage';
import { MoveType } from './MoveType';

/** How far a fighter stops before its target, and before whom it protects. */
const STRIKE = 180;
const PROTECT = 90;
/** Ms of the way out when something pushes a figure, and of the way back. */
const OUT = 80;
const BACK = 160;
const DODGE = 50;
/** How far whoever strikes from its place steps forward, how much larger an art makes it, and the ms of both. */
const STEP = 26;
const SWELL = 1.16;
const STEP_TIME = 120;

/** Takes a fighter to others and home again. */
export class SlotMoves {
  /** Whom it stands before; null at home. */
  target: CombatStage | null = null;
  moving = false;

  constructor(private readonly _slot: CombatStage) {}

  /** Gives the ms that the way takes; 0 when it stays. */
  go(target: CombatStage, skill: SkillTpl | null, delay: number): number {
    const { _slot } = this;
    const { model } = _slot;
    const stays = target === _slot || target === this.target || target.movedTo === _slot;
    if (stays || !model || model.dead) return 0;
    this.target = target;
    this.moving = true;
    _slot.setOrder();
    this._later(delay, () => this._start(target, skill));
    return skill?.moveType ? model.doll.getMotionT(skill.moveMotion) : CombatConst.MOVE_TIME;
  }

  goHome(delay: number): number {
    const { _slot } = this;
    if (!this.target || !_slot.model || _slot.model.dead) return 0;
    this.target = null;
    this.moving = true;
    this._later(delay, () => {
      const { root, origRootX, origRootY } = _slot;
      this._tween(_slot.localToLocal(origRootX, origRootY, root.parent ?? _slot), CombatConst.MOVE_TIME);
    });
    return CombatConst.MOVE_TIME;
  }

  finish(): void {
    this.moving = false;
    this._slot.setOrder();
  }

  /** It acts for so many ms: whoever strikes from its place steps out of the row, and an art makes anybody larger. */
  stepOut(ms: number, isArt: boolean): void {
    const { modelStage, modelHome } = this._slot;
    const size = modelHome.scaleX * (isArt ? SWELL : 1);
    const out = { x: modelHome.x + (this.target ? 0 : STEP), scaleX: size, scaleY: size };
    CombatTween.to(modelStage, out, STEP_TIME, { coverBefore: true, ease: Ease.quadOut });
    CombatTween.to(modelStage, modelHome, BACK, { delay: Math.max(STEP_TIME, ms) });
  }

  dodge(): void {
    this.push(DODGE);
  }

  /** Back from the enemy and to its place again. The figure alone moves: its place may be left meanwhile. */
  push(distance: number): void {
    const { modelStage, modelHome } = this._slot;
    if (!distance) return;
    const goBack = (): void => void CombatTween.to(modelStage, modelHome, BACK);
    CombatTween.to(modelStage, { x: modelHome.x - distance }, OUT, { coverBefore: true, complete: goBack });
  }

  /** At home at once. */
  reset(): void {
    const { _slot } = this;
    SimAPI.combatTimer.clearAll(this);
    CombatTween.clearAll(_slot.root);
    this.target = null;
    this.finish();
  }

  private _start(target: CombatStage, skill: SkillTpl | null): void {
    const { root, model } = this._slot;
    const distance = skill ? STRIKE + skill.castPosOffX : PROTECT;
    const place = target.root.localToLocal(distance, 0, root.parent ?? root);
    if (!skill) {
      this._tween(place, CombatConst.MOVE_TIME);
      return;
    }
    this._showStart(skill.moveEff);
    let time = CombatConst.MOVE_TIME;
    if (skill.moveMotion && skill.moveMotion !== '0') {
      model?.gotoAndPlay(false, skill.moveMotion, true);
      time = model?.doll.getMotionT(skill.moveMotion) || time;
    }
    if (skill.moveType === MoveType.MOTION) this._tween(place, Math.max(0, time - skill.moveDelay), skill.moveDelay);
    else if (skill.moveType === MoveType.MOMENT_MOTION) this._tween(place, 0, time);
    else this._tween(place, CombatConst.MOVE_TIME);
  }

  private _showStart(moveEff: string): void {
    const [id, x = 0, y = 0] = moveEff.split('_').map(Number);
    const effect = ResGetTools.playComBatSkEffect(this._slot.root, id);
    if (effect && (x || y)) effect.x = x;
    if (effect && y) effect.y = y;
  }

  private _tween({ x, y }: Point, ms: number, delay = 0): void {
    const complete = (): void => this._slot.moveFinish();
    CombatTween.to(this._slot.root, { x, y }, ms, { delay, coverBefore: true, complete });
  }

  private _later(delay: number, run: () => void): void {
    if (delay > 0) SimAPI.combatTimer.once(delay, this, run);
    else run();
  }
}
