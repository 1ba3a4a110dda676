/*
 * Keeps what has been offered for each job, turns it into a level and attributes for heroes, and
 * runs the page where offerings are bought. Message 31.230 brings the state: _told stores it,
 * reports changed progress to CardTool, redraws the page and checks the red dots. Buying only
 * sends 31.231, and its answer shows a message and the prizes without touching _info. Level and
 * rest are worked out from _info whenever they are needed, so there is no second copy to keep in
 * step.
 */
import { timer } from '#engine';
import type { AttrPair } from '#game';
import {
  CardJob,
  CardTool,
  Coin,
  CoinType,
  CostMessageBox,
  ItemGetPanel,
  ItemTool,
  linesOf,
  ManagerBase,
  QueryTools,
  RDBinder,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TplTable,
} from '#game';
import type { pbWorshipInfo } from '#netData';
import { wushengongfengUI } from '#views';
import { WorshipAttrTpl } from './WorshipAttrTpl';
import { WorshipTpl } from './WorshipTpl';
import { levelAt, priceOf } from './worshipRules';

const LADDER = 87;
/** On the altar, and above its building in the city. */
const DOTS = [367, 368];
/**
 * These numbers are also the tab positions and the indices into progress, so all three must keep
 * the same order.
 */
const jobs = [0, 1, 2, 3];

interface Offering {
  readonly row: WorshipTpl;
  readonly coinType: number;
  readonly good: string;
  readonly cost: number;
  readonly prog: number;
  readonly discount: number;
  readonly hasGet: boolean;
}

/** Offerings to the war god strengthen all heroes of a job. */
export class WorshipManager extends ManagerBase<wushengongfengUI> {
  /**
   * Null until the first 31.230; until then progress counts as 0 and nothing as bought.
   */
  private _info: pbWorshipInfo | null = null;

  constructor() {
    super(wushengongfengUI);
  }

  protected override initManager(): void {
    // The dots depend on the gold at hand and on whether the function is open, so a change of
    // either calls for a new check.
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({
      '31.230': this._told,
      '31.231': ({ prizes, thecode }) => {
        SendMsgTools.msgByOper('31.231', thecode);
        if (prizes.length) ItemGetPanel.showPanel(prizes);
      },
      updateBagWealth: check,
      funcConditionInited: check,
    });
    // A cell reads the coin count when it gets its data, so the list must be filled again once the
    // wealth changes.
    this.followOpen({ updateBagWealth: () => timer.callLater(this, this._render) });
    CardTool.bindAttrByJob((job) => this.attrsOf(job));
  }

  /** What heroes of a job have of it. */
  attrsOf(job: number): AttrPair[] {
    const { lev } = this._levelOf(job);
    // A fresh array keeps callers from changing the row's own attr; a level without a row gives no
    // attributes.
    return [...(levelsOf(job)[lev]?.attr ?? [])];
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(LADDER, true);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.tabJob.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _job(): number {
    // A negative index, as when no tab is selected, falls back to job 0.
    return Math.max(0, this._ui.tabJob.selectedIndex);
  }

  private _levelOf(job: number) {
    return levelAt(
      levelsOf(job).map(({ prog }) => prog),
      this._info?.progress[job] ?? 0,
    );
  }

  private _offeringsOf(job: number): Offering[] {
    const { goldrows = [], jaderows = [] } = this._info ?? {};
    const rows = TplTable.getTbl(WorshipTpl)
      .getFlattenList()
      .filter((row) => row.job === job);
    const view = (row: WorshipTpl, coinType: number): Offering => {
      // Both halves of a row take one shape here, so that later steps need only coinType to tell
      // gold from jade.
      const [good, price, prog, percent, got] =
        coinType === Coin.GOLD
          ? [row.goldGood, row.goldPrice, row.goldPro, row.goldCount, goldrows]
          : [row.ybGood, row.ybPrice, row.ybPro, row.ybCount, jaderows];
      const cost = priceOf(price, percent);
      // A percent of 85 becomes 0.85, which the cell writes as 8.5. The bought rows are those of
      // this coin, so the gold and the jade offer of one row are used up separately.
      return { row, coinType, good, cost, prog, discount: percent / 100, hasGet: got.includes(row.index) };
    };
    return [...rows.map((row) => view(row, Coin.GOLD)), ...rows.map((row) => view(row, Coin.JADE))];
  }

  private _render(): void {
    if (!this.isOpen) return;
    const { _job: job, _ui } = this;
    const levels = levelsOf(job);
    const { lev, rest } = this._levelOf(job);
    // With rest 30 and need 120 the bar stands at 0.25 and reads 30/120. A need of 0 marks the
    // last level: the bar is full, and the row after it is not read.
    const need = levels[lev]?.prog ?? 0;
    _ui.labJob.text = CardJob.getName(job);
    _ui.labLev.text = `${lev}级`;
    _ui.prgWorship.value = need ? rest / need : 1;
    _ui.labProg.text = need ? `${rest}/${need}` : StrTools.getLocalText(Texts.TOP_LEVEL);
    _ui.listAttr.array = linesOf(levels[lev]?.attr ?? []);
    _ui.labNone.visible = lev === 0;
    _ui.listNext.array = need ? linesOf(levels[lev + 1].attr) : [];
    _ui.boxNext.visible = need > 0;
    _ui.listOffer.array = this._offeringsOf(job).map((offering) => ({
      item: ItemTool.splitAsItems(offering.good)[0],
      tplData: { ...offering, buy: () => this._offer(offering) },
    }));
  }

  private _offer({ coinType: cointype, cost: num, good, row }: Offering): void {
    const buy = (): void => void SysRef.sendRpcNotice('31.231', { index: row.index, cointype });
    // Gold is spent at once, while jade goes through a confirmation that runs the same buy.
    if (cointype === Coin.GOLD) buy();
    else {
      const [item] = ItemTool.splitAsItems(good);
      CostMessageBox.getMe().open({
        desc: `供上${QueryTools.readItemTemplate(item).baseInfo.name}×${item.dwCount}`,
        coin: Coin.JADE,
        num,
        fun: buy,
      });
    }
  }

  private _told(info: pbWorshipInfo): void {
    // Must be read before _info is replaced. On the first message it is empty, so any progress in
    // it counts as changed and the attributes are announced.
    const was = this._info?.progress ?? [];
    this._info = info;
    const risen = info.progress.some((offered, job) => offered !== was[job]);
    if (risen) CardTool.allAttrsChanged();
    this._render();
    this.checkTip();
  }

  /** Nobody has offered anything today, and there is gold for it. */
  checkTip(): void {
    // One offering in either coin ends the reminder, and before the first message there is none.
    const { goldrows = [], jaderows = [] } = this._info ?? {};
    const isFirst = this._info !== null && !goldrows.length && !jaderows.length;
    const prices = isFirst
      ? jobs.flatMap((job) => this._offeringsOf(job)).filter(({ coinType }) => coinType === Coin.GOLD)
      : [];
    const gold = CoinType.getCoinNum(Coin.GOLD);
    const isOn = SysRef.funcopenManager.sysAvailable(LADDER) && prices.some(({ cost }) => cost <= gold);
    for (const dot of DOTS) RDBinder.invite(this, dot, isOn);
  }
}

/**
 * Callers use the level as an index into this list, so the table has to hold a job's rows in order
 * of level, starting with level 0.
 */
const levelsOf = (job: number): WorshipAttrTpl[] =>
  TplTable.getTbl(WorshipAttrTpl)
    .getFlattenList()
    .filter((row) => row.job === job);
