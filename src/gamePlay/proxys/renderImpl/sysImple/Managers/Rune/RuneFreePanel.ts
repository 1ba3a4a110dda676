/*
 * Shows the rune that gathered wishes buy and lets the player claim it. Which rune it is and what
 * it costs come from game settings read by ID. The rune itself is drawn during setup, while the
 * wish count and the state of the button are filled in on opening and again on masterRuneChange.
 */
import { GamePlayTpl, ManagerBase, QualityType, QueryTools, StrTools, SysRef, UIStage } from '#game';
import { fuwenduihuanUI } from '#views';

/** What a wish costs. */
const PRICE = 147; // 符文许愿兑换的价格
/** What a wish gives. */
const RUNE = 148; // 符文许愿兑换得到的符文
const COSTS = 63604007; // 已有&0&，需要&1&符文分

/** Gives a certain rune for the wishes that forging has gathered. */
export class RuneFreePanel extends ManagerBase<fuwenduihuanUI> {
  constructor() {
    super(fuwenduihuanUI);
  }

  protected override initManager(): void {
    this.followOpen({ masterRuneChange: this.afterOpen });
  }

  protected override initPanel(): void {
    const { btnChange, icnRune, labName } = this._ui;
    UIStage.getMe().setFree(this);
    const item = QueryTools.readItemTemplate({ dwBaseId: GamePlayTpl.queryValueByID(RUNE), dwCount: 1 });
    icnRune.canOperate = false;
    icnRune.dataSource = item;
    labName.text = item.baseInfo.name;
    labName.color = QualityType.getDeepColor(item.baseInfo.quality);
    btnChange.on('click', this, () => {
      // The request carries no data, and the panel closes without waiting for an answer.
      this.sendRpcNotice('3.85', null);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const { btnChange, labHint } = this._ui;
    const { enough, wishes } = SysRef.runeForge;
    labHint.text = StrTools.getLocalText(COSTS, [wishes, GamePlayTpl.queryValueByID(PRICE)]);
    btnChange.disabled = !enough;
  }
}
