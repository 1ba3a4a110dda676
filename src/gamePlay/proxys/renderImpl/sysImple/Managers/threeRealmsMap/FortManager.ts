/*
 * Keeps what the server tells about forts and teams, and turns each change into events for the
 * views. A team's record is kept once by its id, while the forts sort the same records by side or
 * march. Status changes move a team between those lists, and each side gives figures to a limited
 * number of teams, in order of arrival. Forts have to be added before their updates and teams can
 * have an effect on the map, and `marches` has to be set before anybody moves. `clearAll` empties
 * all of it.
 */
import { EventDispatcher, timer } from '#engine';
import { isOwnRole, QueueType, SysRef, TeamStatus, ThreeRealmsInfo } from '#game';
import type { Int64 } from '#netData';
import { single } from '#src/kelto/framework/single';
import type { FortData, Side } from './FortData';
import type { FortView } from './FortView';
import type { MapRoleModel } from './MapRoleModel';
import type { March, Marches } from './Marches';
import type { Mark, SeenTeam, Stronghold, TeamGone, TeamState } from './messages';
import { onlyIdOf, RoleData } from './RoleData';

/** Figures that have a place at a side. */
const SHOWN = 10;
/**
 * Ms that the figure of a team that has gone stays before it is removed and the next one may come.
 */
const GONE_AFTER = 1000;
const sides = ['left', 'right'] as const;
/**
 * A march, like an unknown queue, has no side.
 */
const sideOf = (queue: number): Side | null =>
  queue === QueueType.QT_DEFENDER ? 'left' : queue === QueueType.QT_ATTACKER ? 'right' : null;

export interface FortEvents {
  /** A waiting team gets a figure. */
  roleUpdate: [{ readonly fortId: number; readonly side: Side; readonly role: RoleData; readonly state: number }];
  /**
   * The figure is null if the team had none, for instance because it was still waiting for a
   * place.
   */
  roleRemove: [
    {
      readonly fortId: number;
      readonly side: Side;
      readonly role: RoleData;
      readonly mapRoleModel: MapRoleModel | null;
    },
  ];
  roleMoving: [March];
  roleMovingSpeedChange: [March];
  /** A figure left a side, and nobody waits for its place. */
  fortContainerUpdate: [{ readonly fortId: number; readonly side: Side }];
  fortStateUpdate: [{ readonly fortId: number; readonly state: number; readonly side: Side }];
  fortViewUpdate: [{ readonly fortId: number; readonly data: FortData }];
  /** The player's own teams there changed. */
  fortRoleUpdate: [{ readonly fortId: number }];
}

/** Who holds which fort, and which teams stand there or march: what the server tells becomes events for the forts on screen. */
export class FortManager extends EventDispatcher<FortEvents> {
  /**
   * Forts that have a view on the map; look-ups by id return null for others.
   */
  private _forts: readonly { readonly view: FortView; readonly data: FortData }[] = [];
  /**
   * Every known team by its `onlyId`, whether it stands or marches.
   */
  private readonly _roleDic = new Map<string, RoleData>();
  private readonly _secFortDic = new Map<number, FortData>();
  /**
   * Own teams by `onlyId`, with the fort where they stand or to which they march.
   */
  private readonly _myFortDic = new Map<string, number>();
  private readonly _allFortDic = new Map<number, FortData>();
  private _beAttackArr: readonly number[] = [];

  /** Who marches, once the map is built. */
  marches: Marches | null = null;

  static getMe(): FortManager {
    return single(FortManager);
  }
  static getInstance(): FortManager {
    return FortManager.getMe();
  }

  // --- Look-ups
  getFortDataById(fortId: number): FortData | null {
    return this._forts.find(({ data }) => data.fortId === fortId)?.data ?? null;
  }
  getFortViewById(fortId: number): FortView | null {
    return this._forts.find(({ data }) => data.fortId === fortId)?.view ?? null;
  }
  /** Of those that the server has told of. */
  getFortDicById(fortId: number): FortData | null {
    return this._allFortDic.get(fortId) ?? null;
  }
  /** The forts of the player's guild. */
  getSecFortDic(): ReadonlyMap<number, FortData> {
    return this._secFortDic;
  }
  /** Where the player's own teams are. */
  getMyFortDic(): ReadonlyMap<string, number> {
    return this._myFortDic;
  }
  getRoleDicByOnlyId(onlyId: string): RoleData | null {
    return this._roleDic.get(onlyId) ?? null;
  }
  get roles(): readonly RoleData[] {
    return [...this._roleDic.values()];
  }
  findRoleDataById(fort: FortData, roleId: Int64, teamId: number, type: Side | 'all' = 'all'): RoleData | null {
    const onlyId = onlyIdOf(roleId, teamId);
    const left = fort.rolesLeft.get(onlyId);
    const right = fort.rolesRight.get(onlyId);
    // With `all`, the left side is preferred.
    return (type !== 'right' && left) || (type !== 'left' && right) || null;
  }
  findMapRoleViewById(fortId: number, roleId: Int64, teamId: number): MapRoleModel | null {
    const view = this.getFortViewById(fortId);
    const onlyId = onlyIdOf(roleId, teamId);
    return view?.figureAt('left', onlyId) ?? view?.figureAt('right', onlyId) ?? null;
  }

  // --- Forts
  addFort(view: FortView, data: FortData): void {
    this._forts = [...this._forts, { view, data }];
  }

  updateFortDataById(fortId: number, info: Stronghold | null, mark?: Mark | null): void {
    const fort = this.getFortDataById(fortId);
    if (fort) {
      // Leaving the mark out keeps the present one, while null takes it away.
      if (mark !== undefined) fort.mark = mark;
      if (info) {
        fort.info = info;
        this._allFortDic.set(fortId, fort);
        // Id 0 means nobody, so free forts do not count as own even when the player's guild id is
        // 0.
        if (Number(info.sectID) && Number(info.sectID) === ThreeRealmsInfo.clanID) this._secFortDic.set(fortId, fort);
        else this._secFortDic.delete(fortId);
      }
      this.emit('fortViewUpdate', { fortId, data: fort });
      // This goes out on each such update while the guild holds nothing, not just at the moment of
      // the loss.
      if (!this._secFortDic.size) SysRef.sendCall('refresh_fort', null);
    }
    this.updateMiniMapEff();
  }

  /** Own forts at which enemies stand. */
  updateMiniMapEff(): void {
    this._beAttackArr = [...this._secFortDic.values()]
      .filter(({ rolesRight }) => [...rolesRight.values()].some(({ status }) => status !== TeamStatus.TS_DEAD))
      .map(({ fortId }) => fortId);
    SysRef.sendCall('minimap_effect', { arr: this._beAttackArr });
  }

  // --- Teams
  addRole(team: SeenTeam): void {
    const role = new RoleData(team);
    const known = this._roleDic.get(role.onlyId);
    // The old record has to leave its fort first, as it knows where the team stood; once it is
    // replaced, its traces could not be found from the new one.
    if (known) this._takeOut(known);
    if (isOwnRole(role.roleId)) this._myFortDic.set(role.onlyId, role.fortId);
    this._roleDic.set(role.onlyId, role);
    const fort = this.getFortDataById(role.fortId);
    // For a new record there is no earlier queue to leave, hence the flag. A team whose fort has
    // no view is still remembered, but gets no figure.
    if (fort) this.addRoleByQueue(role.fortId, fort, role, true);
    this.updateMiniMapEff();
  }

  updateRoleStatus(state: TeamState): void {
    const { param3, queue, roleID, strongholdID, teamID, teamStatus } = state;
    const role = this._roleDic.get(onlyIdOf(roleID, teamID));
    const isMarch = queue === QueueType.QT_DESTINATION;
    const fort = this.getFortDataById(strongholdID);
    if (role) {
      // This comes before the new record is set, while the role still names the fort that it
      // leaves. A march is excepted, because `moveRole` takes the team out of its fort itself.
      if (!isMarch && role.fortId !== strongholdID) this._takeOut(role);
      role.data = { ...role.data, status: teamStatus, strongholdID, queue };
      if (isOwnRole(role.roleId)) this._myFortDic.set(role.onlyId, strongholdID);
      if (isMarch) {
        role.currQueue = queue;
        this.moveRole(state);
      } else if (fort) this.addRoleByQueue(strongholdID, fort, role);
    }
    // The third parameter of a march is the fort that the team leaves, whose list of own teams has
    // to be drawn again.
    if (isMarch && Number(param3)) this.emit('fortRoleUpdate', { fortId: Number(param3) });
    this.updateMiniMapEff();
  }

  addRoleByQueue(fortId: number, fort: FortData, role: RoleData, isFirst = false): void {
    const { queue } = role.data;
    if (queue !== role.currQueue && !isFirst) {
      // A fallen team leaves the lists, but its figure stays: `tryAddRoleToContainer` still looks
      // it up below to hand it over with `roleRemove`.
      for (const side of sides) this._leaveSide(fort, role, side, role.status !== TeamStatus.TS_DEAD);
      fort.rolesMoving.delete(role.onlyId);
      this.marches?.remove(role.onlyId);
    }
    // Setting a team that is already there keeps its place in the map, so a mere change of status
    // does not cost it its turn.
    fort.rolesOf(queue)?.set(role.onlyId, role);
    role.currQueue = queue;
    role.currFortId = fortId;
    this.tryAddRoleToContainer(fortId, fort, role, sideOf(queue) ?? 'moving');
    if (!isOwnRole(role.roleId)) return;
    // An own team may have come from any fort of the guild, so all of them redraw their names;
    // this one is skipped here and told once at the end.
    for (const id of this._secFortDic.keys()) if (id !== fortId) this.emit('fortRoleUpdate', { fortId: id });
    this.emit('fortRoleUpdate', { fortId });
  }

  /** Ten teams of a side have figures; the others wait until one of them leaves. */
  tryAddRoleToContainer(fortId: number, fort: FortData, role: RoleData, side: Side | 'moving'): void {
    if (side === 'moving') {
      this.moveRole(role.data);
      return;
    }
    if (role.status === TeamStatus.TS_DEAD) {
      const mapRoleModel = this.findMapRoleViewById(fortId, role.roleId, role.teamId);
      // The point is freed at once, although the figure itself is handed on with the event.
      mapRoleModel?.clearPoint();
      this.emit('roleRemove', { fortId, side, role, mapRoleModel });
    } else if (!this._showNext(fortId, fort, side, role.status))
      this.emit('fortStateUpdate', { fortId, state: role.status, side });
  }

  /** From where it stands, or from where the record says, to its fort. */
  moveRole(record: TeamState | SeenTeam): void {
    const role = this._roleDic.get(onlyIdOf(record.roleID, record.teamID));
    if (!role) return;
    // A team that was merely seen has no parameters. It then leaves no fort and starts from the
    // position in its record.
    const { param1 = 0, param2 = 0, param3 = 0 } = 'param1' in record ? record : {};
    if (Number(param3)) this.removeRoleByContainer(Number(param3), role.roleId, role.teamId, role.fortId);
    // Both coordinates have to be other than 0 to count: with 0 and 40 the march starts from the
    // recorded position instead.
    const from = Number(param1) && Number(param2) ? { x: Number(param1), y: Number(param2) } : role.data.position;
    // Without a starting point, or before the marches are set, nothing begins and no event is
    // sent.
    const march = from && this.marches?.begin(role, from);
    if (march) this.emit('roleMoving', march);
  }

  removeRoleByContainer(fortId: number, roleId: Int64, teamId: number, goalId: number): void {
    const fort = this.getFortDataById(fortId);
    const goal = this.getFortDataById(goalId);
    const role = this._roleDic.get(onlyIdOf(roleId, teamId));
    if (!fort || !role) return;
    fort.rolesMoving.delete(role.onlyId);
    // Adding comes after deleting, so a team whose goal is the fort it leaves stays listed as
    // marching there.
    goal?.rolesMoving.set(role.onlyId, role);
    // A team that stood at neither side is treated as one of the right, so that side is still
    // checked for a free place.
    const side = sides.find((each) => fort.rolesAt(each).has(role.onlyId)) ?? 'right';
    this._leaveSide(fort, role, side, true);
    if (!this._showNext(fortId, fort, side)) this.emit('fortContainerUpdate', { fortId, side });
  }

  /** A team leaves sight; without a player the whole fort does. */
  removeRole({ queue, roleID, strongholdID, teamID }: TeamGone): void {
    const fort = this.getFortDataById(strongholdID);
    if (!fort) return;
    // Player id 0 stands for the whole fort.
    if (!Number(roleID)) {
      // The marches are ended before `clear`, which empties the very list that names them.
      for (const onlyId of fort.rolesMoving.keys()) this.marches?.remove(onlyId);
      this.getFortViewById(strongholdID)?.empty();
      fort.clear();
      return;
    }
    const onlyId = onlyIdOf(roleID, teamID);
    // Looked up now, since the delayed step below still needs the figure after the records are
    // gone.
    const figure = this.findMapRoleViewById(strongholdID, roleID, teamID);
    const side = sideOf(queue);
    if (side)
      fort.show(
        side,
        fort.shownAt(side).filter((id) => id !== onlyId),
      );
    // Out of the lists at once, so the team cannot be picked again when its place is given to the
    // next.
    fort.rolesOf(queue)?.delete(onlyId);
    this._roleDic.delete(onlyId);
    this._myFortDic.delete(onlyId);
    const makeRoom = (): void => {
      figure?.removeSelf();
      if (side) this._showNext(strongholdID, fort, side);
    };
    // The next team waits until the old figure has been removed; without a figure there is nothing
    // to wait for.
    if (figure) timer.once(GONE_AFTER, figure, makeRoom);
    else makeRoom();
    if (isOwnRole(roleID)) this.emit('fortRoleUpdate', { fortId: strongholdID });
    this.marches?.remove(onlyId);
  }

  /** All who march go on from where they are, at their new pace. */
  updateRoleMovingSpeed(): void {
    for (const role of this._roleDic.values()) {
      const march = this.marches?.hurry(role);
      // Teams for which `hurry` returns nothing send no event.
      if (march) this.emit('roleMovingSpeedChange', march);
    }
  }

  clearAll(): void {
    for (const { data, view } of this._forts) {
      // Views are emptied as well as data, and the list of forts is dropped afterwards, so forts
      // have to be added again before the next use.
      view.clear();
      data.clear();
    }
    this._forts = [];
    for (const known of [this._roleDic, this._secFortDic, this._myFortDic, this._allFortDic]) known.clear();
    this._beAttackArr = [];
    this.marches?.clear();
  }

  /** The first who waits gets a figure, if there is room. */
  private _showNext(fortId: number, fort: FortData, side: Side, state?: number): boolean {
    const shown = fort.shownAt(side);
    const view = this.getFortViewById(fortId);
    // A fort without a view has no limit. With ten figures at the side the caller gets false, and
    // the team waits in the list.
    if (view && view.countAt(side) >= SHOWN) return false;
    // The map keeps the order of arrival: with a, b and c at the side and a and b shown, c is
    // next.
    const next = [...fort.rolesAt(side).values()].find(({ onlyId }) => !shown.includes(onlyId));
    if (!next) return false;
    fort.show(side, [...shown, next.onlyId]);
    // A given state takes precedence over the status of the team that gets the figure.
    this.emit('roleUpdate', { fortId, side, role: next, state: state ?? next.status });
    return true;
  }

  private _leaveSide(fort: FortData, { onlyId }: RoleData, side: Side, withFigure: boolean): void {
    // A team that is not at this side changes nothing, so callers may simply try both sides.
    if (!fort.rolesAt(side).delete(onlyId)) return;
    fort.show(
      side,
      fort.shownAt(side).filter((id) => id !== onlyId),
    );
    if (withFigure) this.getFortViewById(fort.fortId)?.figureAt(side, onlyId)?.removeSelf();
  }

  /** Out of the fort where it was last seen. */
  private _takeOut(role: RoleData): void {
    // Its place at a side belongs to the fort where it was last sorted in, its march to the fort
    // of its record; the two can differ, so both are cleaned.
    const fort = this.getFortDataById(role.currFortId);
    if (fort) for (const side of sides) this._leaveSide(fort, role, side, true);
    this.getFortDataById(role.fortId)?.rolesMoving.delete(role.onlyId);
    this.marches?.remove(role.onlyId);
  }
}

/**
 * Adds these notices to the game's own list, so that `sendCall` knows their names and what they
 * carry.
 */
declare module '#game' {
  interface LocalNotices {
    /** The guild has lost its last fort. */
    refresh_fort: null;
    /** Own forts are attacked, or no longer. */
    minimap_effect: { readonly arr: readonly number[] };
    /** Teams march at another pace, or have other stamina. */
    change_speedOrTili: null;
  }
}
