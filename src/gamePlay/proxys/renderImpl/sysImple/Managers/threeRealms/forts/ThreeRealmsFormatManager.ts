import type { Card } from '#game';
import { CardFormatManager, CardTool, ManagerBase, MyLogicData, SendMsgTools, SysRef, UIStage } from '#game';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { TeamFormation } from '../messages';
import { neighbours } from '../neighbours';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { asksForOption } from '../seasons/seasonRules';
import { ThreeRealmsSelectPanel } from '../seasons/ThreeRealmsSelectPanel';
import { ThreeRealmsTools } from '../seasons/ThreeRealmsTools';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';

const GROUP = 5;
/** Teams that the summary shows when nobody says how many there are. */
const SHOWN = 3;
const EMPTY_TEAM = 330; // 第&0&队还没有英雄
const TOO_LATE = 1010; // 现在无法调整阵容
const OVER = 6;
const NO_PLAN = -1;
const NO_GUARDIAN = -1;
const NO_ARRAY = 0;
const slots = ['pos1', 'pos2', 'pos3'] as const;

type SlotEntry = TeamFormation['setinfos'][number];

/** The teams that a player sends into a race: set once, and sent together. */
export class ThreeRealmsFormatManager extends CardFormatManager {
  /** The player looks at something else meanwhile. */
  private _isLeft = false;

  /** Of the race that runs; 1 without one. */
  get teamNum(): number {
    return ThreeRealmsOtherData.race?.teamNum ?? 1;
  }

  override beforeOpen(): boolean {
    const { enterBattleInfo } = ThreeRealmsInfo;
    return ManagerBase.prototype.beforeOpen.call(this) && enterBattleInfo?.myTeams.length === 0;
  }

  /** The race is over, or takes no more teams. */
  closeSelf(): void {
    this._isLeft = false;
    if (this.isOpen) this.closeMe();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { threeRealmsMainManager, threeRealmsPracticeMainManager } = SysRef;
    for (const entrance of [threeRealmsMainManager, threeRealmsPracticeMainManager])
      UIStage.getMe().setFriend(this, entrance);
  }

  /** To save them would lead into the race: they wait as they are. */
  protected override askToSave(leave: () => void): void {
    this._isLeft = true;
    leave();
  }

  protected override forgetEdits(): void {
    if (!this._isLeft) super.forgetEdits();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._isLeft = false;
    this._ui.btnSave.label = SysRef.cardFormatManager.operSaveRes;
    this.setTabSanjei(this.teamNum);
  }

  protected override setTabSanjei(teams: number): void {
    super.setTabSanjei(Math.min(teams, this.teamNum));
  }

  /** The strongest first. */
  protected override get listed(): readonly Card[] {
    return super.listed.toSorted((a, b) => b.Star - a.Star || b.Level - a.Level || b.CardID - a.CardID);
  }

  /** Only those of this race: heroes of a fifth team are free where three go out. */
  override _isMulti(type: number): number[] {
    return super._isMulti(type).slice(0, ThreeRealmsOtherData.race?.teamNum || SHOWN);
  }

  /** The heroes of a team, as the server takes them. */
  getSetInfosBackParmByType(type: number): SlotEntry[] {
    return Object.values(this._saveMulti[type] ?? {}).flatMap((unit) => {
      // They may have gone while the player looked at something else.
      if (!unit || !this.getCard(unit.cardonlyid)) return [];
      const { cardonlyid, fromonlyid, postype } = unit;
      const playeronlyid = Number(fromonlyid) ? fromonlyid! : MyLogicData.roleOnlyId;
      return [{ playeronlyid, cardonlyid: CardTool.getSrcOnlyID(cardonlyid), cardpos: postype }];
    });
  }

  private _artsOf(type: number): SlotEntry[] {
    return slots.flatMap((slot, i) => {
      const cardonlyid = this._daoFaClient[type]?.[slot] ?? 0;
      return cardonlyid ? [{ playeronlyid: MyLogicData.roleOnlyId, cardonlyid, cardpos: i - slots.length }] : [];
    });
  }

  /** All teams at once; the first one that is empty stops it. */
  override reqMultiSave(): void {
    const types = this._isMulti(this._type);
    if (!types.length) return;
    const teamNum = ThreeRealmsOtherData.race?.teamNum;
    if (!teamNum) {
      Logger.getMe().error('表中未配置编队数量', this);
      return;
    }
    const formations = types.map((type) => this._teamOf(type));
    const empty = formations.findIndex(({ setinfos }) => !setinfos.some(({ cardpos }) => cardpos >= 0));
    if (empty >= 0) {
      SendMsgTools.messageLocalText(EMPTY_TEAM, [empty + 1]);
      return;
    }
    if (neighbours.threeRealmsMap?.isGameOver) {
      this.closeMe();
      SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, OVER);
    } else if (!ThreeRealmsOtherData.openGoToTipLimited) {
      this.closeMe();
      SendMsgTools.messageLocalText(TOO_LATE);
    } else if (asksForOption(ThreeRealmsInfo.seasonFeatureID)) ThreeRealmsSelectPanel.getMe().open({ formations });
    else ThreeRealmsTools.sendFormat(formations);
  }

  private _teamOf(type: number): TeamFormation {
    const plan = this._saveBeauty[type] ?? NO_PLAN;
    return {
      formationtype: GROUP,
      setinfos: [...this.getSetInfosBackParmByType(type), ...this._artsOf(type)],
      beautyplanid: plan >= 0 ? plan : NO_PLAN,
      zhenfatype: this._saveZhenfa[type] ?? NO_ARRAY,
      guardianspiritid: this._guardianIdClient[type] ?? NO_GUARDIAN,
    };
  }
}
