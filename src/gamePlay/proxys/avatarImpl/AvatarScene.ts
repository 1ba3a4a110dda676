import { create, Picture, Sprite } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { single } from '#src/kelto/framework/single';
import type { ActorBase } from './role/ActorBase';

/** What can be cleared away at any time. */
type Effect = Sprite & { dispose(): void };

/** What stands, lies and flies on the world map. */
export class AvatarScene {
  readonly avatarLayer = new Sprite();
  // From the ground up.
  readonly lowMapEffectLayer = this._addLayer();
  readonly roleShadowLayer = this._addLayer();
  readonly groundMagicLayer = this._addLayer();
  readonly dropItemLayer = this._addLayer();
  /** Who stands further down lies above; the only layer that can be tapped. */
  readonly roleLayer = this._addLayer(true);
  readonly highMapEffectLayer = this._addLayer();

  /** By the ids that they have on this map. */
  readonly avatarList = new Map<number, ActorBase>();
  readonly skillEffectList = new Set<Effect>();
  /** The player's own. */
  master: ActorBase | null = null;
  chosenRole: ActorBase | null = null;
  private readonly _destMark = this.groundMagicLayer.addChild(makeRing());
  private readonly _choiceMark = makeRing();

  constructor() {
    this.avatarLayer.mouseThrough = true;
    this._destMark.visible = false;
  }

  static getMe(): AvatarScene {
    return single(AvatarScene);
  }

  getRole(tmpID: number): ActorBase | null {
    return this.avatarList.get(tmpID) ?? null;
  }

  /** Where the player's role is going. */
  showMasterDestEffect(show: boolean, place: Place = this._destMark): void {
    this._destMark.visible = show;
    Object.assign(this._destMark, { x: place.x, y: place.y });
  }

  /** Null chooses no one. */
  chooseRole(role: ActorBase | null): void {
    this.chosenRole = role;
    if (role) role.addChildAt(this._choiceMark, 0);
    else this._choiceMark.removeSelf();
  }

  /** Shows it among the roles until it ends. */
  addSkillEffect<T extends Effect>(effect: T): T {
    this.roleLayer.addChild(effect);
    this.skillEffectList.add(effect);
    const caller = { removeSkillEffect: () => this.removeSkillEffect(effect) };
    effect.once('removed', caller, caller.removeSkillEffect);
    return effect;
  }

  removeSkillEffect(effect: Effect): void {
    this.skillEffectList.delete(effect);
  }

  clearSkillEffects(): void {
    for (const effect of this.skillEffectList) effect.dispose();
  }

  /** `roles` lie by their places, in this order where they are level; all else stays above them. */
  updateRoleLayerIndex(roles: readonly Sprite[]): void {
    const { roleLayer } = this;
    const sorted = roles.filter(({ parent }) => parent === roleLayer).sort((a, b) => a.y - b.y);
    sorted.forEach((role, index) => {
      if (roleLayer.children[index] !== role) roleLayer.addChildAt(role, index);
    });
  }

  private _addLayer(mouseEnabled = false): Sprite {
    const layer = new Sprite();
    layer.mouseEnabled = mouseEnabled;
    layer.mouseThrough = true;
    return this.avatarLayer.addChild(layer);
  }
}

/** Lies on the ground. */
const makeRing = (): Sprite =>
  create(Picture, { skin: 'ui/code/img_guangquan.png', anchorX: 0.5, anchorY: 0.5, scaleY: 0.5 });
