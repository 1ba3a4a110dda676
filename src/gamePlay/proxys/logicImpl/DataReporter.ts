/*
 * Builds the analytics documents about a player's progress and posts them as JSON. `createAccount`
 * and `guideProgFinish` describe an event and pass it to `sendData`, which joins it with what
 * login and role data say at that moment. `createRole` takes another way and gives its event to
 * the entrance manager.
 */
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { MyLogicData } from './MyLogicData';
import { neighbours } from './neighbours';

/** Something that the operators count; `sendData` adds who, when and how far. */
export interface ReportEvent {
  readonly '#event_name': 'acc_register' | 'role_create' | 'guide_complete';
  readonly properties?: Readonly<Record<string, string | number | boolean>>;
}

/** Tells the operators' analytics how far players come. */
export class DataReporter {
  static readonly ACC_REG_STEP_SHOW_NOTICE = 210;
  static readonly ACC_REG_STEP_CLICK_ENTER = 220;
  static readonly ACC_REG_STEP_ENTER_WORLD = 230;

  static sendData(event: ReportEvent): void {
    const { qid, imei, appID, sid, loginRole } = LoginInfo;
    const { OnlyId, srvSysSec } = MyLogicData.data;
    // Read anew for each event, so a report shows the state at the time of sending. Without
    // recharge data the amount is 0.
    const known = {
      gameid: appID,
      sever: sid,
      account_id: qid,
      role_id: OnlyId,
      role_name: loginRole,
      level: MyLogicData.getLevel(),
      vip_level: MyLogicData.VipLev,
      pay_amount: neighbours.reChargeData?.Total ?? 0,
      fight: MyLogicData.getWeiShi(),
    };
    // `known` is spread last, so an event's own property called `level`, say, would give way to
    // the role's. `srvSysSec` is in seconds and is turned into milliseconds; the split drops
    // whatever follows the first dot of the time text.
    const document = {
      ...event,
      '#type': 'track',
      '#account_id': qid,
      '#distinct_id': imei,
      '#uuid': OnlyId,
      '#time': Time.logTime(srvSysSec * 1000).split('.')[0],
      properties: { ...event.properties, ...known },
    };
    SimAPI.POST(GameArgs.dataReportURL, JSON.stringify(document));
  }

  static createAccount(step: number, type = ''): void {
    // An empty `type` spreads to nothing, so `register_type` is then missing instead of being ''.
    const properties = { step, ...(type && { register_type: type }) };
    DataReporter.sendData({ '#event_name': 'acc_register', properties });
  }

  /** The city sends it as soon as the role's data is there. `isRoll`: it is not the account's first. */
  static createRole(isRoll: boolean): void {
    SysRef.actEntranceManager.createRoleData({ '#event_name': 'role_create', properties: { is_roll: isRoll } });
  }

  static guideProgFinish(guideID: number, progID: number): void {
    const properties = { guide_id: guideID, guide_step: progID };
    DataReporter.sendData({ '#event_name': 'guide_complete', properties });
  }
}
