/*
 * Keeps the units on the map, held in `Data`, in step with what the server tells, and passes the
 * changes on to the map, the interface and the actors. Units are filed by temporary id; `crets`,
 * `simpleCrets` and `dropItems` are separate tables. The player's own role is one lasting object,
 * `mainRole`, which is updated in place and kept when others go. Where a unit leaves, listeners
 * hear of it before its entry is deleted, and the role lets go of it if it was the target.
 */
import { timer } from '#engine';
import type { Int64 } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { EventSoundRes } from '../../renderImpl/sysImple/Managers/sound/EventSoundRes';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { UIUtils } from '../../renderImpl/sysImple/UIUtils';
import type { CretLocation } from '../cmd/CretLocationCus';
import type { Feature } from '../cmd/FeatureCus';
import { Cret } from '../materias/Cret';
import type { CretState } from '../materias/CretState';
import type { Data } from '../materias/Data';
import type { DroppedItem } from '../materias/MapUnits';
import { readItemTemplate } from '../readItemTemplate';
import { CretType } from '../types/CretType';
import { tellActors } from './tellActors';

const DEAD = 1;
const DRUNK = 2;
/**
 * Kinds that are taken off the map as soon as they die.
 */
const MORTALS = [CretType.MONSTER, CretType.PET];

/** A creature that comes into sight. */
export interface Appearance {
  readonly dwTmpId: number;
  readonly szShowName: string;
  readonly location: CretLocation;
  readonly btLifeState: number;
  readonly feature: Feature & { readonly dwMoveSpeed?: number };
}

interface Health {
  readonly dwtmpid: number;
  readonly nNowHP: Int64;
  readonly nMaxHp: Int64;
  readonly nNowMp: Int64;
  readonly nMaxMp: Int64;
  readonly balancetype: number;
}

interface PickUp {
  readonly btErrorCode: number;
  readonly dwItemTmpId: number;
  /** Who picked it up. */
  readonly dwTmpId: number;
}

/** What stands and lies on the map. */
export class MapCrets {
  constructor(private readonly _data: Data) {}

  /** All but the main role are gone. */
  resetAllCrets(): void {
    const { crets, simpleCrets, dropItems, mainRole } = this._data;
    // The tables are emptied, not replaced, so whoever holds one of them sees the change.
    for (const units of [crets, simpleCrets, dropItems])
      for (const id of Object.keys(units)) delete (units as Record<string, unknown>)[id];
    // Files the role under its present `tmpID`; a new id has to be set before this call, as
    // `handleMapInit` does.
    crets[mainRole.tmpID] = mainRole;
  }

  /**
   * Tells the own role by its feature, not by `dwTmpId`, and returns the creature that now stands
   * under that id.
   */
  handleAvatarCreate({ dwTmpId, szShowName, location, btLifeState, feature }: Appearance): Cret {
    const { crets, mainRole, operRole } = this._data;
    const isMine = this._data.isMyRole(feature);
    // A creature known by this id is filled again rather than replaced: references to it stay
    // valid, and what isn't listed below is kept.
    const cret = isMine ? mainRole : (crets[dwTmpId] ?? new Cret());
    // Health and mana may come as strings, so `Number` makes them fit for arithmetic. The location
    // is copied, so that later steps of the creature don't alter the message.
    Object.assign(cret.data, {
      tmpId: dwTmpId,
      name: szShowName,
      location: { ...location },
      dir: location.btDir,
      lifeState: btLifeState,
      feature,
      level: feature.dwLevel,
      moveSpeed: feature.dwMoveSpeed ?? 0,
      curHP: Number(feature.dwCurHP),
      maxHP: Number(feature.dwMaxHP),
      curMP: Number(feature.dwCurMP),
      maxMP: Number(feature.dwMaxMP),
    } satisfies Partial<typeof cret.data>);
    // Comes before the calls below, as `sendCall` passes only the id and listeners have to find
    // the creature by it.
    crets[dwTmpId] = cret;
    if (isMine) this._returnToMap(location);
    else {
      OrvRender.orvMap?.handleLogicCommand('mapCreateCret', cret);
      SysRef.sendCall('mapCreateCret', { dwTmpId });
      const isPlayer = CretType.isType(CretType.PLAYER, cret);
      // Leaving sight clears the target but not `lastTargetID`, so a player who comes back is
      // turned to again. Other kinds of creature are not.
      if (isPlayer && operRole?.lastTargetID === dwTmpId) operRole.lockTarget(dwTmpId);
    }
    return cret;
  }

  /** The player's own role goes on with its hunt from where it appears. */
  private _returnToMap({ wCurX, wCurY }: CretLocation): void {
    const { ai, lifeState, tmpID: dwTmpId } = this._data.mainRole;
    // Given anew, the hunt goes on around the new place instead of leading back to the former one.
    // This happens for a dead role too; only the move below is left out.
    if (ai?.autoHuntCmd) ai.changeBehave(ai.autoHuntCmd);
    if (lifeState === DEAD) return;
    OrvRender.orvMap?.mapProxy?.momentMove({ wCurX, wCurY, dwTmpId });
    tellActors('avatarChildChange', { dwTmpId });
  }

  /**
   * The id may belong to a creature, a simple creature or a dropped item, so it is deleted from
   * the three tables. A message that names the own role is ignored.
   */
  handleAvatarRemove({ dwTmpId }: { readonly dwTmpId: number }): void {
    const { crets, simpleCrets, dropItems, mainRole, operRole } = this._data;
    if (dwTmpId === mainRole.tmpID) return;
    OrvRender.orvMap?.handleLogicCommand('removeCret', { dwTmpId });
    SysRef.sendCall('removeCret', { dwTmpId });
    if (operRole?.targetID === dwTmpId) operRole.unLockTarget();
    delete crets[dwTmpId];
    delete simpleCrets[dwTmpId];
    delete dropItems[dwTmpId];
  }

  handleLifeStateChange({ dwTmpId, curLifeState }: { readonly dwTmpId: number; readonly curLifeState: number }): void {
    const { crets, operRole } = this._data;
    const cret = crets[dwTmpId];
    if (!cret) return;
    cret.sv('lifeState', curLifeState);
    SysRef.sendCall('cretLifeStateChange', { cret });
    if (curLifeState !== DEAD) {
      tellActors('avatarRoleRelive', { dwTmpId });
      return;
    }
    tellActors('playerDead', { id: dwTmpId });
    // Players and NPCs lie where they fell, until they rise again.
    if (!MORTALS.some((type) => CretType.isType(type, cret))) return;
    if (operRole?.targetID === dwTmpId) operRole.unLockTarget();
    // The map has to drop the creature while it is still in `crets`, so the entry is deleted last.
    OrvRender.orvMap?.mapProxy?.screen?.mapConfig.handleCretRemove(dwTmpId);
    delete crets[dwTmpId];
  }

  handleHealthChange({ dwtmpid: dwTmpId, nNowHP, nMaxHp, nNowMp, nMaxMp, balancetype }: Health): void {
    const cret = this._data.crets[dwTmpId];
    if (!cret) return;
    const [dwCurHP, dwMaxHP, dwCurMP, dwMaxMP] = [nNowHP, nMaxHp, nNowMp, nMaxMp].map(Number);
    // Needs the old health, so it is worked out before the new values are written: with 100 held
    // and 70 told, `pzHP` is -30.
    const pzHP = dwCurHP - cret.curHP;
    Object.assign(cret.data, { curHP: dwCurHP, maxHP: dwMaxHP, curMP: dwCurMP, maxMP: dwMaxMP });
    if (this._data.isMyRole(dwTmpId)) SysRef.sendCall('troopsHealthChange', { cret });
    if (this._data.operRole?.targetID === dwTmpId) SysRef.sendCall('targetInfoChange', null);
    // A rise replaces the server's type; a loss, or no change at all, keeps it.
    const balanceType = pzHP > 0 ? DRUNK : balancetype;
    const change = { dwTmpId, balanceType, dwCurHP, dwMaxHP, pzHP, bFlyWordOnly: false };
    // `handleSkillCastSync` leaves the caster in `struckBy`, so the actors learn whose blow the
    // change goes with.
    tellActors('avatarCretHpChange', { ...change, playerTmpId: cret.struckBy });
    tellActors('avatarCretMpChange', { dwTmpId, dwCurMP, dwMaxMP });
  }

  handleStatusAttach(state: CretState & { readonly dwTargetTmpId: number }): void {
    this._data.crets[state.dwTargetTmpId]?.attachState(state, true);
    this._tellTarget(state.dwTargetTmpId);
  }

  handleTargetStatusBroad(body: { readonly dwTargetTmpId: number; readonly arStates: readonly CretState[] }): void {
    this._data.crets[body.dwTargetTmpId]?.refreshStates(body.arStates);
    this._tellTarget(body.dwTargetTmpId);
  }

  handleStatusDelete({ dwTmpId, dwStatusId }: { readonly dwTmpId: number; readonly dwStatusId: number }): void {
    const cret = this._data.crets[dwTmpId];
    // Actors hear only of a state that the creature really has, and before it is deleted.
    if (!cret?.states[dwStatusId]) return;
    tellActors('avatarRemoveStateBuff', { dwTmpId, dwStatusId });
    cret.deleteStatus(dwStatusId, true);
  }

  /**
   * Actors are told of the name even if the creature isn't in `crets`; the interface hears only of
   * the own role's name.
   */
  handleNameBack({ dwTmpId, szShowName }: { readonly dwTmpId: number; readonly szShowName: string }): void {
    const cret = this._data.crets[dwTmpId];
    cret?.sv('name', szShowName);
    if (cret === this._data.mainRole) SysRef.sendCall('masterNameChange', { szShowName });
    tellActors('avatarNameChange', { dwTmpId, szName: szShowName });
  }

  handleItemDrop(item: DroppedItem): void {
    const now = timer.now;
    // Keeps the message object itself and stamps it with the client's own time. `readItemTemplate`
    // works on the same object, and has to do so before the actors get it.
    this._data.dropItems[item.dwItemTmpId] = Object.assign(item, { dropTime: now, dwCreateTime: now });
    readItemTemplate(item);
    tellActors('avatarDropItem', { item });
  }

  handleItemPickBack({ btErrorCode, dwItemTmpId, dwTmpId }: PickUp): void {
    if (btErrorCode) return;
    const item = this._data.dropItems[dwItemTmpId];
    const lying = OrvRender.orvAvatar?.avatarProxy?.getDropItem(dwItemTmpId);
    // The flight starts at the middle of the item as it is drawn, so its place is read before
    // `removeMudule` is sent. Without a drawn item nothing flies, but the item is still removed
    // and the sound still plays.
    if (item && lying) UIUtils.flyItem2BagbyId(item.dwBaseId, lying.localToGlobal(lying.width / 2, lying.height / 2));
    delete this._data.dropItems[dwItemTmpId];
    SysRef.soundCtrl.playEffectSound(EventSoundRes.PICK_UP_ITEM);
    tellActors('removeMudule', { id: dwItemTmpId, cretType: CretType.DROPITEMS, dwTmpId });
  }

  private _tellTarget(id: number): void {
    if (this._data.operRole?.targetID === id) SysRef.sendCall('targetStatusChange', null);
  }
}
