/*
 * Remembers which kinds of actors are hidden and marks each actor with those that apply to it.
 * `set` changes one kind and goes through the roles it is given, while `applyTo` brings a newcomer
 * up to date. An actor may carry several marks, so showing one kind again leaves the others in
 * force.
 */
import { OrvRender } from '#src/game/orv/render/OrvRender';
import type { ActorBase } from './role/ActorBase';
import { AvatarHideType } from './role/AvatarHideType';
import { RoleType } from './role/RoleType';

const { HIDE_DRAMA, HIDE_GUILD_SAME, HIDE_GUILD_OTHER, HIDE_BEAUTY } = AvatarHideType;

/** Which kinds of actors don't show just now. */
export class HiddenKinds {
  private readonly _kinds = new Set<number>();

  has(kind: number): boolean {
    return this._kinds.has(kind);
  }

  set(kind: number, isHidden: boolean, roles: Iterable<ActorBase>): void {
    if (isHidden) this._kinds.add(kind);
    else this._kinds.delete(kind);
    // The set has to be changed first, since `_apply` reads it to decide between adding and
    // deleting the mark.
    for (const role of roles) this._apply(kind, role);
  }

  /** A new one. Stories bring their own actors, which do show. */
  applyTo(role: ActorBase): void {
    for (const kind of this._kinds) if (kind !== HIDE_DRAMA) this._apply(kind, role);
  }

  private _apply(kind: number, role: ActorBase): void {
    if (this._kinds.has(kind) && isOf(kind, role)) role.hideModelObj.add(kind);
    else role.hideModelObj.delete(kind);
    role.checkHideModel();
  }
}

function isOf(kind: number, { roleType, record }: ActorBase): boolean {
  if (kind === HIDE_DRAMA) return true;
  if (kind === HIDE_BEAUTY) return roleType === RoleType.PET;
  if (roleType !== RoleType.PLAYER) return false;
  const own = Number(OrvRender.logicData?.mainRole.feature.dwGuildId ?? 0);
  // Without a guild of one's own nobody is the same: with own 0 every player counts as of another
  // guild.
  const isSame = own !== 0 && Number(record.cret?.feature.dwGuildId ?? 0) === own;
  return kind === HIDE_GUILD_SAME ? isSame : kind === HIDE_GUILD_OTHER && !isSame;
}
