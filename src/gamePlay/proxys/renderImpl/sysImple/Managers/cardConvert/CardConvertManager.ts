/*
 * Runs the conversion event: it lists the conversions with the tries left and passes results on to
 * `CardConvertBag`. The counts come from message 28.124, while 28.123 only reports whether a
 * request succeeded. Both the counts and changes to heroes or items lead to a redraw, which an
 * open panel alone carries out.
 */
import type { Reply } from '#game';
import { ActivityImpl, ActivityType, packsOf, SendMsgTools, SysRef } from '#game';
import { huodongzi150UI } from '#views';
import { CardConvertBag } from './CardConvertBag';
import { CardConvertTpl } from './CardConvertTpl';
import { CardCovertGift } from './CardCovertGift';

const CONVERT = 95;

/** Heroes make room for another one. */
export class CardConvertManager extends ActivityImpl<huodongzi150UI> {
  /** How often each conversion was done. */
  private readonly _done = new Map<number, number>();

  constructor() {
    super(ActivityType.LIMIT, CONVERT, SysRef.limitManager, huodongzi150UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.123': ({ errcode }) => {
        SendMsgTools.msgByOper('28.123', errcode);
        // After a failure the choices stay, so the player can try again without picking anew.
        if (!errcode) CardConvertBag.getMe().setConvertObj(errcode);
      },
      '28.124': this._counted,
    });
    this.followOpen({ cardrefresh: this.updataPanel, bagRefresh: this.updataPanel });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnGift.on('click', this, () => CardCovertGift.getMe().showGifts(this._subTpls));
  }

  protected override afterClose(): void {
    // The bag belongs to this panel and must not stay open without it.
    CardConvertBag.getMe().closeMe();
  }

  rowOf(index: number): CardConvertTpl | undefined {
    return CardConvertTpl.all().find((tpl) => tpl.index === index);
  }

  updataPanel(): void {
    if (this.isOpen) this.renderPanel();
  }

  protected override renderPanel(): void {
    this._ui.btnGift.visible = packsOf(this._subTpls).length > 0;
    // A conversion not in `_done` counts as 0 times done. With 3 allowed and 1 done, 2 are left;
    // the result never falls below 0.
    this._ui.listConvert.array = CardConvertTpl.all().map((tpl) => ({
      tpl,
      mainId: this._mainTpl?.mainID ?? 0,
      convertNum: Math.max(0, tpl.convertNum - (this._done.get(tpl.index) ?? 0)),
    }));
  }

  private _counted({ infos }: Reply<'28.124'>): void {
    // The message replaces the old counts, so a conversion missing from it is back at 0.
    this._done.clear();
    for (const { itemcount, itemid } of infos) this._done.set(itemid, Number(itemcount));
    this.updataPanel();
  }
}
