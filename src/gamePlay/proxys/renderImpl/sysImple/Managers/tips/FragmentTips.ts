import type { Sprite } from '#engine';
import { Framework } from '#src/kelto/framework/Framework';
import { daojutips3UI } from '#views';
import { reach } from '../../reach';
import { SysRef } from '../../SysRef';
import type { GridItem } from '../grid/GridItem';
import { Holdings } from '../item/Holdings';
import { ItemTool } from '../item/ItemTool';
import { GetWayTip } from './GetWayTip';
import { tips } from './neighbours';
import { showHero } from './showHero';
import { TipsBase } from './TipsBase';
import { onInk, showHead } from './tipHead';

/** Of pieces that are not bound to one hero. */
const ANY_JOB = -1;
/** Heroes and their pieces are taken apart. */
const REVERT = 69;

/** Explains a piece of a hero, and puts pieces together. */
export class FragmentTips extends TipsBase<daojutips3UI, GridItem> {
  // Where the scene has the two buttons when both show.
  private _btnMeltOrigCenterX = 0;
  private _btnCompOrigCenterX = 0;

  constructor() {
    super(daojutips3UI);
  }

  protected override initManager(): void {
    super.initManager();
    // They have become a hero.
    this.followOpen({ '3.44': ({ thecode }) => thecode === 0 && this.closeMe() });
  }

  openTips(info: GridItem, attachObj: Sprite | null = null, canOper = false): void {
    this.open(info, attachObj, canOper);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnCard, btnComp, btnGet, btnMelt } = this._ui;
    this._btnMeltOrigCenterX = btnMelt.centerX;
    this._btnCompOrigCenterX = btnComp.centerX;
    btnCard.on('click', this, () => showHero(this, this._info.fragTpl?.products[0]?.type ?? 0));
    btnGet.on('click', this, () => GetWayTip.getMe().open(this._info));
    btnMelt.on('click', this, this._melt);
    btnComp.on('click', this, this._compose);
  }

  protected override renderInfo(): void {
    const { _canOper, _info: item, _ui } = this;
    const { baseInfo, dwBaseId, fragTpl } = item;
    // Rewards and wares tell of pieces, too.
    const held = Holdings.countOf(dwBaseId);
    showHead(_ui, item);
    if (Framework.getMe().isDebug) _ui.labName.text += dwBaseId;
    const need = fragTpl?.reqNum ?? 0;
    _ui.proPieces.visible = need > 0;
    _ui.proPieces.value = Math.min(1, held / need);
    _ui.labPieces.text = `${held}/${need}`;
    _ui.labDesc.innerHTML = onInk(baseInfo.desc);
    this.fit(_ui.labDesc);
    const isOfOneHero = !!fragTpl && fragTpl.products.length <= 1 && fragTpl.job !== ANY_JOB;
    _ui.btnCard.visible = isOfOneHero;
    _ui.btnGet.visible = ItemTool.getAccessList(item).length > 0;
    _ui.boxWays.visible = isOfOneHero || _ui.btnGet.visible;
    const { btnComp, btnMelt } = _ui;
    btnMelt.visible = baseInfo.canMelt > 0 && SysRef.funcopenManager.sysAvailable(REVERT);
    // Without a price in pieces nothing can be composed.
    btnComp.visible = _canOper && need > 0;
    const isBoth = btnMelt.visible && btnComp.visible;
    btnMelt.centerX = isBoth ? this._btnMeltOrigCenterX : 0;
    btnComp.centerX = isBoth ? this._btnCompOrigCenterX : 0;
    _ui.boxOper.visible = !!item.i64Id && (btnMelt.visible || btnComp.visible);
  }

  /** Several at once are chosen in a panel of their own. */
  private _compose(): void {
    const { dwBaseId, dwCount, fragTpl } = this._info;
    const count = Math.floor(dwCount / fragTpl!.reqNum);
    if (count > 1 && tips.batchComPanel) tips.batchComPanel.showPanel(count, dwBaseId);
    else this.sendRpcNotice('3.43', { pieceid: dwBaseId, count: Math.min(1, count) });
  }

  private _melt(): void {
    const panel = reach(tips.cardSoulResolveTip);
    if (!panel) return;
    panel.open(this._info);
    this.closeMe();
  }
}
