import { GamePlayTpl, ItemTpl, leastStake, SendMsgTools, StrTools, SysRef, TipsBase } from '#game';
import { chapionship2UI } from '#views';
import { BET_COIN, ODDS, PeakQuery } from './gradeRules';

/** Whom a bet is on, and how much it may be. */
interface Backed {
  /** 0 is left. */
  readonly side: number;
  readonly max: number;
  /** What the player has. */
  readonly count: number;
  readonly name: string;
  readonly index: number;
}

const texts = {
  pays: 1705, // 投入&0&数量
  backed: 1423, // 竞猜：&0&
  most: 1424, // 最多只能投这么多
} as const;
const WHOLE = 10_000;

/** How much to bet. */
export class JZJCTBetTip extends TipsBase<chapionship2UI, Backed> {
  private _amount = 0;

  constructor() {
    super(chapionship2UI);
  }

  showPanel(data: Backed): void {
    this.open(data);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const coin = ItemTpl.queryByID(GamePlayTpl.queryValueByID(BET_COIN));
    for (const icon of [_ui.imgIcon1, _ui.imgIcon2, _ui.imgIcon3]) icon.skin = coin ? `icon/${coin.icon}.png` : '';
    _ui.text.text = StrTools.getLocalText(texts.pays, [coin?.name ?? '']);
    _ui.sliPully.on('change', this, () => this._set(_ui.sliPully.value));
    const taps = {
      btnAdd: () =>
        this._amount >= this._info.max ? SendMsgTools.messageLocalText(texts.most) : this._slide(this._amount + 1),
      btnDecrease: () => this._slide(this._amount - 1),
      btnCancel: () => this.closeMe(),
      btnConfim: () => this._place(),
    };
    for (const [name, tap] of Object.entries(taps)) _ui[name as keyof typeof taps].on('click', this, tap);
  }

  protected override afterOpen(): void {
    const { _info, _ui } = this;
    _ui.sliPully.max = _info.max;
    _ui.htmlName.innerHTML = StrTools.getLocalText(texts.backed, [
      StrTools.foreignText(StrTools.asWritten(_info.name)),
    ]);
    _ui.labWealthNum.text = `${_info.count}`;
    this._slide(this._least);
  }

  /** Less would bring nothing. */
  private get _least(): number {
    return leastStake(GamePlayTpl.queryValueByID(ODDS) / WHOLE);
  }

  /** All of it is drawn when it opens; what comes meanwhile must not take the amount back. */
  protected override renderInfo(): void {}

  private _slide(amount: number): void {
    this._ui.sliPully.value = Math.min(this._info.max, Math.max(0, amount));
    this._set(amount);
  }

  private _set(amount: number): void {
    const { max } = this._info;
    const { _least: least } = this;
    this._amount = max < least ? 0 : Math.min(max, Math.max(least, Math.round(amount)));
    this._ui.btnConfim.disabled = !this._amount;
    this._ui.labCnt.text = `${this._amount}/${max}`;
    this._ui.labGetNum.text = `${Math.floor((this._amount * GamePlayTpl.queryValueByID(ODDS)) / WHOLE)}`;
  }

  private _place(): void {
    const { index, side } = this._info;
    SysRef.jzjctManager._sendMsg(PeakQuery.QUERY_BETOP, side, this._amount, index);
    this.closeMe();
  }
}
