/*
 * Turns news about creatures into commands for the actors that draw them, and turns taps and calls
 * from NPCs into orders for the player's role. Two records have to agree on where a creature is:
 * its location in the logic data and the cell that it blocks in MapUtil.curCfg. Moves go through
 * _place, which changes both; what is drawn is told separately through tellActors. A subclass
 * supplies clearMapPath, which is needed when a move is refused.
 */
import type { Point } from '#engine';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { CretMove } from '../logicImpl/cmd/CretMoveCus';
import type { Cret } from '../logicImpl/materias/Cret';
import type { Data } from '../logicImpl/materias/Data';
import type { Behave } from '../logicImpl/types/BehaveType';
import { BehaveType } from '../logicImpl/types/BehaveType';
import { CretType } from '../logicImpl/types/CretType';
import { SkillTpl } from '../logicImpl/types/tpl/SkillTpl';
import { FeatureTool } from '../renderImpl/sysImple/Managers/role/FeatureTool';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { parseDir } from './gridDirections';
import { MapUtil } from './MapUtil';
import { mapUnitOf } from './mapUnitOf';

/**
 * The point is a cell, not pixels: it becomes wCurX and wCurY as it stands.
 */
interface SpaceMove {
  readonly dwTmpID: number;
  readonly pointx: number;
  readonly pointy: number;
  /** 0 is none. */
  readonly skillid: number;
  /** At whom. */
  readonly tarid: number;
}

interface SkillJump {
  readonly dwSkillId: number;
  readonly dwTmpId: number;
  readonly dwGridX: number;
  readonly dwGridY: number;
}

interface MomentMove {
  readonly wCurX: number;
  readonly wCurY: number;
  readonly dwTmpId: number;
  /** Plays there. */
  readonly szEffectId?: string;
  /**
   * Left out, it goes to the actors as -1.
   */
  readonly dir?: number;
}

interface Tapped {
  readonly id: number;
  readonly isDouble?: boolean;
}

/** Running pets. */
const RUNNER = 4;
const CAST = 0;

/** Whoever is on the map: comes, moves and is tapped. */
export abstract class MapCreatures {
  /**
   * Looked up at every use, because it can be null and can be replaced.
   */
  protected get data(): Data | null {
    return OrvRender.logicData;
  }

  /** The player's role. */
  createMaster(): void {
    const mainRole = this.data?.mainRole;
    if (!mainRole?.location) return;
    // Before the command goes out, as its body carries the role itself and not a copy of the name.
    if (LoginInfo.loginRole) mainRole.sv('name', LoginInfo.loginRole);
    const szModel = FeatureTool.myModelID || (mainRole.feature.Feature?.sex ?? 0);
    const body = { dir: mainRole.v('dir') ?? 0, szModel, szTitle: '', cret: mainRole, templateInfo: null };
    tellActors('createMaster', { ...body, point: placeOf(mainRole) });
  }

  /** Of simple ones little is known: they are drawn on the ground. */
  addCret(cret: Cret, simple = false): void {
    const type = cret.feature.btCretType;
    const templateInfo = mapUnitOf(cret);
    const szModel = type === CretType.PLAYER ? `${cret.feature.Feature?.sex ?? 0}` : (templateInfo?.modelId ?? '');
    const turned = cret.v('dir') ?? -1;
    const usual = Number(templateInfo?.dir ?? templateInfo?.direction ?? 0);
    // NPCs keep to their template's direction. Others use their own, 0 included, unless it is
    // unset or negative: unset with a template's 3 gives 3, and a template's -1 gives 0.
    const dir = type === CretType.NPC || turned < 0 ? Math.max(0, usual) : turned;
    const body = { cret, templateInfo, szModel, dir, point: placeOf(cret), szTitle: templateInfo?.title ?? '' };
    // These return before the next step, so they never block a cell.
    if (simple) {
      tellActors('createMudule', { ...body, bSingle: true });
      return;
    }
    // Finds the creature by id in the logic data, so it must be entered there first. If the map
    // has no cells yet, nothing is blocked now; MapProxy adds all creatures again once the picture
    // shows.
    MapUtil.curCfg.handleCretAdded(cret.tmpID);
    // Some belong to a player, and bear that name.
    const { szMasterName } = cret.feature as { readonly szMasterName?: string };
    if (szMasterName && (templateInfo?.type === 20 || templateInfo?.type === 21)) cret.sv('name', szMasterName);
    tellActors('createMudule', { ...body, arModels: cret.feature.Feature?.arModels });
  }

  removeCret({ dwTmpId }: { readonly dwTmpId: number }): void {
    // The id is enough, since the config remembers the blocked cell; the creature may already be
    // gone from the logic data.
    MapUtil.curCfg.handleCretRemove(dwTmpId);
    tellActors('removeMudule', { id: dwTmpId });
  }

  /** Puts a creature into a cell at once. */
  momentMove({ wCurX, wCurY, dwTmpId: id, szEffectId, dir = -1 }: MomentMove): void {
    // Moves the drawn figure alone. Location and blocked cell stay as they are, so a caller that
    // has to change them also calls _place.
    const point = MapUtil.grid2Pix({ x: wCurX, y: wCurY }, true);
    tellActors('moveMudule', { id, point, moveType: 'momentMove', dir, szEffectId });
  }

  /** "2.16": a creature has moved, or the player's role may not. */
  handleMove({ dwTmpId, moveerrorcode, location }: CretMove): void {
    const { wCurX, wCurY } = location;
    const cret = this.data?.crets[dwTmpId];
    // Above 0 the move was refused: the creature is put back and its way forgotten. At 0 others
    // are sent walking, while for the player's own role just the transparency below is updated.
    if (moveerrorcode > 0) {
      if (cret && wCurX > 0 && wCurY > 0) {
        this.momentMove({ wCurX, wCurY, dwTmpId });
        this._place(cret, location);
      }
      this.clearMapPath(dwTmpId);
      Logger.getMe().debug(`移动错误码****************, ${[dwTmpId, moveerrorcode, wCurX, wCurY].join()}`, this);
    } else if (moveerrorcode === 0 && cret && !this.data?.isMyRole(dwTmpId)) {
      const type = cret.feature.btCretType;
      const runs = type === CretType.PLAYER || mapUnitOf(cret)?.type === RUNNER;
      const point = MapUtil.grid2Pix({ x: wCurX, y: wCurY }, true);
      // An NPC isn't sent walking, but its new cell is still recorded.
      if (type !== CretType.NPC) tellActors('moveMudule', { id: dwTmpId, point, moveType: runs ? 'run' : 'walk' });
      this._place(cret, location);
    }
    // Reached whatever the code was, and judged by the cell in the message. Off the map nothing is
    // masked, which gives 1.
    const alpha = MapUtil.curCfg.isMasked({ x: wCurX, y: wCurY }) ? 0.5 : 1;
    tellActors('changeAlpha', { id: dwTmpId, alpha, type: 1 });
  }

  /** A creature is elsewhere, by itself or through a skill. */
  handleSpaceMove({ dwTmpID, pointx, pointy, skillid, tarid }: SpaceMove): void {
    const cret = this._find(dwTmpID);
    if (!cret) return;
    // Comes first, so that placeOf below yields the new cell, while getRolePixPoint asks the
    // actors, who haven't been told yet.
    this._place(cret, { wCurX: pointx, wCurY: pointy });
    const skill = skillid ? SkillTpl.queryByIDNLevel(skillid, 1) : null;
    if (!skillid) this.momentMove({ wCurX: pointx, wCurY: pointy, dwTmpId: dwTmpID });
    else if (skill?.svrVerify) {
      const actors = OrvRender.orvAvatar?.avatarProxy;
      const [from, targetPos] = [dwTmpID, tarid].map((id) => actors?.getRolePixPoint(id));
      // Without both points there is no direction to cast in; the jump itself is told all the
      // same.
      if (from && targetPos) {
        const dwDir = parseDir(targetPos.x - from.x, targetPos.y - from.y);
        const cast = { dwType: CAST, dwDir, dwCasterId: dwTmpID, dwTargetId: tarid };
        tellActors('avatarPlayerSkill', { ...cast, targetPos, skillInfo: skill });
      }
      tellActors('skillSpaceMove', { dwTmpId: dwTmpID, dwTarget: tarid, pos: placeOf(cret) });
    }
    this._tellIfOurs(cret);
  }

  handleSkillSpaceMove({ dwSkillId, dwTmpId, dwGridX: wCurX, dwGridY: wCurY }: SkillJump): void {
    const skill = SkillTpl.queryByIDNLevel(dwSkillId, 1);
    const cret = this._find(dwTmpId);
    // An unknown creature has no record to update, yet the actors still get the command below.
    if (cret) {
      this._place(cret, { wCurX, wCurY });
      this._tellIfOurs(cret);
    }
    // A skill that isn't found counts as one without motion shift: the figure is moved at once,
    // with no effect.
    if (!skill?.isMotionShift) this.momentMove({ wCurX, wCurY, dwTmpId, szEffectId: skill?.castEffect });
  }

  /** The player has tapped someone, or an item that lies there. */
  handleCretClick(body: Tapped | number): void {
    // A bare number is an id tapped without word of a double tap, so dClick is then undefined.
    const { id, isDouble } = typeof body === 'number' ? { id: body } : (body as Partial<Tapped> & Pick<Tapped, 'id'>);
    const cret = this.data?.crets[id];
    const { btCretType } = cret?.feature ?? {};
    if (!cret) {
      // Creatures take precedence: dropped items are looked up when no creature has the id.
      if (this.data?.dropItems[id]) tellRole('logicItemPick', { dwTmpId: id });
    } else if (btCretType === CretType.NPC) this._visit(id, BehaveType.VISIT_NPC);
    else if (btCretType !== CretType.PLAYER && mapUnitOf(cret)?.type === mapUnitOf.STUFF)
      this._visit(id, BehaveType.PICK_STUFF);
    else tellRole('lockTarget', { targetTmpId: id, dClick: isDouble });
  }

  /** An NPC wants to speak to the player: the role goes there. */
  handleNPCTalk({ dwTmpId }: { readonly dwTmpId: number }): void {
    if (this.data?.crets[dwTmpId]) this._visit(dwTmpId, BehaveType.VISIT_NPC);
  }

  /** Forgets the ways that the creature has before it. */
  abstract clearMapPath(tmpID: number): void;

  private _visit(dwTargetTmpId: number, dwType: Behave['dwType']): void {
    tellRole('changeBehave', { dwType, dwTargetTmpId, dwDestIdType: 0, dwMapId: this.data?.map?.dwBaseId });
  }

  private _find(id: number): Cret | null {
    const { mainRole, crets = {} } = this.data ?? {};
    // The main role is compared first, so its own object is returned even if crets has an entry
    // under the same id.
    return mainRole?.tmpID === id ? mainRole : (crets[id] ?? null);
  }

  private _place(cret: Cret, { wCurX, wCurY }: CretMove['location']): void {
    const { curCfg } = MapUtil;
    // The cell is freed, the location written, then the new cell blocked. handleCretAdded reads
    // the location, so adding before writing would block the old cell again. Assigning into the
    // existing object keeps its other fields.
    curCfg.handleCretRemove(cret.tmpID);
    if (cret.location) Object.assign(cret.location, { wCurX, wCurY });
    curCfg.handleCretAdded(cret.tmpID);
  }

  private _tellIfOurs(cret: Cret): void {
    // Compares the objects, not their ids.
    if (cret === this.data?.operRole) SysRef.sendCall('masterServerGridChange', null);
  }
}

export function tellActors(cmd: string, body: object): void {
  // While there is no receiver the command is dropped, not kept for later.
  OrvRender.orvAvatar?.handleLogicCommand(cmd, body);
}

/** The role that the player steers. */
export function tellRole(cmd: string, body: object | null): void {
  OrvRender.logicLeader?.handleMapCommand(cmd, body);
}

function placeOf({ location }: Cret): Point {
  // Without a location this is the middle of cell (0, 0).
  return MapUtil.grid2Pix({ x: location?.wCurX ?? 0, y: location?.wCurY ?? 0 }, true);
}
