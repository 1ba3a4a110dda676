/*
 * Shows the yield of resolving and acts once it is confirmed. The opener passes the items to show
 * and the ids to resolve; it can also replace the text through desc and the action through fun.
 * GraphResolveTip gives neither, so its choice ends in graphMan.reqResolve.
 */
import type { ItemEntry } from '#game';
import { HTMLColor, QueryTools, RTTool, StrTools, SysRef, TipsBase, UITools } from '#game';
import type { Int64 } from '#netData';
import { mingwen5UI } from '#views';

interface Resolving {
  readonly items: readonly ItemEntry[];
  readonly select: readonly Int64[];
  readonly desc?: string;
  /**
   * Takes the place of the usual request when given.
   */
  readonly fun?: (select: readonly Int64[]) => void;
}

/** Shows what comes of resolving before it is done. */
export class ResolvePrePanel extends TipsBase<mingwen5UI, Resolving> {
  constructor() {
    super(mingwen5UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnCancel, btnSell, imgNext, imgPrev, listItems } = this._ui;
    UITools.bindListScrollTip(listItems, imgNext, imgPrev, true);
    btnCancel.on('click', this, this.closeMe);
    btnSell.on('click', this, this._resolve);
  }

  protected override renderInfo(): void {
    const { desc, items } = this._info;
    // Each item reads as name*count, such as "A*3". The template reader gets a copy of the entry.
    const names = items.map((item) => `${QueryTools.readItemTemplate({ ...item }).baseInfo.name}*${item.dwCount}`);
    // The plus binds tighter than ??, so a given desc replaces the whole sentence, names included.
    const text = desc ?? StrTools.getLocalText(987 /* 将获得： */) + names.join('、');
    this._ui.labTip.innerHTML = RTTool.cStr(text, HTMLColor.WORD_BROWN);
    this._ui.listItems.array = items;
  }

  private _resolve(): void {
    const { fun, select } = this._info;
    // Closed before fun runs, so if fun opens this panel again it isn't shut right after.
    this.closeMe();
    if (fun) fun(select);
    else SysRef.graphMan.reqResolve(select);
  }
}
