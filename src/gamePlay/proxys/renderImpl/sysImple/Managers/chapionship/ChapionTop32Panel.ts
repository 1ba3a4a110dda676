/*
 * Shows the bracket for the last 32, one group at a time, or for the last 4. Each opening, change
 * of tab or refresh asks for 16.51 with the chosen stage and group, and _render turns the answer
 * into bouts. The fights are kept in the order of the bracket, so that a tap, which gives only a
 * position, finds its fight.
 */
import type { BracketBout, Duelist } from '#game';
import {
  faceOf,
  isDecided,
  ManagerBase,
  PeriodType,
  roundOfBout,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import type { pbClFightInfo, pbClFightSide, pbClQueryFightInfo } from '#netData';
import { chapionship3UI } from '#views';

/** Of a bracket: the last four have none. */
const QUARTERS = 4;

/** The bracket of the last 32, group by group, and of the last 4. */
export class ChapionTop32Panel extends ManagerBase<chapionship3UI> {
  /** As the bracket shows them. */
  private _fights: readonly (pbClFightInfo | undefined)[] = [];

  constructor() {
    super(chapionship3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '16.51': this._render });
  }

  private get _isTop32(): boolean {
    return this._ui.tabStage.selectedIndex === 0;
  }

  /** Something in the championship has changed. */
  refresh(): void {
    this._ask();
  }

  /** A new one has begun. */
  hideChampion(): void {
    // The manager calls this whenever the championship is open, perhaps before the panel has ever
    // been loaded.
    if (this.uiLoader?.view) this._ui.boxTop.visible = false;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabStage.on('select', this, this._ask);
    this._ui.tabGroup.on('select', this, this._ask);
    this._ui.boxBracket.on('lookAtBout', this, this._look);
  }

  protected override afterOpen(): void {
    const { chapionState, data } = SysRef.chapionShipManager;
    // Last time's champion is shown only while the championship is closed.
    const champion = chapionState?.open ? null : SysRef.chapionShipManager.getChapionInfo();
    const { _ui } = this;
    _ui.boxTop.visible = !!champion;
    _ui.labChampion.text = champion?.name ?? '';
    _ui.imgChampion.skin = champion ? faceOf({ look: champion.headId }) : '';
    // Tab 1 for the last four, tab 0 for any other period or none.
    _ui.tabStage.selectedIndex = Number((data?.clperiod ?? 0) === PeriodType.TOP_4);
    this._ask();
  }

  private _ask(): void {
    const { tabGroup } = this._ui;
    // The last four have no groups, so their tab is hidden and group 0 is sent.
    tabGroup.visible = this._isTop32;
    const period = this._isTop32 ? PeriodType.TOP_32 : PeriodType.TOP_4;
    this.sendRpcNotice('16.51', { period, group: this._isTop32 ? tabGroup.selectedIndex : 0 });
  }

  /** They come round by round. */
  private _render({ infos, period }: pbClQueryFightInfo): void {
    // The tab may have changed since the request; an answer for the other stage would be drawn in
    // the wrong layout.
    if ((period === PeriodType.TOP_32) !== this._isTop32) return;
    // The four empty places move the last four's fights along: the first of them stands at 4,
    // where _look and roundOfBout expect it.
    this._fights = this._isTop32 ? infos : [...Array<undefined>(QUARTERS), ...infos];
    this._ui.boxBracket.begins = this._isTop32 ? 8 : 4;
    this._ui.boxBracket.dataSource = this._fights.map((fight, at): BracketBout | undefined => {
      if (!fight) return undefined;
      const { left, right, winside } = fight;
      return {
        sides: [duelistOf(left), duelistOf(right)],
        winSide: isDecided(winside) ? winside : -1,
        round: `${PeriodType.getRacePeriod(period)} · ${roundOfBout(at, this._isTop32 ? 0 : QUARTERS)}`,
        action: '看对阵',
        isAhead: !isDecided(winside),
      };
    });
  }

  /**
   * An empty place or a bout without a winner gives only a message; winSide is -1 until the fight
   * is decided.
   */
  private _look(at: number): void {
    const fight = this._fights[at];
    if (fight && this._ui.boxBracket.dataSource[at]!.winSide >= 0) SysRef.chapionRacePanel.showInfo(fight);
    else SendMsgTools.messageLocalText(Texts.UNDECIDED);
  }
}

/**
 * A side without a name is a place not yet filled and becomes null. Defined after the class, which
 * works because it is called only when an answer is rendered.
 */
const duelistOf = (side: pbClFightSide | null): Duelist | null =>
  side?.name
    ? {
        name: SysRef.othersManager.getPlatformName(side.name),
        power: Number(side.cp),
        look: side.headId,
        note: StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(Number(side.cp))]),
      }
    : null;
