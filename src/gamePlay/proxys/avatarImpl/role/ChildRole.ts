/*
 * Keeps a figure 70 pixels to the left of its owner. Binding places it there and enters it in the
 * map's moves; from then on the move steps bring it closer and switch between running and
 * standing. Its shadow lies in a layer of its own, so it has to be moved and destroyed separately.
 */
import { create, Picture } from '#engine';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { AvatarScene } from '../AvatarScene';
import type { Moving } from '../MapMoves';
import { MapMoves } from '../MapMoves';
import { CatchUp } from '../publics/CatchUp';
import { ActorBase } from './ActorBase';
import { RoleType } from './RoleType';

const BODY = 0;
const RIDE = 3;
const MOUNT = '91101';

/** Follows an actor. */
export class ChildRole extends ActorBase implements Moving {
  override readonly roleType = RoleType.CHILD;
  private readonly _way = new CatchUp();
  private _owner: ActorBase | null = null;
  private _moving = false;

  bindOwer(owner: ActorBase): void {
    this._owner = owner;
    this.place({ x: owner.x - 70, y: owner.y });
    MapMoves.getMe().follow(this);
  }

  changeBody(model: string | number): void {
    this.changeModel({ type: BODY, model });
  }

  changeRide(): void {
    this.changeModel({ type: RIDE, model: MOUNT });
  }

  set moving(value: boolean) {
    // Without this check the run or stand motion would be asked for again on every step.
    if (value === this._moving) return;
    this._moving = value;
    if (value) this.toRun();
    else this.toStand();
  }

  move(elapsed: number): void {
    const { _owner: owner, shadow } = this;
    if (!owner?.onStage) return;
    const goal = { x: owner.x - 70, y: owner.y };
    // Taken before the step, because the step may put the figure right on the goal and leave no
    // direction to measure.
    const dir = MyMath.getDirByTwoPoint(this, goal);
    this.moving = this._way.step(this, goal, elapsed);
    if (this._moving) this.changeDir(dir);
    if (shadow) Object.assign(shadow, { x: this.x, y: this.y });
  }

  override dispose(): void {
    MapMoves.getMe().end(this);
    this._owner = null;
    this.shadow?.destroy();
    super.dispose();
  }

  protected override initOverHead(): void {}

  /** Below all roles. */
  protected override initShadow(): void {
    const look = { skin: 'ui/code/touying.png', anchorX: 0.5, anchorY: 0.5 };
    this.shadow = AvatarScene.getMe().roleShadowLayer.addChild(create(Picture, look));
  }

  protected override initModelConfig(): void {
    const row = ModelConfigTpl.queryByID(Number.parseInt(this.arModels[BODY], 10));
    if (row) this.doll.changeConfig(row);
    // A row with both pivots 0 leaves the doll's pivot alone. Without a row it becomes 256, 265;
    // with only one of them set, the other is used as 0.
    const isPlaced = !row || row.pivotX || row.pivotY;
    if (isPlaced) Object.assign(this.doll, { pivotX: row?.pivotX ?? 256, pivotY: row?.pivotY ?? 265 });
  }
}
