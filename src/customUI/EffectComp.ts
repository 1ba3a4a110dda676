import { Box } from '#engine';
import { SkEffect } from '../gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '../gamePlay/proxys/avatarImpl/ResGetTools';
import { EffectPlayFromMiddle } from '../script/EffectPlayFromMiddle';

/** Plays an effect in its middle. */
export class EffectComp extends Box {
  /** The motion. */
  actionName = 'texiao';
  loop = true;
  private _effID = '';
  /** Waits for the stage: until then the scene may still say how to play it. */
  private _due = false;

  get effID(): string {
    return this._effID;
  }
  set effID(value: string) {
    const id = `${value ?? ''}`;
    if (this._effID === id) return;
    this.disposeEff();
    this._effID = id;
    this._due = true;
    if (this.onStage) this._begin();
  }

  /** From the start again. `onCompleted` runs when a motion that is no loop has ended. */
  play(onCompleted?: (() => void) | null, actionName = '', loop = false, cycleT = 0, center = true): void {
    this.disposeEff();
    const motion = actionName || this.actionName;
    const done = onCompleted ?? undefined;
    ResGetTools.playSkEffect(this, this._effID, motion, loop || this.loop, cycleT, center, done);
  }

  disposeEff(): void {
    this._due = false;
    // Destroyed, they tell no one that they ended.
    for (const child of [...this.children]) if (child instanceof SkEffect) child.destroy();
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage && this._due) this._begin();
  }

  private _begin(): void {
    const middle = this.getComponent(EffectPlayFromMiddle);
    if (!middle) this.play();
    else {
      this.disposeEff();
      ResGetTools.playSkEffectFromMiddle(this, this._effID, middle.playStart, this.actionName);
    }
  }
}
