/*
 * Asks whether one more try is to be bought, and leaves the purchase to the subclass. `ask` stores
 * price and kind before it opens the panel, because `afterOpen` writes them into the labels. The
 * confirm button compares the price with the player's money first and calls `buy` if there is
 * enough.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { tishi1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

const CHALLENGE = 1949; // 购买1次挑战
const SWEEP = 1881; // 购买1次扫荡
const GAP = 5;

/** Asks before one more try is bought. It stays until the mode has heard that it was. */
export abstract class BuyTry extends ManagerBase<tishi1UI> {
  private _price = 0;
  private _isSweep = false;

  constructor() {
    super(tishi1UI);
  }

  protected override initManager(): void {
    // A new day has its own price.
    this.follow({ '28.29': this.closeMe });
  }

  protected ask(price: number, isSweep: boolean): void {
    this._price = price;
    this._isSweep = isSweep;
    this.openMe();
  }

  protected abstract buy(): void;

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnCancel, btnSure } = this._ui;
    btnSure.on('click', this, () => {
      // When the money falls short, nothing is bought and the question stays open.
      if (!MyLogicData.isNotEnough([{ id: WealthType.YB, count: this._price }], true)) this.buy();
    });
    btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { labDesc, labLeft, labPrice } = this._ui;
    labPrice.text = `${this._price}`;
    labDesc.text = StrTools.getLocalText(this._isSweep ? SWEEP : CHALLENGE);
    // Must follow the price text, whose width it uses: a price at x 100 that is 40 wide puts the
    // words at 145.
    labDesc.x = labPrice.x + labPrice.textWidth + GAP;
    labLeft.visible = false;
  }
}
