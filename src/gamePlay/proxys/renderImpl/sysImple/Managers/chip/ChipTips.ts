/*
 * Shows the tip of one antique: its name, score, size, attributes, suit and description, with
 * buttons for what can be done to it. The ways in all end at open, which makes an antique of what
 * it is given and works out its swap before the panel is drawn; renderInfo then fills the panel
 * and leaves the buttons to _showButtons. A tapped button closes the tip first and acts
 * afterwards. While the tip is open, a notice that antiques changed sends it through open again
 * with fresh data.
 */
import type { Sprite } from '#engine';
import type { GridItem } from '#game';
import { CardPanel, CardTool, linesOf, onInk, SendMsgTools, SysRef, showHead, TipsBase } from '#game';
import { daojutips13UI } from '#views';
import type { Antique } from './Antique';
import { isShown, isStored, kindOf, linesFor, nextLevelOf, plainAntique } from './Antique';
import { ChipCollectTpl } from './ChipCollectTpl';
import { ChipIntenTip } from './ChipIntenTip';
import { ChipRollManager } from './ChipRollManager';
import { ChipTools } from './ChipTools';
import { resolveAntiques } from './giveUp';
import { suitWords } from './suitWords';

const RESERVED = 1171; // 该古玩正在参与兑换活动，无法操作

/** Explains an antique, and offers what can be done with it where it stands. */
export class ChipTips extends TipsBase<daojutips13UI, Antique> {
  constructor() {
    super(daojutips13UI);
  }

  /** One that is only an item so far is explained as it comes. */
  override open(item: Antique | GridItem, attachObj: Sprite | null = null, oper = true): void {
    // An item without chipInfo is replaced by a plain antique built from its base id. If that has
    // no chipTpl2, the common item tip shows it instead.
    const antique = 'chipTpl2' in item && item.chipInfo ? (item as Antique) : plainAntique(item.dwBaseId);
    this.swap = SysRef.chipManager.swapFor(antique);
    if (antique.chipTpl2) super.open(antique, attachObj, oper);
    else SysRef.itemTips.openTips(antique, null, oper);
  }
  openBaseID(baseid: number): void {
    this.openInfo(baseid, 0);
  }
  /** Only tells. */
  openInfo(baseid: number, level: number): void {
    this.open(plainAntique(baseid, level), null, false);
  }

  /** The exchange event holds it: nothing else may touch it. */
  isLimited(isTip = true): boolean {
    const { ChipConvertId } = SysRef.chipManager;
    // ChipConvertId 0 means that nothing is held. Without the first test an antique whose onlyid
    // is 0 would count as held.
    const isHeld = ChipConvertId !== 0 && Number(this._info.chipInfo.onlyid) === ChipConvertId;
    if (isHeld && isTip) SendMsgTools.messageLocalText(RESERVED);
    return isHeld;
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ antiquesChanged: this._again });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const leave =
      (act: (antique: Antique) => void, isFree = false) =>
      (): void => {
        // Read before closeMe, so that the action does not depend on what a closed tip still
        // holds. isFree skips isLimited altogether, its message included, so an antique held by
        // the event can still be taken off.
        const { _info: antique } = this;
        const isHeld = !isFree && this.isLimited();
        this.closeMe();
        // The tomb gives antiques long before shelves open.
        if (!isHeld && SysRef.funcopenManager.panelCanOpen(SysRef.chipManager.FUN_ID)) act(antique);
      };
    const leads = {
      btnSet: leave((antique) => SysRef.chipManager.setGrid(antique)),
      btnOff: leave(({ chipInfo }) => SysRef.chipManager.reqOff(chipInfo.onlyid), true),
      btnInten: leave((antique) => ChipIntenTip.getMe().open(antique)),
      btnRoll: leave((antique) => ChipRollManager.getMe().open(antique)),
      btnRedo: leave(resolveAntiques),
      btnBack: leave(({ chipInfo }) => SysRef.chipManager.reqPreview(chipInfo.onlyid)),
    };
    for (const [button, lead] of Object.entries(leads)) _ui[button as keyof typeof leads].on('click', this, lead);
  }

  protected override renderInfo(): void {
    const { _info: antique, _ui } = this;
    const { baseInfo, chipInfo, chipTpl, chipTpl2 } = antique;
    const wearer = chipInfo.cardonlyid ? CardTool.getCard(chipInfo.cardonlyid) : null;
    showHead(_ui, antique, `${baseInfo.name}${chipInfo.level ? `+${chipInfo.level}` : ''}`);
    const room = ['一格', '上下两格', '左右两格', '四格'][chipTpl.gridType];
    _ui.labCp.text = `评分 ${chipTpl2.rank} · 占${room}`;
    // For a stored antique posx is the index of its place in the collection, not a column of the
    // shelf. The tip then lists what the place gives, with spcialAttr multiplied by the level: a
    // value of 5 counts 15 at level 3.
    const slot = isStored(antique) ? ChipCollectTpl.all[chipInfo.posx] : null;
    _ui.listAttr.array = slot
      ? linesOf(ChipTools.countAllAttr(slot, chipInfo.level))
      : linesFor(chipTpl2, wearer ? kindOf(wearer) : undefined);
    this.fit(_ui.listAttr);
    _ui.boxSuit.visible = chipTpl.suitID > 0;
    _ui.labSuitName.text = chipTpl.suitName;
    // One of the bag counts with those of the hero whose shelf is open.
    const holder = chipInfo.cardonlyid || (SysRef.chipManager.isOpen && CardPanel.getMe().currID) || 0;
    const { chipManager } = SysRef;
    const count = antique.extra
      ? chipManager.countSuit(antique.dwBaseId, antique.extra)
      : chipManager.getSuitNum2(antique.dwBaseId, holder);
    _ui.labSuit.innerHTML = onInk(suitWords(chipTpl.suitID, count), 20);
    this.fit(_ui.labSuit);
    _ui.labDesc.innerHTML = onInk(baseInfo.desc, 20);
    this.fit(_ui.labDesc);
    this._showButtons(antique);
  }

  private _showButtons(antique: Antique): void {
    const { _ui } = this;
    const { chipInfo, chipTpl } = antique;
    const isOwn = SysRef.chipManager.store.get(chipInfo.onlyid) !== null;
    const isPlaced = isShown(antique) || isStored(antique);
    const shown = {
      btnSet: !isPlaced && SysRef.chipManager.isOpen,
      btnOff: isPlaced,
      btnRedo: !isPlaced,
      btnBack: chipInfo.level > 0,
      btnRoll: !isStored(antique),
      // The smallest ones grow for the collection alone.
      btnInten: (chipTpl.gridType > 0 || SysRef.chipManager.collectVis) && nextLevelOf(antique) !== null,
    };
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    // Hides the buttons together, whatever was set above, for an antique that is not in the store
    // or a tip that only tells.
    _ui.boxOper.visible = this._canOper && isOwn;
  }

  /** As it is now; it closes when the antique is gone. */
  private _again(): void {
    const { onlyid } = this._info.chipInfo;
    // An id of 0 cannot be looked up, so a tip about a mere kind of antique stays open unchanged.
    if (!Number(onlyid)) return;
    const now = SysRef.chipManager.store.get(onlyid);
    if (now) this.open(now, null, this._canOper);
    else this.closeMe();
  }
}
