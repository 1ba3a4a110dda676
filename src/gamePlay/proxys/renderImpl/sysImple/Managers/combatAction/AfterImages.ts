/*
 * Lays fading copies of a fighter's figure behind it while it is immortal and either moves or
 * plays a motion other than idle. Between start and stop, a loop on the battle's timer copies the
 * current pose every 100 ms into a figure from the pool. Each copy fades over 300 ms and then goes
 * back to the pool, so those already shown outlive a stop.
 */
import { ColorFilter, Pool } from '#engine';
import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { CombatStage } from './CombatStage';

const POOL = 'SkEditorModel';
const EVERY = 100;
const FADE = 300;
const still: readonly string[] = ['die', 'beaten'];
const light = [new ColorFilter().add(100, 100, 100)];

/** The light that an immortal fighter leaves behind where it moves. */
export class AfterImages {
  constructor(private readonly _slot: CombatStage) {}

  start(): void {
    SimAPI.combatTimer.loop(EVERY, this, this.genShadow);
  }

  stop(): void {
    SimAPI.combatTimer.clear(this, this.genShadow);
  }

  genShadow(): void {
    const { root, modelStage, model, isRising, moving } = this._slot;
    const body = model?.doll.clothsUnit;
    const motion = body?.motion ?? 'idle';
    if (!body || !isRising || (motion === 'idle' && !moving) || still.includes(motion)) return;
    const shadow = Pool.take(POOL, DollUnit);
    shadow.timer = SimAPI.combatTimer;
    shadow.resID = body.resID;
    shadow.playStart = body.curFrameT;
    shadow.changeMotion(motion, true, true);
    const { x, y, scaleX, scaleY } = root;
    // The copy lies beside the root, not in it, so it needs both scales multiplied; a root
    // mirrored with -1 mirrors it too.
    Object.assign(shadow, { x, y, scaleX: scaleX * modelStage.scaleX, scaleY: scaleY * modelStage.scaleY, alpha: 1 });
    shadow.filters = light;
    root.parent?.addChildAt(shadow, 0);
    const complete = (): void => {
      shadow.removeSelf();
      Pool.give(POOL, shadow);
    };
    CombatTween.to(shadow, { alpha: 0 }, FADE, { complete });
  }
}
