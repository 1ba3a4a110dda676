/*
 * Shows the chest of a chapter as shut or open and handles taps on it. The state comes with the
 * data source; a tap sends the claim if the gift is ready and not yet taken, and otherwise shows
 * the contents.
 */
import { Box } from '#engine';
import type { ActivitySubTpl } from '#game';
import { Lid, StrTools, SysRef, Texts } from '#game';

/** The gift for a chapter. */
export interface Chest {
  readonly tpl: ActivitySubTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A chest above the bar: a tap claims it, or tells what it holds. */
export class CardPracRwdCell extends Box<Chest> {
  private readonly _lid = new Lid();

  protected override onAwake(): void {
    super.onAwake();
    // Bound once on waking. The handler reads the data source at the tap, so it fits whichever
    // chest the cell shows by then.
    this.nodes.btnRwd.on('click', this, this._tap);
  }

  override set dataSource(chest: Chest) {
    super.dataSource = chest;
    if (!chest) return;
    const box = this.nodes.btnRwd;
    box.nodes.imgShut.visible = !chest.hasGet;
    box.nodes.imgOpen.visible = chest.hasGet;
    this._lid.show(box, chest.tpl, chest.hasGet);
    // The mark needs both conditions, as a gift already taken may still count as reached.
    this.nodes.imgTipRwd.visible = chest.canGet && !chest.hasGet;
    this.nodes.labName.text = StrTools.getLocalText(Texts.CHAPTER, [chest.tpl.subID]);
  }

  private _tap(): void {
    const { canGet, hasGet, tpl } = this.dataSource;
    if (canGet && !hasGet) SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
    else SysRef.cardPrac.renderRwd(tpl);
  }
}
