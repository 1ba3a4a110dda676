import { CsChapionQuiz, SendMsgTools, StrTools, SysRef } from '#game';
import { FIGHTS, ORIGIN, TrugaAsk } from './trugaRules';

const PICK = 1333; // 竞猜
const PICKED = 1334; // 已竞猜
const CLOSED = 1337; // 现在不是竞猜时间
const OPEN = 2;

/** The pairing of a round on which all may guess: a word is enough, nobody stakes anything. */
export class TrugaQuiz extends CsChapionQuiz {
  override get fightType(): number {
    return FIGHTS;
  }
  override get operType(): number {
    return ORIGIN;
  }
  protected override get isHeld(): boolean {
    return SysRef.trugaChapion.chapionOpen;
  }
  protected override get playsItself(): boolean {
    return false;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '31.185': this._askAgain });
  }

  /** The fight may have been decided meanwhile. */
  private _askAgain(): void {
    if (this._info?.winside === OPEN) this.sendRpcNotice('31.188', { nType: TrugaAsk.GUESS });
  }

  /** Without stakes what stands below the bar moves up. */
  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const { boxHeat, imgIcon } = _ui;
    boxHeat.visible = imgIcon.parent!.visible = false;
    for (const node of boxHeat.parent!.children) if (node.y > boxHeat.y) node.y -= boxHeat.height;
    _ui.height -= boxHeat.height;
  }

  override renderPanel(): void {
    super.renderPanel();
    const { _ui } = this;
    const { myside = OPEN } = this._info ?? {};
    for (const [side, button] of [_ui.btnQuizLeft, _ui.btnQuizRight].entries())
      button.label = StrTools.getLocalText(myside === side ? PICKED : PICK);
    _ui.labRound.visible = _ui.labbg.visible = false;
  }

  /** Nobody's bets are counted. */
  override refreshPop(): void {}

  override reqBet(side: number): void {
    const battleTmpId = Number(this._info?.briefinginfo?.battleTmpId ?? 0);
    if (this.takesBets) this.sendRpcNotice('31.193', { side, battleTmpId });
    else SendMsgTools.messageLocalText(CLOSED);
  }

  protected override reqRecord(): void {
    this.sendRpcNotice('31.188', { nType: TrugaAsk.GUESSES });
  }
}
