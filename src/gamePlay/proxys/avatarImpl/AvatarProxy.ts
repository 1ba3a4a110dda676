/*
 * Keeps the roles, magic, dropped items and map effects of the world map by their ids, and turns
 * commands and direct calls into changes of them. Commands go through `runAvatarCommand`, which is
 * given this object to work on. Roles live in the list of the shared `AvatarScene`, the other
 * three kinds in maps held here. An id that comes again replaces or reuses what stood under it, so
 * there is one object per id and list. `update` brings the drawing order in line with the places,
 * and hits end in `beatenWord`.
 */
import { Point, Rectangle, Tween, timer } from '#engine';
import type { IAvatarProxy } from '#src/game/orv/avatar/IAvatarProxy';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MyMath } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../mapImpl/MapUtil';
import { AvatarScene } from './AvatarScene';
import { runAvatarCommand } from './avatarCommands';
import type { Drop } from './effect/DropItem';
import { DropItem } from './effect/DropItem';
import { EffectManager } from './effect/EffectManager';
import { MagicEffect } from './effect/MagicEffect';
import type { MapEffectData } from './effect/MapEffect';
import { MapEffect } from './effect/MapEffect';
import { RoleBaseEffect } from './effect/RoleBaseEffect';
import type { SkillShow } from './effect/SkillEffects';
import { SkillEffects } from './effect/SkillEffects';
import { HiddenKinds } from './HiddenKinds';
import { splitEffectName } from './publics/splitEffectName';
import type { ActorBase, RoleData } from './role/ActorBase';
import { AvatarHideType } from './role/AvatarHideType';
import { MasterRole } from './role/MasterRole';
import { MonsterRole } from './role/MonsterRole';
import { MonsterUIRole } from './role/MonsterUIRole';
import { makeRole } from './role/makeRole';
import { PlayerRole } from './role/PlayerRole';
import { PlayerUIRole } from './role/PlayerUIRole';
import { FlyWord } from './words/FlyWord';
import type { HealthReport, HitReport } from './words/FlyWordManager';
import { FlyWordManager } from './words/FlyWordManager';

/** Of a row: belongs to a guild, whose members leave it alone. */
const GUILD_PROPERTY = 27;
const BURST = 2;

/** Runs what stands, lies and flies on the world map, by the commands of logic and map. */
export class AvatarProxy implements IAvatarProxy {
  /**
   * In these three maps an entry and its sprite end together: whatever deletes an entry also
   * disposes the object, or the sprite would stay on its layer with nothing left to find it by.
   */
  readonly mapEffectList = new Map<number, MapEffect>();
  readonly magicEffectList = new Map<number, MagicEffect>();
  readonly dropItemList = new Map<number, DropItem>();
  private readonly _scene = AvatarScene.getMe();
  private readonly _hidden = new HiddenKinds();
  /**
   * Skills get two callbacks instead of this object: one tells how many motions a skill has for a
   * role, the other sends a hit through `beatenWord`, the same way that `flyWordBy0234` takes.
   */
  private readonly _skills = new SkillEffects(
    (role, skillId) => role.skills.getSkillMotionCount(skillId),
    (report) => this.beatenWord(report),
  );

  /** Null until there is a map. */
  static getInstance(): AvatarProxy | null {
    return OrvRender.orvAvatar.avatarProxy as AvatarProxy | null;
  }

  get master(): ActorBase | null {
    return this._scene.master;
  }

  handleLogicCommand(cmd: string, body: unknown, type?: unknown): void {
    runAvatarCommand(this, cmd, body, type);
  }

  update(): void {
    // A child role comes right after its player, because the scene sorts stably by `y`: where both
    // are level, the child lies above.
    const roles = [...this._scene.avatarList.values()].flatMap((role) => {
      const child = role instanceof PlayerRole ? role.childRole : null;
      return child ? [role, child] : [role];
    });
    // The scene passes over all whose parent is not the role layer, so magic on the ground and
    // effects on the low and high layers are not sorted. An effect level with a role lies above
    // it, since it comes later in this list.
    this._scene.updateRoleLayerIndex([...roles, ...this.mapEffectList.values(), ...this.magicEffectList.values()]);
  }

  /** All that was there has been left behind. */
  mapChange(): void {
    this.clearScene();
  }

  // --- Who and what is there
  createRole(data: RoleData & { readonly bSingle?: boolean }): void {
    // Such a row becomes magic and never enters `avatarList`, so `getRole` doesn't find it;
    // `remove` looks in both places.
    if (data.bSingle) this._createMagicEffect(data);
    else {
      const role = makeRole(data);
      // Nothing has been touched yet, so a role already standing under this id stays.
      if (!role) return;
      this._add(role, data);
      const name = splitEffectName(data.templateInfo?.respawnEff);
      if (name) this._scene.roleLayer.addChild(new RoleBaseEffect(role, name.id, name.motion, true));
    }
  }

  createMaster(data: RoleData): void {
    this.master?.dispose();
    this._scene.master = this._add(new MasterRole(), data);
  }

  /** The map knows the player's role by another id now. */
  changeMasterTempId(id: number): void {
    const { master, avatarList } = this._scene;
    if (!master) return;
    // Takes out the old entry first, so that the master stands under one id only: known as 5 and
    // renamed to 9, it is found by 9 and no longer by 5. A Map allows deleting while it is being
    // walked through.
    for (const [old, role] of avatarList) if (role === master) avatarList.delete(old);
    avatarList.set(id, master);
  }

  createMapEffect(data: MapEffectData): void {
    const { tmpId, type, effectId, hidePlayer } = data;
    const { lowMapEffectLayer, roleLayer, highMapEffectLayer } = this._scene;
    const place = MapUtil.grid2Pix(data, true);
    // A burst gets no entry in `mapEffectList`, so `removeMapEffect` can't reach it by its id.
    if (type === BURST) {
      const name = splitEffectName(effectId);
      if (name) show(highMapEffectLayer.addChild(EffectManager.getEffect(name.id, name.motion)), place);
      return;
    }
    // A known id gets its old object back with new data, so a repeated command changes the effect
    // instead of laying a second one over it.
    const effect = this.mapEffectList.get(tmpId) ?? new MapEffect();
    this.mapEffectList.set(tmpId, effect);
    effect.init(data);
    effect.alpha = MapUtil.curCfg.isMasked(data) ? 0.5 : 1;
    // `hidePlayer` is the index of the layer: 0 lies below the roles, 1 among them, where `update`
    // sorts it by `y`, and 2 above them. With another value the effect is kept in the map but put
    // on no layer.
    [lowMapEffectLayer, roleLayer, highMapEffectLayer][hidePlayer]?.addChild(show(effect, place));
  }

  removeMapEffect(id: number): void {
    this.mapEffectList.get(id)?.dispose();
    this.mapEffectList.delete(id);
  }

  addDropItem(drop: Drop): void {
    const { dwItemTmpId: id, dwCurx: x, dwCury: y } = drop.item;
    // Without this an item sent twice would leave its first sprite on the layer, with its entry
    // overwritten.
    this.removeDropItem({ id });
    const item = new DropItem(drop);
    this.dropItemList.set(id, item);
    this._scene.dropItemLayer.addChild(show(item, MapUtil.grid2Pix({ x, y }, true)));
  }

  getDropItem(id: number): DropItem | null {
    return this.dropItemList.get(id) ?? null;
  }

  removeDropItem({ id }: { readonly id: number }): void {
    this.dropItemList.get(id)?.dispose();
    this.dropItemList.delete(id);
  }

  /** A role, an item or magic. */
  remove(id: number): void {
    // The id doesn't tell the kind, so all three lists are tried; an id found in none does
    // nothing. The master is spared here, and map effects go only through `removeMapEffect` or
    // `clearScene`.
    const role = this.getRole(id);
    if (role && role !== this.master) {
      role.dispose();
      this._scene.avatarList.delete(id);
    }
    const magic = this.magicEffectList.get(id);
    magic?.showDeadEffect();
    magic?.dispose();
    this.magicEffectList.delete(id);
    this.removeDropItem({ id });
  }

  /** Only the player's role stays. */
  clearScene(): void {
    const { avatarList } = this._scene;
    // The master keeps both its sprite and its entry, so lookups by its id go on working on the
    // next map until `changeMasterTempId` gives it another.
    for (const [id, role] of avatarList) {
      if (role === this.master) continue;
      role.dispose();
      avatarList.delete(id);
    }
    for (const list of [this.dropItemList, this.mapEffectList, this.magicEffectList]) {
      for (const one of list.values()) one.dispose();
      list.clear();
    }
    // Flying words and skill effects stand in none of the lists above and have to be cleared on
    // their own.
    FlyWord.clearAll();
    this._scene.clearSkillEffects();
  }

  // --- Where they are
  getRole(id: number): ActorBase | null {
    return this._scene.getRole(id);
  }

  getRoleGridPoint(id: number): Point | null {
    return cellOf(this.getRole(id));
  }

  getRolePixPoint(id: number): Point | null {
    return placeOf(this.getRole(id));
  }

  getMasterGridPoint(): Point | null {
    return cellOf(this.master);
  }

  getMasterPixPoint(): Point | null {
    return placeOf(this.master);
  }

  roleIsMoving(id: number): boolean {
    return !!this.getRole(id)?.walk.endPoint;
  }

  roleCanMove(id: number): boolean {
    // False for an unknown id, for the dead, and while the motion is locked, as `showAssault` does
    // for a charge.
    const role = this.getRole(id);
    return !!role && !role.dead && !role.motionLocking;
  }

  cretSameDest(cell: Place, id: number): boolean {
    const goal = this.getRole(id)?.walk.goal;
    if (!goal) return false;
    // The goal is in pixels and is compared by cell, so two different points within one cell count
    // as the same destination.
    const { x, y } = MapUtil.pix2Grid(goal);
    return x === cell.x && y === cell.y;
  }

  /** Ms. */
  getMasterMotionCycleTime(motion: string): number {
    return this.master?.doll.getMotionT(motion) ?? 0;
  }

  // --- What they do
  RoleChangeDir(id: number, dir: number): void {
    this.getRole(id)?.changeDir(dir);
  }

  roleGoToAndPlay(id: number, loop: boolean, motion: string): void {
    this.getRole(id)?.gotoAndPlay(loop, motion, true);
  }

  roleChat({ dwTmpId, message }: { readonly dwTmpId: number; readonly message: string }): void {
    this.getRole(dwTmpId)?.signs.chat(message);
  }

  showMasterDestEffect(isShown: boolean, place?: Place): void {
    this._scene.showMasterDestEffect(isShown, place);
  }

  playerSkill(body: SkillShow): void {
    if (!this._hidden.has(AvatarHideType.HIDE_SKILL)) this._skills.playerSkill(body);
  }

  /** Charges at another. */
  showAssault({ dwTmpId, dwTarget, pos }: { dwTmpId: number; dwTarget: number; pos: Place }): void {
    const role = this.getRole(dwTmpId);
    const target = this.getRole(dwTarget);
    if (!role || !target) return;
    const [from, to] = [role, target].map(MapUtil.pix2Grid);
    // True when both stand in the same cell. There is no direction from one to the other then, and
    // `toRun` gets -1 instead.
    const isBeside = from.x === to.x && from.y === to.y;
    // Ends the walk before the tween begins; otherwise both would move the role at once.
    role.walk.stopMove();
    role.toRun('run', isBeside ? -1 : MyMath.getDirByTwoPoint(role, target));
    role.motionLocking = true;
    Tween.to(role, { x: pos.x, y: pos.y }, 300);
    // Has to last as long as the tween above, so that `completeRepulse` comes on arrival: whoever
    // changes one 300 changes the other.
    timer.once(300, role, role.completeRepulse);
  }

  hideSomething({ type, bHide }: { readonly type: number; readonly bHide: boolean }): void {
    // Reaches those who are there already; roles that come later get the hidden kinds in `_add`.
    this._hidden.set(type, bHide, this._scene.avatarList.values());
  }

  // --- Words over them
  beatenWord(report: HitReport): void {
    const role = this.getRole(report.targetTmpId);
    // A hit on a role that has left shows nothing, not even its number.
    if (!role) return;
    const { cret } = role.record;
    // `||` also replaces a maximum of 0: a report with 0 for a role whose record says 500 uses
    // 500. Mana below is tested against undefined instead, because 0 is a real value there.
    role.hpChange(report.targetResHp, report.targetMaxHp || (cret?.maxHP ?? 0));
    if (report.targetResMp !== undefined) role.mpChange(report.targetResMp);
    FlyWordManager.flyWord(report);
  }

  flyWordBy0234(body: HealthReport): void {
    const { dwTmpId: targetTmpId, playerTmpId, pzHP = 0, balanceType = 0 } = body;
    // Ends here when health didn't change, or when `flySlowWord` answers true; `beatenWord` is not
    // called then.
    if (!pzHP || FlyWordManager.flySlowWord(body)) return;
    const { dwCurHP: targetResHp, dwMaxHP: targetMaxHp } = body;
    // Only the size goes on: -120 and 120 both give a damage of 120.
    const targetDamage = Math.abs(pzHP);
    this.beatenWord({ playerTmpId, targetTmpId, balanceType, targetDamage, targetResHp, targetMaxHp });
  }

  // --- Figures for panels: the caller shows them.
  getPlayerUIRole(look: RoleData): PlayerUIRole {
    // Made without `_add`, as are the two below: no entry, no layer and no tap handler.
    // `clearScene` doesn't know them, so they are the caller's to dispose.
    const role = new PlayerUIRole();
    role.init(look);
    return role;
  }

  getMonsterUIRole(look: RoleData): MonsterUIRole {
    const role = new MonsterUIRole();
    role.init(look);
    return role;
  }

  getMonsterRole(look: RoleData): MonsterRole {
    const role = new MonsterRole();
    role.init(look);
    return role;
  }

  /** One that can be tapped. */
  click(role: ActorBase): void {
    const { cret, templateInfo } = role.record;
    const guild = Number(cret?.feature.dwGuildId ?? 0);
    // 0 stands for no guild, so two without one are not taken for members of the same: 0 and 0
    // give false, 7 and 7 give true.
    const isOurs = guild !== 0 && guild === Number(OrvRender.logicData?.mainRole.feature.dwGuildId ?? 0);
    if (templateInfo?.type === GUILD_PROPERTY && isOurs) return;
    OrvRender.orvMap.handleAvatarCommand('cretClicked', { id: role.tmpID, isDouble: false, isCtrl: false });
  }

  private _add<T extends ActorBase>(role: T, data: RoleData): T {
    // Data without a `cret` all share the id 0, so each such role replaces the one before it.
    const id = data.cret?.tmpID ?? 0;
    this.getRole(id)?.dispose();
    // Comes before the lines below, which read the role's record and its height.
    role.init(data);
    this._scene.avatarList.set(id, role);
    this._hidden.applyTo(role);
    // The area is 80 wide around the role's own point and reaches up from it: a height of 120
    // covers x from -40 to 40 and y from -120 to 0. It is set once, with the height of this
    // moment.
    role.hitArea = new Rectangle(-40, -role.bodyHeight, 80, role.bodyHeight);
    role.on('click', role, () => this.click(role));
    return this._scene.roleLayer.addChild(role);
  }

  private _createMagicEffect(data: RoleData): void {
    const id = data.cret?.tmpID ?? 0;
    this.magicEffectList.get(id)?.dispose();
    const magic = new MagicEffect();
    magic.init(data);
    this.magicEffectList.set(id, this._scene.groundMagicLayer.addChild(magic));
  }
}

/**
 * Null passes through as null. The Point is a new one, so a caller may keep or change it without
 * moving the role.
 */
const placeOf = (role: ActorBase | null): Point | null => role && new Point(role.x, role.y);
const cellOf = (role: ActorBase | null): Point | null => role && MapUtil.pix2Grid(role);

/**
 * Gives back the same sprite, so that placing it and adding it to a layer fit into one expression.
 */
function show<T extends { x: number; y: number }>(sprite: T, { x, y }: Place): T {
  return Object.assign(sprite, { x, y });
}
