import { OrvRender } from '#src/game/orv/render/OrvRender';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '../../renderImpl/sysImple/SysRef';
import { LogicEncodeCmd } from '../logicNotice/LogicEncodeCmd';
import type { Behave } from '../types/BehaveType';
import { BehaveType } from '../types/BehaveType';
import { Cret } from './Cret';
import { Equipment } from './Equipment';

/** Steers a role on the map. */
export interface RoleControl {
  readonly autoHunting: boolean;
  /** Where it hunts. */
  readonly autoHuntCmd: Behave | null;
  /** Without one it stops. */
  changeBehave(behave: Behave | null): void;
  pushBehave2Queue(behave: Behave): void;
  unShiftBehave2Queue(behave: Behave): void;
  update(): void;
  /** The nearest unit, of one kind or template if given. */
  getCretNearby(baseId?: number, cretType?: number): Cret | null;
}

/** A unit of the player's own side. */
export class Role extends Cret {
  readonly equipment = new Equipment();
  /** Only the role that the player steers has one. */
  ai: RoleControl | null = null;
  lastTargetID = 0;
  stuffPicking = false;

  constructor(fellowID = 0, pet = false) {
    super(fellowID, pet);
    this.sv('skills', {});
  }

  /** Nameless ones go by what they are. */
  override get name(): string {
    return this.v('name') ?? StrTools.getLocalText(524 /* 无名 */);
  }

  override lockTarget(targetID: number): boolean {
    if (!super.lockTarget(targetID)) return false;
    this.lastTargetID = targetID;
    this._showTarget();
    return true;
  }

  override unLockTarget(clearLastID = false): void {
    super.unLockTarget();
    if (clearLastID) this.lastTargetID = 0;
    this._showTarget();
  }

  /** What lies on the map comes first while the role hunts, else in place of what it does. */
  pickItem({ dwTmpId }: { readonly dwTmpId: number }): void {
    if (this.lifeState !== 0 || !OrvRender.logicData?.dropItems[dwTmpId]) return;
    const pick: Behave = { dwType: BehaveType.PICK_GROUND_ITEM, dwTargetTmpId: dwTmpId, dwDestIdType: 0 };
    if (this.ai?.autoHunting) this.ai.unShiftBehave2Queue(pick);
    else this.ai?.changeBehave(pick);
  }

  pickAllItem(): void {
    if (this.lifeState !== 0) return;
    for (const id of Object.keys(OrvRender.logicData?.dropItems ?? {})) this.pickItemReq(Number(id));
  }

  /** No server takes this request as yet: the registry says so in the log. */
  pickItemReq(dwItemTmpId: number): void {
    const request = { dwItemTmpId, bSpiritPet: false };
    OrvRender._this?.send('sendSessionToServer', request, LogicEncodeCmd.LOGIC_ITEM_PICK_REQUEST);
  }

  private _showTarget(): void {
    if (!this.ai) return;
    OrvRender.orvAvatar?.handleLogicCommand('avatarSelectPlayer', { tmpId: this.targetID });
    SysRef.sendCall(this.targetID ? 'targetInfoChange' : 'hideTargetInfoPanel', null);
  }
}
