import type { Label, Picture, Sprite, View } from '#engine';
import { host } from '#engine';
import type { Int64, pbCompetitionInfoSync, stGetNewItemsRet } from '#netData';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { Framework } from '#src/kelto/framework/Framework';
import { Logger } from '#src/kelto/tools/log/Logger';
import { ManagerBase } from '../../ManagerBase';
import { neighboursOf } from '../../neighboursOf';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { ItemGetPanel } from '../item/ItemGetPanel';
import { PrivilegeInfo } from '../privilege/PrivilegeInfo';
import { FeatureTool } from '../role/FeatureTool';
import { VIPTpl } from '../vip/VIPTpl';
import { ArenaRobotTpl } from './tpl/ArenaRobotTpl';
import { WealthGains } from './WealthGains';
import { WealthLabels } from './WealthLabels';

/** What funds count, beside the floors of the trial tower. */
const Counted = { LEVEL: 1, STAGE: 2 } as const;
const neighbours = neighboursOf<{ readonly practiceTower?: { readonly topfloor: number } }>();

/** Ten thousandths. */
const WHOLE = 10_000;

/** Replies name it in two ways. */
interface StoredBattle {
  readonly fightresult?: FightResult | null;
  readonly fightrecord?: FightResult | null;
}

/** Services that no single feature owns. */
export class OthersManager extends ManagerBase {
  private static _wealthShowObj = new WealthGains();
  /** Null until the server has told. */
  competitionInfo: pbCompetitionInfoSync | null = null;
  private readonly _labels = new WealthLabels();
  private readonly _guides = new Set<number>();

  constructor() {
    super();
    OthersManager._wealthShowObj = new WealthGains();
  }

  /** True shows the currencies that come next in a gain popup. */
  static set AddWealthShow(isShow: boolean) {
    OthersManager._wealthShowObj.isShow = isShow;
  }

  static changeWealth(type: number, change: number): void {
    OthersManager._wealthShowObj.add(type, change);
  }

  protected override initManager(): void {
    this.follow({
      updateBagWealth: ({ type }) => this._labels.update(type),
      masterBaseAttriChange: () => this._labels.updateAll(),
      // An answer that was lost on the way doesn't come any more.
      '2.47': () => {
        OthersManager.AddWealthShow = false;
      },
      requestLost: () => SendMsgTools.messageLocalText(69108000 /* 断线前的操作可能没有完成，请看一看 */),
      // A window of gains or a battle tells more.
      requestRetold: () =>
        UIStage.getMe().hasFloatUI() || SendMsgTools.messageLocalText(69108001 /* 断线前的操作有了结果，请看一看 */),
      '1.30': (body) => Logger.getMe().debug(JSON.stringify(body)),
      '2.144': ({ guideids }) => {
        for (const id of guideids) this._guides.add(id);
      },
      '2.202': (info) => {
        this.competitionInfo = info;
      },
      '28.43': this._showItems,
    });
  }

  /** Each currency that changes passes here. */
  changeWealth(type: number, change: number): void {
    OthersManager.changeWealth(type, change);
  }

  // --- Currencies
  /** The label follows the currency; a tap on `purchaseTrigger` leads to more of it. */
  bindWealth(
    type: number,
    label: Label,
    purchaseTrigger: Sprite | null = null,
    callback: (() => void) | null = null,
  ): void {
    this._labels.bind(type, label, purchaseTrigger, callback);
  }

  releaseWealth(type: number): void {
    this._labels.release(type);
  }

  /** Bought gold, with what the VIP level adds. */
  getInte(amount: number): number {
    return Math.floor(amount * (1 + (this._vip?.gold ?? 0) / WHOLE));
  }

  // --- What the player may
  /** Of an allowance, for each day. */
  getVIPTimeByType(type: number): number {
    return this._vip?.privDic[type] ?? 0;
  }

  /** How far the player has come, as funds count it; null while there is no way to get on. */
  getValByType(type: number): number | null {
    if (type === Counted.LEVEL) return MyLogicData.getLevel();
    if (type === Counted.STAGE) return SysRef.stageRwdManager.insInfo?.finishedroundindex ?? 0;
    return neighbours.practiceTower?.topfloor ?? null;
  }

  get MaxEnergy(): number {
    return (
      (this._vip?.maxEnergy ?? 0) +
      SysRef.spMallManager.getValueByType(PrivilegeInfo.eTeQuanType.ETQT_ENERGY_STORAGE_LIMIT)
    );
  }

  /** Whether the player has seen the guide to its end. */
  checkGuide(guideId: number): boolean {
    return this._guides.has(guideId);
  }

  // --- Others
  /** Servers mark names of other zones by themselves. */
  getPlatformName(name: string): string {
    return name;
  }

  reqTargetInfo(onlyid: Int64, _platformid?: number, _zoneid?: number): void {
    this.sendRpcNotice('2.16', { onlyid });
  }

  getBotIcon(botId: number): string {
    return ArenaRobotTpl.queryByID(botId)?.head ?? '';
  }

  setBotPortBorder(portBorder: Picture, botid: number, botTpl = ArenaRobotTpl.queryByID(botid)): void {
    if (botTpl) FeatureTool.setCosPortBorder(portBorder, 0);
    else if (Framework.getMe().isDebug) host.alert(`机器人id->${botid}`);
  }

  /** Plays the stored battle that a reply brings. */
  playAniByInsId({ fightrecord, fightresult }: StoredBattle): void {
    const record = fightresult ?? fightrecord;
    if (record) SysRef.combatChlgManager.handleChlgCombat(record, true);
  }

  click2CloseMe(manager: ManagerBase, view: View): void {
    view.on('click', manager, manager.closeMe);
  }

  private get _vip(): VIPTpl | null {
    return VIPTpl.queryByLev(MyLogicData.VipLev);
  }

  private _showItems({ infos }: stGetNewItemsRet): void {
    const items = infos.map(({ itemid, itemcount }) => ({ dwBaseId: itemid, dwCount: Number(itemcount) }));
    SysRef.combatChlgManager.afterBattle(() => ItemGetPanel.showPanel(items));
  }
}
