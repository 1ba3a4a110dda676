/*
 * Lets the player stake one of four sums and then play one of three signs against a statue.
 * Choosing a stake only changes the display and _bet; choosing a sign sends the answer through the
 * base class. The statue's sign arrives later as an operation result and replaces the text about
 * the stake.
 */
import { ItemTool, SendMsgTools, StrTools } from '#game';
import { dreamlandzi3UI } from '#views';
import { FRiftTaskType, PLAYED } from './crawlRules';
import { EncounterPanel } from './EncounterPanel';
import { FRiftCmd } from './FRiftCmd';
import { FRiftTaskTpl } from './FRiftTaskTpl';

const FINGERS = [0, 1, 2] as const;
/**
 * Indexed by the number of the sign, both for the player's buttons and for the one the server
 * reports.
 */
const words = ['石', '布', '铃'] as const;
const BETS = [0, 1, 2, 3] as const;

/** A statue plays rock, cloth and bell for money. */
export class FRiftGamePanel extends EncounterPanel<dreamlandzi3UI> {
  private _bet = 0;

  constructor() {
    super(dreamlandzi3UI);
  }

  showGame(subID: number, eventIndex: number): void {
    this.meet(subID, eventIndex, FRiftTaskTpl.options(FRiftTaskType.GAME));
  }

  protected override initManager(): void {
    SendMsgTools.addOperMsgHandler(FRiftCmd.RET_OPER, (_, code, { nParam1 }) => {
      // The handler stays registered while the panel is closed, so results that arrive then, or
      // with other codes, are ignored.
      if (this.isOpen && PLAYED.includes(code)) this._ui.labRwdDesc.text = `石像出了「${words[Number(nParam1) as 0]}」`;
    });
  }

  protected override initPanel(): void {
    super.initPanel();
    for (const finger of FINGERS) this._ui[`btnFinger${finger}`].on('click', this, () => this._play(finger));
    for (const bet of BETS) this._ui[`btnBet${bet}`].on('click', this, () => this._stake(bet));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    for (const bet of BETS) this._ui[`labBet${bet}`].text = this._options[bet]?.answer ?? '';
    // Each opening begins with the lowest index, whatever was staked before.
    this._stake(0);
  }

  private _stake(chosen: number): void {
    this._bet = chosen;
    for (const bet of BETS) this._ui[`imgBet${bet}`].visible = bet === chosen;
    // A missing option falls back to empty texts, so the line can still be built.
    const { cost = '', rwdInfo = '' } = this._options[chosen] ?? {};
    const [stake, prize] = [cost, rwdInfo].map((items) => ItemTool.splitAsItem(items));
    const { getCurrencyStr } = StrTools;
    this._ui.labRwdDesc.text = `押 ${getCurrencyStr(stake.dwCount)} ${stake.baseInfo?.name}，赢了拿回 ${getCurrencyStr(prize.dwCount)}`;
  }

  private _play(finger: number): void {
    const { cost, index } = this._options[this._bet];
    // The option's index goes out as the first parameter and the sign as the second; the cost is
    // merely checked on this side.
    this.answer(index, finger, cost);
  }
}
