import type { PointerInput } from '#engine';
import { CoinType, ManagerBase, SendMsgTools, StrTools, SysRef, UIStage, WealthType } from '#game';
import { chapionship2UI } from '#views';
import { WHOLE } from './tournamentRules';

/** A bet on one side of a fight. */
interface GodBet {
  /** The most for this bet, and what the player has. */
  readonly max: number;
  readonly count: number;
  readonly name: string;
  readonly fightid: number;
  /** 0 is left. */
  readonly side: number;
}

const BACKED = 1431; // 竞猜：&0&
const MOST = 1424; // 最多只能投这么多
const { KR_RANK: COIN } = WealthType;

/** How many bet coins somebody is worth. */
export class WgBattleBetTip extends ManagerBase<chapionship2UI> {
  private _bet: GodBet = { max: 0, count: 0, name: '', fightid: 0, side: 0 };
  private _quizCnt = 0;
  private _odds = 0;

  constructor() {
    super(chapionship2UI);
  }

  showPanel(bet: GodBet): void {
    this._bet = bet;
    this.openMe();
  }

  get quizCnt(): number {
    return this._quizCnt;
  }
  set quizCnt(amount: number) {
    const { max } = this._bet;
    this._quizCnt = Math.min(max, Math.max(0, amount));
    this._ui.btnConfim.disabled = !this._quizCnt;
    this._ui.labCnt.text = `${this._quizCnt}/${max}`;
    this._ui.labGetNum.text = `${Math.floor(this._quizCnt * this._odds)}`;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { imgIcon1, imgIcon2, imgIcon3, sliPully } = this._ui;
    for (const icon of [imgIcon1, imgIcon2, imgIcon3]) icon.skin = CoinType.getCoinIcon(COIN);
    Object.assign(sliPully, { min: 0, step: 1, showLabel: false });
    sliPully.on('change', this, () => (this.quizCnt = sliPully.value));
    this._odds = SysRef.wbInfoManager.succScale / WHOLE;
  }

  protected override afterOpen(): void {
    const { count, max, name } = this._bet;
    const { htmlName, labWealthNum, sliPully, text } = this._ui;
    sliPully.max = max;
    sliPully.value = 0;
    this.quizCnt = 0;
    htmlName.innerHTML = StrTools.getLocalText(BACKED, [StrTools.foreignText(StrTools.asWritten(name))]);
    labWealthNum.text = `${count}`;
    text.text = `猜中得${this._odds}倍${CoinType.getCoinName(COIN)}`;
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    const { sliPully } = this._ui;
    this.tapped(name, {
      btnAdd: () => {
        if (this._quizCnt === this._bet.max) SendMsgTools.messageLocalText(MOST);
        else this._slide(sliPully.value + 1);
      },
      btnDecrease: () => this._slide(sliPully.value - 1),
      btnCancel: () => this.closeMe(),
      btnConfim: () => {
        const { fightid, side: winside } = this._bet;
        // The answer closes it.
        this.sendRpcNotice('31.108', { fightid, betnum: this._quizCnt, winside });
      },
    });
  }

  private _slide(value: number): void {
    this._ui.sliPully.value = Math.max(0, value);
    this.quizCnt = value;
  }
}
