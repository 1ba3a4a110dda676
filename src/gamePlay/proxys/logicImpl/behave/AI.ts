import { timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { mapUnitOf } from '../../mapImpl/mapUnitOf';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { LogicEncodeCmd } from '../logicNotice/LogicEncodeCmd';
import type { Cret } from '../materias/Cret';
import type { Data } from '../materias/Data';
import type { Role, RoleControl } from '../materias/Role';
import type { Behave, Cell } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';
import { CretType } from '../types/CretType';
import { Aim, aimOf, rangeOf, walksFor } from './aimOf';
import type { BehaveCmd } from './BehaveCmd';
import { createBehave } from './BehaveCmd';
import { BehaveDestIdType } from './BehaveDestIdType';
import { BehaveDistance } from './BehaveDistance';
import { Cast, restOf } from './castSkill';
import { cellOf, distanceOf } from './cells';

/** Where something can be done: from how many cells away along each axis. */
interface Spot {
  readonly cell: Cell;
  readonly within: number;
}

/** The map takes it as the order to stand still. */
const NOWHERE: Cell = { x: -1, y: -1 };

/** Ms until it asks again for what hasn't come about: a way, or help for itself. */
const PATIENCE = 1000;

/** Does one thing after another with the role that the player steers. */
export class AI implements RoleControl {
  /** Healing waits until so much of the role's life is left. */
  static healHPPercent = 0;
  /** The role hunts by itself. */
  autoHunting = false;
  /** Where it hunts. */
  autoHuntCmd: Behave | null = null;
  /** Cells that it walks along while there is nothing to hunt. */
  patrolPath: readonly Cell[] = [];
  private _curBehave: BehaveCmd | null = null;
  private readonly _queue: BehaveCmd[] = [];
  private _patrolled = -1;
  /** When it was last sent on a way. */
  private _asked = 0;
  /** When it last asked for a skill of its queue. */
  private _used = Number.NEGATIVE_INFINITY;
  /** The cell in which the hunt began. */
  private _huntCell: Cell | null = null;

  constructor(
    private readonly _role: Role,
    private readonly _data: Data,
  ) {}

  get curBehave(): BehaveCmd | null {
    return this._curBehave;
  }

  changeBehave(request: Behave | null): void {
    if (!request && this._curBehave?.moveReqed) this._stop();
    const hunts = request?.dwType === BehaveType.AUTO_HUNT;
    const isOther = hunts !== this.autoHunting;
    this.autoHunting = hunts;
    this.autoHuntCmd = hunts ? request : null;
    this._curBehave = request && this._create(request);
    // What was waiting went with what the role did.
    this._queue.length = 0;
    if (hunts) this._huntCell = this._curBehave?.dest ?? null;
    if (isOther) SysRef.sendCall('autoHuntingChange', null);
  }

  pushBehave2Queue(request: Behave): void {
    const behave = this._create(request);
    if (behave) this._queue.push(behave);
  }

  unShiftBehave2Queue(request: Behave): void {
    const behave = this._create(request);
    if (behave) this._queue.unshift(behave);
  }

  /** One step. The dead wait. */
  update(): void {
    if (this._role.lifeState === 1) return;
    if (this.checkAddBuff() && this._curBehave) {
      // It goes on afterwards.
      this._queue.splice(1, 0, this._curBehave);
      this._curBehave = null;
    }
    // Whatever is waiting comes before the hunt, which then goes on.
    const hunts = this._curBehave?.type === BehaveType.AUTO_HUNT;
    if (hunts && this._queue.length) this._curBehave = null;
    this._curBehave ??= this._queue.shift() ?? (this.autoHuntCmd && this._create(this.autoHuntCmd));
    const behave = this._curBehave;
    if (!behave) return;
    const spot = this._spotOf(behave);
    if (!spot) this._curBehave = null;
    else if (behave.spotArriven || this._isAt(behave, spot)) {
      if (!behave.spotArriven && behave.moveReqed && distanceOf(this._cell, spot.cell)) {
        this._stop();
        behave.moveReqed = '';
      }
      behave.spotArriven = true;
      this._execute(behave);
    } else this._walk(behave, spot);
  }

  /** The nearest unit, of one kind or template if given. */
  getCretNearby(baseId = 0, cretType = 0): Cret | null {
    const others = Object.values(this._data.crets).filter(
      (cret) =>
        cret !== this._role &&
        !isAside(cret) &&
        (!baseId || cret.feature.dwCretTypeId === baseId) &&
        (!cretType || CretType.isType(cretType, cret)),
    );
    const distance = (cret: Cret) => distanceOf(this._cell, cellOf(cret));
    return others.reduce<Cret | null>((best, cret) => (best && distance(best) <= distance(cret) ? best : cret), null);
  }

  /** Has the role strengthen or heal itself when that is due. */
  checkAddBuff(): boolean {
    // Only the answer tells how long the last one rests.
    if (timer.now - this._used < PATIENCE) return false;
    const { _role: role } = this;
    const isHurt = role.maxHP > 0 && role.curHP / role.maxHP <= AI.healHPPercent;
    const due = Object.values(role.skills).filter((skill) => {
      const { addBuffID = 0, heals = 0, isPositive = 0 } = skill.templateInfo ?? {};
      if (!isPositive || restOf(skill) > 0) return false;
      return heals ? isHurt : addBuffID > 0 && !role.states[addBuffID];
    });
    const [skill] = due.sort((a, b) => (b.templateInfo?.prio ?? 0) - (a.templateInfo?.prio ?? 0));
    const isKnown = [this._curBehave, ...this._queue].some((behave) => behave?.type === BehaveType.USE_SKILL);
    if (!skill || isKnown) return false;
    this.unShiftBehave2Queue({ dwType: BehaveType.USE_SKILL, dwTargetTmpId: role.tmpID, skill });
    return true;
  }

  /** Goes on to the next cell of the path; false at its end, after which it begins anew. */
  checkPatrol(): boolean {
    const { patrolPath } = this;
    if (patrolPath.length < 2) return false;
    const aim = patrolPath[this._patrolled];
    if (!aim || distanceOf(aim, this._cell) === 0) this._patrolled++;
    const targetPos = patrolPath[this._patrolled];
    if (!targetPos) {
      this._patrolled = -1;
      return false;
    }
    this.unShiftBehave2Queue({ dwType: BehaveType.MOVE_BY_AUTO_HUTING, targetPos });
    return true;
  }

  /** Cells from which the next strike hits. While all skills rest, any place will do. */
  private get _reach(): number {
    const skill = this._role.getSkill4Attack();
    if (skill) return rangeOf(skill.templateInfo);
    return this._role.attackSkills.length ? Number.POSITIVE_INFINITY : 1;
  }

  private get _cell(): Cell {
    return cellOf(this._role);
  }

  private _create(request: Behave): BehaveCmd | null {
    const mapId = this._data.map?.dwBaseId ?? 0;
    const isHere = !request.dwMapId || Number(request.dwMapId) === mapId;
    // Who has fallen rises on another map, whose cells mean nothing where the hunt is.
    return createBehave(request, { mapId, cell: isHere ? this._cell : this._huntCell });
  }

  private _targetOf({ destId, destIdType }: BehaveCmd): Cret | null {
    if (destIdType === BehaveDestIdType.TEMPLATE) return destId ? this.getCretNearby(destId) : null;
    return this._data.crets[destId] ?? null;
  }

  /** Null when what it was about is gone. */
  private _spotOf(behave: BehaveCmd): Spot | null {
    const { type, dest } = behave;
    const target = this._targetOf(behave);
    const nextTo = (within: number): Spot | null => {
      const cell = target ? cellOf(target) : dest;
      return cell && { cell, within };
    };
    switch (type) {
      case BehaveType.VISIT_NPC:
        return nextTo(BehaveDistance.VISIT_NPC);
      case BehaveType.ATTACK:
        return target && nextTo(this._reach);
      case BehaveType.USE_SKILL:
        return this._spotOfSkill(behave, target);
      case BehaveType.PICK_STUFF:
        return nextTo(BehaveDistance.PICK_STUFF);
      case BehaveType.PICK_GROUND_ITEM:
        return behave.destId in this._data.dropItems ? { cell: this._cell, within: BehaveDistance.PICK_ITEM } : null;
      case BehaveType.AUTO_HUNT:
      case BehaveType.MOVE_BY_AUTO_HUTING: {
        const hasPrey = this.getCretNearby(0, CretType.MONSTER) !== null;
        return nextTo(hasPrey ? behave.startBehaveDis : 0) ?? { cell: this._cell, within: 0 };
      }
      default:
        return dest && { cell: dest, within: 0 };
    }
  }

  /** The role walks to creatures alone: a cell must be in reach. */
  private _spotOfSkill({ dest, skill }: BehaveCmd, target: Cret | null): Spot | null {
    const row = skill?.templateInfo;
    if (!row) return null;
    const within = rangeOf(row);
    if (walksFor(row)) return target && { cell: cellOf(target), within };
    const isNear = aimOf(row) !== Aim.CELL || row.isShift || (dest && distanceOf(this._cell, dest) <= within);
    return isNear ? { cell: this._cell, within } : null;
  }

  private _isAt({ destMap }: BehaveCmd, { cell, within }: Spot): boolean {
    return destMap === this._data.map?.dwBaseId && distanceOf(this._cell, cell) <= within;
  }

  /** Once, and again when the goal has moved, when the role has come to another map, or when something has held it up. */
  private _walk(behave: BehaveCmd, { cell }: Spot): void {
    const way = [this._data.map?.dwBaseId, this._role.tmpID, cell.x, cell.y].join();
    const isOnWay =
      timer.now - this._asked < PATIENCE || OrvRender.orvAvatar?.avatarProxy?.roleIsMoving(this._role.tmpID);
    if (behave.moveReqed === way && isOnWay) return;
    behave.moveReqed = way;
    this._asked = timer.now;
    this._send(behave.destMap, cell);
  }

  /** It is near enough. */
  private _stop(): void {
    this._send(this._data.map?.dwBaseId ?? 0, NOWHERE);
  }

  private _send(dwMapId: number, pos: Cell): void {
    OrvRender.orvMap?.handleLogicCommand('mapMove2TaskPos', { tmpID: this._role.tmpID, dwMapId, pos });
  }

  private _execute(behave: BehaveCmd): void {
    const target = this._targetOf(behave);
    const dwTmpId = target?.tmpID ?? behave.destId;
    if (behave.type === BehaveType.AUTO_HUNT) {
      const prey = this.getCretNearby(behave.destId, CretType.MONSTER);
      if (prey && prey.tmpID !== this._role.targetID) this._role.lockTarget(prey.tmpID);
      if (prey && this._role.attackSkills.length)
        this.unShiftBehave2Queue({ dwType: BehaveType.ATTACK, dwTargetTmpId: prey.tmpID });
      else if (!prey && this.checkPatrol()) this._curBehave = null;
      return;
    }
    if (behave.type === BehaveType.ATTACK && this._role.attackSkills.length) {
      if (dwTmpId !== this._role.targetID) this._role.lockTarget(dwTmpId);
      const skill = this._role.getSkill4Attack();
      if (skill) this._role.useSkill(skill, { target, cell: target && cellOf(target) });
      // It goes on until the other one falls, wherever that goes.
      behave.spotArriven = false;
      return;
    }
    // It comes after the blow under way.
    if (
      behave.type === BehaveType.USE_SKILL &&
      isBusy(this._role.useSkill(behave.skill, { target, cell: behave.dest }))
    )
      return;
    this._curBehave = null;
    if (behave.type === BehaveType.USE_SKILL) this._used = this._role.motions.requested;
    if (behave.type === BehaveType.ATTACK) this._role.lockTarget(dwTmpId);
    else if (behave.type === BehaveType.PICK_GROUND_ITEM) this._role.pickItemReq(behave.destId);
    else if (behave.type === BehaveType.VISIT_NPC) ask(LogicEncodeCmd.LOGIC_VISIT_NPC_REQUEST, { dwTmpId });
    else if (behave.type === BehaveType.PICK_STUFF) ask(LogicEncodeCmd.LOGIC_DIG_STUFF_REQUEST, { dwTmpId });
  }
}

/** Monsters that nobody turns to. */
function isAside(cret: Cret): boolean {
  if (!CretType.isType(CretType.MONSTER, cret)) return false;
  const { specialType, type } = mapUnitOf(cret) ?? {};
  return specialType === 1 || type === mapUnitOf.ASIDE;
}

/** No server takes these requests as yet: the registry says so in the log. */
function ask(cmd: string, body: object): void {
  OrvRender._this?.send('sendSessionToServer', body, cmd);
}

const isBusy = (result: number): boolean => result === Cast.TOO_SOON || result === Cast.IN_MOTION;
