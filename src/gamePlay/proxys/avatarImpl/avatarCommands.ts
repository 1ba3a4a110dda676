/*
 * Turns named logic commands into calls on the actors and on the proxy. runAvatarCommand looks the
 * name up in one table and hands over the body; most handlers then find a role by its id and do
 * nothing when it is not on the map. Moving has functions of its own, because a jump has to undo
 * what is still under way before it sets the new place. The state lies in the proxy, the roles and
 * AvatarScene, none of it here.
 */
import type { Sprite } from '#engine';
import { Tween, timer } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { MapUtil } from '../mapImpl/MapUtil';
import type { AvatarProxy } from './AvatarProxy';
import { AvatarScene } from './AvatarScene';
import type { Drop } from './effect/DropItem';
import type { MapEffectData } from './effect/MapEffect';
import { RoleBaseEffect } from './effect/RoleBaseEffect';
import type { SkillShow } from './effect/SkillEffects';
import { splitEffectName } from './publics/splitEffectName';
import type { ActorBase, RoleData } from './role/ActorBase';
import type { SkillMotions } from './role/ActorSkills';
import type { ShownState } from './role/StateBuffs';
import type { HealthReport, HitReport } from './words/FlyWordManager';

/** Names a role by the id that it has on this map. */
interface Of {
  readonly dwTmpId: number;
}

interface Move {
  readonly id: number;
  /** "momentMove" is there at once. */
  readonly moveType: string;
  /** A list is a new way; a single point comes after those that it has. */
  readonly point: Place | readonly Place[];
  /** -1 keeps it. */
  readonly dir?: number;
  /** Where the player's role is to go. */
  readonly pixPoint?: Place | null;
  /** The player holds a direction instead. */
  readonly dirMove?: boolean;
  /** Plays where it jumps to. */
  readonly szEffectId?: string;
}

interface Strike {
  readonly attackerID: number;
  readonly dir?: number;
  readonly skillTpl?: SkillMotions | null;
  readonly stopRun?: boolean;
}

interface Chant {
  readonly dwChanter: number;
  readonly dwTarget: number;
  readonly bStart?: boolean;
  readonly skillTpl?: SkillMotions | null;
}

/**
 * Array.isArray alone does not split a readonly array from a single place for the type checker, so
 * the predicate states it.
 */
const isList = (point: Move['point']): point is readonly Place[] => Array.isArray(point);

/**
 * A jump, a new way and an added point share what follows them: the effect, the direction and the
 * mark at the master's goal.
 */
function move(proxy: AvatarProxy, { id, moveType, point, dir = -1, pixPoint, dirMove, szEffectId }: Move): void {
  const role = proxy.getRole(id);
  if (!role) return;
  const effect = splitEffectName(szEffectId);
  // An empty list gives undefined here, and the jump then only stops the role where it is.
  if (moveType === 'momentMove') jump(role, isList(point) ? point[0] : point);
  else if (isList(point)) role.walk.changePath(point);
  else role.walk.addPath([point]);
  // Made after the jump, so it plays at the new place. It does not go with the role.
  if (effect) AvatarScene.getMe().addSkillEffect(new RoleBaseEffect(role, effect.id, effect.motion, false));
  // Comes after the way, which turns the role at once, so that a given direction wins.
  if (dir >= 0) role.changeDir(dir);
  // The mark is for the player's own role. It shows when there is a goal in pixels and no held
  // direction, and is otherwise called off; a jump leaves it as it is.
  if (role === proxy.master && moveType !== 'momentMove')
    proxy.showMasterDestEffect(!dirMove && !!pixPoint, pixPoint ?? undefined);
}

/**
 * Ends all that could still move the role, then places it. Without a place the role is only
 * halted.
 */
function jump(role: ActorBase, place: Place | undefined): void {
  // The tweens and the waiting end of a repulse go first, or they would act on the role after it
  // has landed. completeRepulse is then called by hand, since its timer no longer does it.
  Tween.clearAll(role);
  timer.clear(role, role.completeRepulse);
  role.walk.stopMove();
  role.completeRepulse();
  // Last, so that nothing done by the steps above can shift the role from its new place.
  if (place) role.place(place);
}

/**
 * The keys are the command names as they arrive. Renaming one cuts the command off without an
 * error.
 */
const handlers = {
  layerInitialize: (_: AvatarProxy, layer: Sprite) => void layer.addChild(AvatarScene.getMe().avatarLayer),
  createMaster: (proxy: AvatarProxy, body: RoleData) => proxy.createMaster(body),
  // One command serves two kinds of things, and only the type tells which; removeMudule must be
  // given the same type, as the ids are looked up in different places.
  createMudule: (proxy: AvatarProxy, body: RoleData & MapEffectData, type: unknown) =>
    type === 'mapEffect' ? proxy.createMapEffect(body) : proxy.createRole(body),
  removeMudule: (proxy: AvatarProxy, { id }: { id: number }, type: unknown) =>
    type === 'mapEffect' ? proxy.removeMapEffect(id) : proxy.remove(id),
  avatarChangeMasterTempId: (proxy: AvatarProxy, { value }: { value: number }) => proxy.changeMasterTempId(value),
  avatarDropItem: (proxy: AvatarProxy, body: Drop) => proxy.addDropItem(body),

  moveMudule: move,
  /** The map has another size, or was left and entered again. */
  avatarMoveAllCrets: () => {
    for (const role of AvatarScene.getMe().avatarList.values()) {
      // A role without a creature or a location keeps its place.
      const { location } = role.record.cret ?? {};
      if (location) jump(role, MapUtil.grid2Pix({ x: location.wCurX, y: location.wCurY }, true));
    }
  },
  skillSpaceMove: (proxy: AvatarProxy, body: Of & { dwTarget: number; pos: Place }) => proxy.showAssault(body),
  changeAlpha: (proxy: AvatarProxy, { id, alpha }: { id: number; alpha: number }) => {
    const role = proxy.getRole(id);
    // A stayAlpha of 0 or more holds the role's own transparency against this command.
    if (role && role.stayAlpha < 0) role.alpha = alpha;
  },

  attackCret: (proxy: AvatarProxy, { attackerID, dir = -1, skillTpl, stopRun = false }: Strike) => {
    const role = proxy.getRole(attackerID);
    // Turns first, so that the strike begins in the new direction.
    if (dir >= 0) role?.changeDir(dir);
    if (skillTpl) role?.skills.attackHandle(skillTpl, stopRun);
  },
  avatarChant: (proxy: AvatarProxy, { dwChanter, dwTarget, bStart, skillTpl }: Chant) => {
    const role = proxy.getRole(dwChanter);
    // An end needs no target. A start is dropped when the target is not on the map.
    if (!bStart) role?.skills.endChant();
    else if (skillTpl && proxy.getRole(dwTarget)) role?.skills.chant(skillTpl);
  },
  avatarPlayerSkill: (proxy: AvatarProxy, body: SkillShow) => proxy.playerSkill(body),
  avatarPassiveSkill: (proxy: AvatarProxy, { dwTmpId, statusid }: Of & { statusid: number }) =>
    proxy.getRole(dwTmpId)?.signs.passiveSkillNotice({ statusid }),
  avatarRoleBeaten: (proxy: AvatarProxy, body: HitReport) => proxy.beatenWord(body),
  playerDead: (proxy: AvatarProxy, { id }: { id: number }) => proxy.getRole(id)?.toDead(),
  avatarRoleRelive: (proxy: AvatarProxy, { dwTmpId }: Of) => proxy.getRole(dwTmpId)?.relive(),

  avatarCretHpChange: (proxy: AvatarProxy, body: HealthReport) => {
    // Health comes before the flying word, and the word is asked for even when no such role is
    // here.
    proxy.getRole(body.dwTmpId)?.hpChange(body.dwCurHP, body.dwMaxHP);
    proxy.flyWordBy0234(body);
  },
  avatarCretMpChange: (proxy: AvatarProxy, { dwTmpId, dwCurMP }: Of & { dwCurMP: number }) =>
    proxy.getRole(dwTmpId)?.mpChange(dwCurMP),
  // Carries no id: it means the player's own role, and does nothing before there is one.
  avatarHpChange: ({ master }: AvatarProxy, { dwCurHP, dwMaxHP }: { dwCurHP: number; dwMaxHP: number }) =>
    master?.hpChange(dwCurHP, dwMaxHP),
  avatarMpChange: ({ master }: AvatarProxy, { dwCurMP }: { dwCurMP: number }) => master?.mpChange(dwCurMP),
  avatarNameChange: (proxy: AvatarProxy, { dwTmpId, szName }: Of & { szName: string }) =>
    proxy.getRole(dwTmpId)?.overHead?.changeName(szName),
  avatarChangeMoveSpeed: (proxy: AvatarProxy, { dwTmpId, dwMoveSpeed }: Of & { dwMoveSpeed: number }) => {
    const role = proxy.getRole(dwTmpId);
    // An optional chain cannot be assigned to, hence the check.
    if (role) role.walk.moveSpeed = dwMoveSpeed;
  },

  // An id without a role passes null on to chooseRole.
  avatarSelectPlayer: (proxy: AvatarProxy, { tmpId }: { tmpId: number }) =>
    AvatarScene.getMe().chooseRole(proxy.getRole(tmpId)),
  avatarAcceptStateBuff: (proxy: AvatarProxy, { dwTmpId, states }: Of & { states: readonly ShownState[] }) =>
    proxy.getRole(dwTmpId)?.stateBuffList.show(states),
  avatarRemoveStateBuff: (proxy: AvatarProxy, { dwTmpId, dwStatusId }: Of & { dwStatusId: number }) =>
    proxy.getRole(dwTmpId)?.stateBuffList.remove(dwStatusId),
  avatarRoleDyeing: (proxy: AvatarProxy, { dwTmpId, dwDyeType }: Of & { dwDyeType: number }) =>
    proxy.getRole(dwTmpId)?.dye(dwDyeType),
  /** "cpp_0x02a2": a boss belongs to the player, or no longer. */
  cpp_0x02a2: (proxy: AvatarProxy, { dwTmpId, bAdd }: Of & { bAdd: boolean }) =>
    proxy.getRole(dwTmpId)?.signs.bossOwnerChange(bAdd),
};

/** Others are not for actors. */
export function runAvatarCommand(proxy: AvatarProxy, cmd: string, body: unknown, type: unknown): void {
  // Looks at own keys only, so a command called "toString" does not reach what the table inherits.
  // Unknown names are passed over in silence.
  if (!Object.hasOwn(handlers, cmd)) return;
  // The handlers expect different bodies, which the cast hides. Nothing checks a body at run time,
  // so its sender must keep to the shape that the handler names.
  const run = handlers[cmd as keyof typeof handlers] as (proxy: AvatarProxy, body: unknown, type: unknown) => unknown;
  run(proxy, body, type);
}
