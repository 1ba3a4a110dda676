/*
 * Lets the player choose a sleeping guard and send it away with a potion, or buy another potion.
 * FRiftManager brings the guards and both counts with each sync, and the panel redraws from them
 * if it is open. Neither using nor buying changes the counts here; they change with the next sync.
 */
import { CostMessageBox, GamePlayTpl, HTMLColor, ItemTpl, isBarred, SendMsgTools, StrTools, WealthType } from '#game';
import { dreamlandTips1UI } from '#views';
import { EXPEL_POTION, expelRules } from './crawlRules';
import type { Foe } from './Foe';
import { FRiftCmd } from './FRiftCmd';
import { PotionPanel } from './PotionPanel';

const BONUS = 2389; // 多了一份醒神香
const NOBODY = 2390; // 请先选择要驱逐的敌人
const BUY = 2391; // 确定购买&2&？
const NAME_COLOR = '#2A89D2';
/** What the server answers. */
const ENOUGH = 5;
const PLENTY = 15;
const SIDE = 127;
const GAP = 12;

/** Sends one guard away. */
export class FRiftExpelPanel extends PotionPanel<dreamlandTips1UI> {
  private _foes: readonly Foe[] = [];

  constructor() {
    super(dreamlandTips1UI, EXPEL_POTION, expelRules);
  }

  updateRiftInfo(foes: readonly Foe[], usedNum: number, bonusNum: number): void {
    const isBuilt = !!this.uiLoader?.view;
    // Compared before _bonusNum is overwritten, otherwise a gain could never be noticed. Nothing
    // is announced until the view has been built.
    if (isBuilt && bonusNum > this._bonusNum) SendMsgTools.messageLocalText(BONUS);
    this._foes = foes;
    this._usedNum = usedNum;
    this._bonusNum = bonusNum;
    if (this.isOpen) this._render();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.labPotCost.text = `${GamePlayTpl.queryValueByID(expelRules.price)}`;
    this._ui.btnBuy.on('click', this, this._buy);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
  }

  protected use(): void {
    // The list shows _foes in the same order, so its index fits both. With -1 there is no foe and
    // the player is asked to choose.
    const foe = this._foes[this._ui.listSubs.selectedIndex];
    if (foe) this.sendRpcNotice(FRiftCmd.REQ_EXPEL, { monsterId: foe.tpl.id });
    else SendMsgTools.messageLocalText(NOBODY);
  }

  private _render(): void {
    const { _foes: foes, _ui } = this;
    this.renderCounts();
    // The guards may have changed, and an old index could now point at another one.
    _ui.listSubs.selectedIndex = -1;
    _ui.listSubs.array = [...foes];
    // Two guards take 2 × 127 + 12 = 266; for none, Math.max keeps the gap from turning negative.
    _ui.listSubs.width = foes.length * SIDE + Math.max(0, foes.length - 1) * GAP;
    _ui.labNoTargetTip.visible = foes.length === 0;
  }

  /**
   * Having no uses left must be tested first, as the second test would then hold too. With two
   * uses left, one potion in hand allows buying and two do not.
   */
  private _buy(): void {
    // More than can still be used would be thrown away at the end.
    if (
      isBarred((this.usesLeft <= 0 && ['9.34', ENOUGH]) || (this.getRestPotNum() >= this.usesLeft && ['9.34', PLENTY]))
    )
      return;
    const params = [HTMLColor.NORMAL_COFFEE, NAME_COLOR, ItemTpl.queryByID(EXPEL_POTION)?.name ?? ''];
    CostMessageBox.getMe().open({
      desc: StrTools.formatHTML(StrTools.getLocalText(BUY, params)),
      coin: WealthType.YB,
      num: GamePlayTpl.queryValueByID(expelRules.price),
      fun: () => this.sendRpcNotice(FRiftCmd.REQ_BUY_EXPEL),
    });
  }
}
