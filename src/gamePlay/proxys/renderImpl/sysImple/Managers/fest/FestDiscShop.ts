/*
 * Fills a gift list with the packs that the first sub row names in its `desc`, and writes a title
 * whose text id comes through the constructor.
 */
import { Label } from '#engine';
import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, RmbTpl, StrTools, UITools } from '#game';
import { huodongzi133UI } from '#views';

/** Packs with cords: its first row names them in their order. */
export class FestDiscShop extends ActivityGiftListPanel {
  constructor(
    type: number,
    subType: number,
    master: ActFrameManager,
    private readonly _title: number,
  ) {
    super(type, subType, master, huodongzi133UI);
  }

  protected override get packs(): readonly RmbTpl[] {
    // Before there is any row the optional chain keeps this from throwing.
    return RmbTpl.listOf(this._subTpls[0]?.desc ?? '');
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.getFirstChildByName(this._ui, 'labTitle', Label)!.text = StrTools.getLocalText(this._title);
  }
}
