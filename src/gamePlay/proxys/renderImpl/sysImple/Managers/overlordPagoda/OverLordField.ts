import type { FightRecord, Gain, ManagerBase } from '#game';
import {
  ChlgFailPanel,
  CombatFieldBase,
  InsTpl,
  ItemTool,
  MapActType,
  pbFightResultCus,
  SysRef,
  TplTable,
} from '#game';
import type { pbOverlordPagodaResult } from '#netData';
import { OverLordChlgPanel } from './OverLordChlgPanel';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import { HERO_COIN } from './pagodaRules';

const ACT = MapActType.OVERLORD;

/** Whoever lost for somebody else leaves the others who ask. */
const leading = (go: () => void) => () => {
  SysRef.overlordAssist.closeMe();
  go();
};

/** Where the floors of the overlord tower are fought for. The server has decided before the battle begins. */
export class OverLordField extends CombatFieldBase {
  override readonly help = { hint: '凑齐相同的英雄会合星，实在过不去就求助', cardMain: '招揽英雄', beStrong: '求助' };
  override readonly advice = {
    cardMain: leading(() => SysRef.overlordHeroShop.openMe()),
    cardFormatManager: leading(() => SysRef.overlordPagoda.editTeam()),
    beStrong: leading(() => OverLordPagodaCha.getMe().showPanel(SysRef.overlordPagoda.floor + 1)),
  };
  private _items: readonly Gain[] = [];
  private _playVal = 0;
  private _totalPlayVal = 0;
  /** It was fought for somebody else. */
  private _helps = false;

  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(ACT, this);
    combatChlgManager.registerChlgRetListener(ACT, this, this.handleChlgRet);
    this._reqChlgRet = false;
  }

  override get endOpenPanel(): ManagerBase {
    return SysRef.overlordPagoda;
  }

  /** Plays a battle, and keeps what it has brought for its end. */
  playerRec({ assist, items, playVal, resVal, result, totalPlayVal }: pbOverlordPagodaResult): void {
    const row = result && TplTable.getTbl(InsTpl).getTplInfo(result.insid);
    if (!row) return;
    const gains = items.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`);
    if (gains.length && resVal) gains.push(`${HERO_COIN}_${resVal}`);
    this._items = assist ? [] : ItemTool.splitAsItems(gains.join('|'));
    this._helps = assist;
    this.fightAgain = assist ? undefined : () => SysRef.overlordPagoda.challenge();
    this._playVal = Number(playVal);
    this._totalPlayVal = Number(totalPlayVal);
    this.setCombatInfo(new pbFightResultCus().customizeBody(result) as FightRecord, row);
    if (this.open2Combat || !this.uiLoader?.view) SysRef.funEntranceManager.changeUI2CombatMode(this);
    else {
      this.open2Combat = true;
      this.startChlgCombat();
    }
  }

  /** Who helps goes back to the others who ask. */
  override checkCloseFieldRelative(openPanel = true): void {
    const { _helps: helps } = this;
    this._helps = false;
    super.checkCloseFieldRelative(openPanel);
    if (helps && openPanel) SysRef.overlordAssist.openMe();
  }

  /** It is never a replay. */
  override setCombatInfo(record: FightRecord, row: InsTpl): void {
    super.setCombatInfo(record, row, false);
  }

  override readyCrets(): void {
    super.readyCrets();
    this._ui.boxLeftBeauty.visible = this._ui.boxRightBeauty.visible = false;
  }

  override finishChlg(noCombat = false): void {
    const { _chlgInfo: record, _insTpl: row } = this;
    SysRef.combatInfoManager.disContinue = false;
    if (!noCombat) this.cleanField();
    SysRef.combatInfoManager.adjustPanel4Act();
    if (record && row) {
      if (record.win) OverLordChlgPanel.getMe().showInfo(this._playVal, this._items, this._totalPlayVal, row.id, ACT);
      else ChlgFailPanel.getMe().showPanel(ACT, row.id, false);
    }
    this._chlgInfo = null;
    this._insTpl = null;
  }
}
