/*
 * Shows a constellation's present attributes beside newly rolled ones and sends the player's
 * choice to the server. Opening, petRefresh and a '13.71' answer lead to a new drawing, which
 * looks up the star row and the rolled lines afresh from the constellation manager. Rolling and
 * keeping both go out as '13.71' and differ in the operate value alone.
 */
import type { ResultLine } from '#game';
import { AttrType, MyLogicData, pairsOf, SysRef, TipsBase } from '#game';
import type { stThreeVal } from '#netData';
import { xingxiu4UI } from '#views';
import { MapOper } from './starMapRules';
import { PetConstellationTpl } from './tpl/PetConstellationTpl';

/** Offers other attributes for a constellation: the player keeps them, or tries again. */
export class PetConstellationRefine extends TipsBase<xingxiu4UI, { readonly signId: number }> {
  constructor() {
    super(xingxiu4UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ petRefresh: this.refresh, '13.71': this.refresh });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.boxXingxiu.isTips = false;
    this._ui.btnRoll.on('click', this, () => {
      // Checked against the row of the present star, so with too little in the bag no request goes
      // out and the button stays usable.
      if (MyLogicData.isNotEnough(this._row?.refineCost ?? [], true)) return;
      // A second tap would pay again before the first result is seen.
      this._ui.btnRoll.disabled = true;
      this._ask(MapOper.ROLL);
    });
    this._ui.btnKeep.on('click', this, () => this._ask(MapOper.KEEP));
  }

  protected override renderInfo(): void {
    const { _row: row, _ui } = this;
    const { signId } = this._info;
    const cons = SysRef.petConstellationManager;
    if (!row) return;
    // A constellation without an entry or without a roll gives an empty list, which also keeps
    // btnKeep disabled below.
    const rolled = cons.pettalentinfo.find(({ talentid }) => talentid === signId)?.rolled ?? [];
    _ui.boxXingxiu.dataSource = cons.getTplStrucData(signId, row.lv);
    _ui.listPairs.array = pairsOf(cons.getRefineInfoBySign(signId).map(lineOf), rolled.map(lineOf));
    _ui.cost.setItem(row.refineCost[0]);
    _ui.btnKeep.disabled = !rolled.length;
    // Undoes the lock set by the tap on btnRoll; without this line a second roll would need
    // another window.
    _ui.btnRoll.disabled = false;
  }

  /**
   * Looked up on each use, so the cost follows the present star after a refresh. Null when that
   * star has no row.
   */
  private get _row(): PetConstellationTpl | null {
    const { signId } = this._info;
    return PetConstellationTpl.getlistByLvSign(SysRef.petConstellationManager.getLvById(signId), signId);
  }

  private _ask(operate: number): void {
    this.sendRpcNotice('13.71', { operate, talentid: this._info.signId });
  }
}

/** Lines stand beside each other by their star. */
const lineOf = ({ val1, val2, val3 }: stThreeVal): ResultLine => ({
  key: val1,
  name: `${val1}星 ${AttrType.toName(val2, false)}`,
  value: val3,
  words: AttrType.toStr(val2, val3),
});
