import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { tishi1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

type Answer = ((sure: boolean) => void) | null;

const LEFT = 101; // 剩余&0&次
const NO_LIMIT = -1;

/** Asks before premium currency is spent: a price, and what for. Who calls `showPanel` checks the purse. */
export class NyCSBossBuyTip extends ManagerBase<tishi1UI> {
  private _labPrice = '';
  private _labDesc = '';
  private _sureBtnFunc: Answer = null;
  private _cancelBtnFunc: Answer = null;
  private _left = 0;

  constructor() {
    super(tishi1UI);
  }

  protected override initManager(): void {
    // A new day has its own price.
    this.follow({ '28.29': this.closeMe });
  }

  /** `left` is how often it still goes. */
  showPanel(
    labPrice: string,
    labDesc: string,
    sureBtnFunc: Answer = null,
    cancelFunc: Answer = null,
    left = NO_LIMIT,
  ): void {
    this._labPrice = labPrice;
    this._labDesc = labDesc;
    this._left = left;
    this._sureBtnFunc = sureBtnFunc;
    this._cancelBtnFunc = cancelFunc;
    this.openMe();
  }

  /** Asks whether to pay so much jade for it. Whoever has less reads that, and is led to more. */
  sell(price: number, labDesc: string, buy: () => void): void {
    this.showPanel(`${price}`, labDesc, () => {
      if (!MyLogicData.isNotEnough([{ id: WealthType.YB, count: price }], true)) buy();
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnSure.on('click', this, () => this._answer(this._sureBtnFunc, true));
    _ui.btnCancel.on('click', this, () => this._answer(this._cancelBtnFunc, false));
  }

  protected override afterOpen(): void {
    const { labDesc, labLeft, labPrice } = this._ui;
    labPrice.text = this._labPrice;
    labDesc.text = this._labDesc;
    labLeft.visible = this._left !== NO_LIMIT;
    labLeft.text = StrTools.getLocalText(LEFT, [this._left]);
  }

  private _answer(answer: Answer, sure: boolean): void {
    answer?.(sure);
    this.closeMe();
  }
}
