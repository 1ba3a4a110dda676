/*
 * Shows the first three places of a ranking between servers and lets the player honour them. What
 * want() asks for comes back through told(), which hands it to showPanel(); that stores it and
 * either redraws or opens, and opening draws from the stored news before asking again.
 * canWorship() judges the same news without the panel, so both must number the places alike.
 */
import { timer } from '#engine';
import type { Idol } from '#game';
import { BitTools, GamePlayTpl, isWanted, MyLogicData, SendMsgTools, WorshipPanel } from '#game';
import type { stCrsChampionTop, stReturnCrsChampionTopInfo } from '#netData';
import { CsQuery, CsWorship, Setting } from './crossRules';
import { markedName } from './sides';

type Top = Idol & { readonly bodyId: number };

const TOO_FAST = 1820; // 操作太快了，请稍候
const DONE = 1823; // 膜拜成功，获得&0&灵贝
const PAUSE = 1000;
const PLACES = 3;

/** The best three between servers, whom others worship once a day. */
export class CsChapionTop extends WorshipPanel<Top> {
  private _info: stReturnCrsChampionTopInfo | null = null;
  private _hide = false;
  /**
   * Minus infinity lets the first press through, whatever the timer says.
   */
  private _asked = Number.NEGATIVE_INFINITY;
  /** The player waits for it. */
  private _isWanted = false;

  protected override initManager(): void {
    this.followOpen({
      '31.97': ({ nRetcode }) => {
        SendMsgTools.msgByOper('31.97', nRetcode);
        if (nRetcode === CsWorship.ER_SUCC)
          SendMsgTools.messageLocalText(DONE, [GamePlayTpl.queryValueByID(Setting.WORSHIP)]);
      },
      '28.29': this._ask,
    });
  }

  /** Opens with the answer. */
  want(): void {
    this._isWanted = true;
    this._ask();
  }

  /** News also come after worship and at midnight: whoever has closed it meanwhile doesn't see it again. */
  told(info: stReturnCrsChampionTopInfo): void {
    if (this.isOpen || (this._isWanted && isWanted('31.95', this))) this.showPanel(info);
    this._isWanted = false;
  }

  private _ask(): void {
    this.sendRpcNotice('31.95', { nType: CsQuery.ET_TOP });
  }

  /** With `hide` they can only be looked at. */
  showPanel(info: stReturnCrsChampionTopInfo | null, hide = false): void {
    // Null keeps the news that was stored before, so the panel can open on what it knows already.
    this._info = info ?? this._info;
    this._hide = hide;
    if (this.isOpen) this._draw();
    else this.openMe();
  }

  protected override afterOpen(): void {
    this._draw();
    this.keepAsking(this._ask);
  }

  protected honour({ id }: Top): void {
    const { now } = timer;
    // Sent at 5000, a press at 5999 is refused and one at 6000 goes. A refused press leaves the
    // mark alone, so it doesn't lengthen the wait.
    if (now - this._asked < PAUSE) {
      SendMsgTools.messageLocalText(TOO_FAST);
      return;
    }
    this._asked = now;
    this.sendRpcNotice('31.97', { tarIndex: id });
  }

  private _draw(): void {
    const { dailyVal = 0, infos = [] } = this._info ?? {};
    // An empty place becomes null instead of being dropped, so the next ones keep their numbers 1
    // to 3.
    this.render(infos.slice(0, PLACES).map((top, i) => (Number(top.onlyId) ? topOf(top, i + 1, dailyVal) : null)));
    const { btnWorship0, btnWorship1, btnWorship2 } = this._ui;
    if (this._hide) for (const button of [btnWorship0, btnWorship1, btnWorship2]) button.visible = false;
  }
}

/** Somebody among the best whom the player hasn't honoured today. */
export const canWorship = ({ dailyVal, infos }: stReturnCrsChampionTopInfo): boolean =>
  infos
    .slice(0, PLACES)
    .some(
      ({ onlyId }, i) =>
        Number(onlyId) !== 0 && `${onlyId}` !== `${MyLogicData.roleOnlyId}` && !BitTools.getBitBoolean(dailyVal, i + 1),
    );

/**
 * The place serves as the id, as the bit in the daily value and, in honour(), as the target.
 */
const topOf = ({ bodyId, nVal, onlyId, robot, szName }: stCrsChampionTop, id: number, daily: number): Top => ({
  id,
  name: markedName(szName, robot, onlyId),
  onlyid: onlyId,
  bodyId,
  worship: nVal,
  hasWorShip: BitTools.getBitBoolean(daily, id),
});
