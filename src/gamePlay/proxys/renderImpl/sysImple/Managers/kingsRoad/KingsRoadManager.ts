import type { LeftToday } from '#game';
import {
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  ManagerBase,
  ModelBox,
  MyLogicData,
  modelOf,
  RDBinder,
  RDType,
  SendMsgTools,
  SexType,
  StrTools,
  SysRef,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type { Int64, stReturnDuanweiMainUIData } from '#netData';
import { chaofanduanweiUI } from '#views';
import { KingsRoadTipBuyManager } from './KingsRoadTipBuyManager';
import { KRBuyChlgTpl } from './KRBuyChlgTpl';
import { KRChlgRcdPanel } from './KRChlgRcdPanel';
import { KRFindFoePanel } from './KRFindFoePanel';
import { KRLevRwdPanel } from './KRLevRwdPanel';
import { KRLevTpl } from './KRLevTpl';
import { KRSeasonRstPanel } from './KRSeasonRstPanel';
import { KRTopPlayerPanel } from './KRTopPlayerPanel';
import { KR_TEAM, KRAsk, KRRet, MATCHES } from './krRules';

const FUNCTION = 87;
const RULES = 1032;
const [NOT_YET, GOT, GET, REACH] = [537, 364, 365, 1483];
const [NO_BUY, GROUPS, SEASON, TOP, SERIES] = [1478, 1479, 1480, 1481, 1482];
/** The ladder's shelf in the shop. */
const SHELF = [1, 8] as const;
/** Dots of the hub, of its row, and of the entry. */
const DOTS = [371, 368, 1000 * FUNCTION];
const DAY_TEXT = '[mo]月[dd]日[hh]时';

/** A season's climb from tier to tier, against whoever stands near. */
export class KingsRoadManager extends ManagerBase<chaofanduanweiUI> {
  static override readonly FUN_ID = FUNCTION;
  sumInfo: stReturnDuanweiMainUIData | null = null;
  private _noRank = '';

  constructor() {
    super(chaofanduanweiUI);
  }

  protected override initManager(): void {
    this.follow({
      '31.72': this._synced,
      '31.76': ({ firstPrize, prizes }) => {
        ItemGetPanel.showPanel(prizes);
        if (this.sumInfo) this._synced({ ...this.sumInfo, firstPrize });
      },
      masterLevelChange: this.checkTip,
    });
    this.followOpen({ vipLevChange: this._render, '28.29': this.closeMe });
    SendMsgTools.addOperMsgHandler('31.72', (_, code, { nParam1 }) => {
      if (code === KRRet.BOUGHT && this.sumInfo) this._synced({ ...this.sumInfo, nBuyVal: Number(nParam1) });
    });
    KRFindFoePanel.getMe();
  }

  // --- What the state says
  get levTpl(): KRLevTpl | null {
    return KRLevTpl.query(this.sumInfo?.dwIndex ?? 0);
  }
  get curSeason(): number {
    return this.sumInfo?.seasonIndex ?? 1;
  }
  get restChlgT(): number {
    const { nBuyVal = 0, nMatchVal = 0 } = this.sumInfo ?? {};
    return this.sumInfo ? GamePlayTpl.queryValueByID(MATCHES) + nBuyVal - nMatchVal : 0;
  }
  get restYBChlgT(): number {
    const rows = TplTable.getTbl(KRBuyChlgTpl).getFlattenList();
    const most = rows.findLast(({ reqVIPLev }) => reqVIPLev <= MyLogicData.VipLev)?.id ?? 0;
    return most - (this.sumInfo?.nBuyVal ?? 0);
  }
  get leftToday(): LeftToday | null {
    return this.sumInfo && { left: this.restChlgT, all: GamePlayTpl.queryValueByID(MATCHES) };
  }

  getGroupText(index: number): string {
    return StrTools.getLocalText(GROUPS).split('|')[index] ?? '';
  }

  sendOper(operType: number, param = 0, tarID: Int64 = 0): void {
    this.sendRpcNotice('31.71', { eType: operType, parm: param, tarUllonlyId: tarID });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(FUNCTION) && !SysRef.krField.openByCombating();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getInstance().setFriend(this, SysRef.csManager);
    this._noRank = _ui.labMyRank.text;
    _ui.boxModel.getComponent(ModelBox)!.show(modelOf({ look: SexType.myLook }));
    const taps = {
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btnFmt: () => SysRef.cardFormatManager.openID(KR_TEAM),
      btnShop: () => SysRef.shopManager.openByType(...SHELF),
      btnBuyChlgT: () => this.checkBuyChlgT(),
      btnGetLevRwd: () => this.sendOper(KRAsk.FIRST_PRIZE),
      btnSeasonRst: () => KRSeasonRstPanel.getMe().showRstOfTar(),
      btnSeasonTop: () => KRTopPlayerPanel.getMe().openMe(),
      btnChlgRcd: () => this.levTpl && KRChlgRcdPanel.getMe().openMe(),
      btnRwdInfo: () => this.levTpl && KRLevRwdPanel.getMe().openMe(),
      btnFindTarget: () => this.levTpl && KRFindFoePanel.getMe().openMe(),
    };
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.sendOper(KRAsk.MAIN);
    this._render();
  }

  /** Offers one more match, or says that none is for sale. */
  checkBuyChlgT(tipMsg = true): void {
    const next = TplTable.getTbl(KRBuyChlgTpl).getTplInfo((this.sumInfo?.nBuyVal ?? 0) + 1);
    if (next && this.restYBChlgT > 0) KingsRoadTipBuyManager.getMe().showPnael(next.cost[1]);
    else if (tipMsg) SendMsgTools.messageLocalText(NO_BUY);
  }

  private _synced(info: stReturnDuanweiMainUIData): void {
    this.sumInfo = info;
    this._render();
    this.checkTip();
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _ui, levTpl, sumInfo } = this;
    if (!sumInfo || !levTpl) return;
    const { bHadplay, dwTmpVal, dwVal, groupIndex, nMyRank, seasonBeginTime, seasonEndTime, seasonIndex } = sumInfo;
    const day = (second: number): string => TimerServer.formatByMiniSec(DAY_TEXT, second * 1000);
    const next = KRLevTpl.query(levTpl.id + 1);
    const points = dwVal - (KRLevTpl.query(levTpl.id - 1)?.totalPoints ?? 0);
    _ui.labSeason.text = StrTools.getLocalText(SEASON, [seasonIndex]);
    _ui.labSeasonTime.text = `${day(seasonBeginTime)} 至 ${day(seasonEndTime)}`;
    _ui.imgGroupName.text = this.getGroupText(groupIndex);
    _ui.labMyRank.text = bHadplay ? `第${nMyRank}名` : this._noRank;
    _ui.labLev.text = _ui.labPlace.text = levTpl.name;
    _ui.labNextLev.text = next?.name ?? StrTools.getLocalText(TOP);
    _ui.labAim.text = next ? `还差 ${Math.max(0, levTpl.totalPoints - dwVal)} 分` : '';
    const isAbove = !next && dwVal > levTpl.totalPoints;
    _ui.boxAimLevInfo.visible = !isAbove;
    _ui.boxMaxLevInfo.visible = isAbove;
    _ui.labMaxLevPoints.text = `${dwVal - levTpl.totalPoints}`;
    _ui.labPoints.text = `${points}/${levTpl.reqPoints}`;
    _ui.prgUpLev.value = Math.min(1, points / levTpl.reqPoints);
    _ui.prgDowLev.value = Math.min(1, dwTmpVal / levTpl.downPoints);
    const isInSeries = next !== null && points >= levTpl.reqPoints;
    const [wins, fights] = levTpl.upLevReq;
    _ui.labUpLevDesc.visible = isInSeries;
    _ui.boxBuffer.visible = _ui.boxNextLev.visible = !isInSeries;
    _ui.labUpLevDesc.text = StrTools.getLocalText(SERIES, [fights - sumInfo.nGradePlayNum, wins - sumInfo.nGradeWins]);
    _ui.listSeasonRwd.array = levTpl.seasonRwd;
    this._renderFirst(sumInfo, levTpl);
    this._renderMatches();
  }

  /** The next tier that gives something once. */
  private _renderFirst({ bHadplay, firstPrize }: stReturnDuanweiMainUIData, { id }: KRLevTpl): void {
    const { btnGetLevRwd, imgTipLevRwd, labLevRwdDesc, listLevRwd } = this._ui;
    const tiers = TplTable.getTbl(KRLevTpl).getFlattenList();
    const shown = tiers.find((tier) => tier.id > firstPrize && tier.levRwd.length) ?? KRLevTpl.query(firstPrize);
    const isOpen = bHadplay && shown !== null && id >= shown.id;
    const isGot = shown !== null && firstPrize >= shown.id;
    listLevRwd.array = shown?.levRwd ?? [];
    labLevRwdDesc.innerHTML = StrTools.formatHTML(StrTools.getLocalText(REACH, [shown?.name ?? '']));
    btnGetLevRwd.disabled = !isOpen || isGot;
    btnGetLevRwd.label = StrTools.getLocalText(!isOpen ? NOT_YET : isGot ? GOT : GET);
    imgTipLevRwd.visible = isOpen && !isGot;
  }

  private _renderMatches(): void {
    const { imgTipMatch, labChlgT, labChlgTByYB } = this._ui;
    labChlgT.text = `${this.restChlgT}/${GamePlayTpl.queryValueByID(MATCHES) + (this.sumInfo?.nBuyVal ?? 0)}`;
    labChlgTByYB.text = `今日还可购 ${Math.max(0, this.restYBChlgT)} 次`;
    imgTipMatch.visible = this.restChlgT > 0;
  }

  checkTip(): void {
    const { bHadplay = false, dwIndex = 0, firstPrize = 0 } = this.sumInfo ?? {};
    const gift = TplTable.getTbl(KRLevTpl)
      .getFlattenList()
      .some(({ id, levRwd }) => id > firstPrize && id <= dwIndex && levRwd.length);
    const isOn = SysRef.funcopenManager.sysAvailable(FUNCTION) && (this.restChlgT > 0 || (bHadplay && gift));
    for (const dot of [...DOTS, RDType.CS_ENTER]) RDBinder.sendTip(this, dot, isOn);
  }
}
