/*
 * Lets the player choose up to MOST gifts and hands them, grouped, to the callback that showMe was
 * given. Each opening lays the gifts out anew, and every change of the choice passes through
 * _choose, which stores the set and draws list and count together. Gifts are told apart by
 * identity, so a choice fits only the gifts laid out last.
 */
import { ManagerBase, QueryTools, SendMsgTools, SysRef, UIStage } from '#game';
import type { stBaseItemInfo } from '#netData';
import { meirenzi11UI } from '#views';
import type { BeautyGift } from './beautyGifts';
import { autoChoice, giftsOf, grouped, MOST } from './beautyGifts';
import { Growth } from './beautyRules';
import { BeautyItemTpl } from './tpl/BeautyItemTpl';

const TOO_MANY = 765; // 一次最多选择&0&件礼物
const NOTHING = 1385; // 请先选择道具
const NO_GIFTS = 66130163; // 没有可以自动选择的礼物

/** Points, then the shelf of gifts. */
const SHELF = [1, 13] as const;

/** Chooses gifts out of the bag. */
export class BeautyGiftPanel extends ManagerBase<meirenzi11UI> {
  private _liked = 0;
  private _done: (items: readonly stBaseItemInfo[]) => void = () => {};
  private _gifts: readonly BeautyGift[] = [];
  private _chosen: ReadonlySet<BeautyGift> = new Set();

  constructor() {
    super(meirenzi11UI);
  }

  /**
   * The shelf is rebuilt only while nothing is chosen, because _lay replaces the gifts and would
   * drop the player's choice.
   */
  protected override initManager(): void {
    // Who had none comes back from the shop.
    this.followOpen({ itemCmdUpdateBagItem: () => this._chosen.size || this._lay() });
  }

  override get holdsEdits(): boolean {
    return this._chosen.size > 0;
  }

  /** `id` is the item that she likes; it comes first. */
  showMe(id: number, fun: (items: readonly stBaseItemInfo[]) => void): void {
    this._liked = id;
    this._done = fun;
    this.openMe();
  }

  turn(gift: BeautyGift): void {
    const chosen = new Set(this._chosen);
    // Delete tells whether the gift was chosen, so one call both tests and removes. The limit
    // applies only to adding, which lets a full choice still shrink.
    if (!chosen.delete(gift)) {
      if (chosen.size >= MOST) {
        SendMsgTools.messageLocalText(TOO_MANY, [MOST]);
        return;
      }
      chosen.add(gift);
    }
    this._choose(chosen);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnAuto.on('click', this, this._auto);
    this._ui.btnShop.on('click', this, () => SysRef.shopManager.openByType(...SHELF));
    this._ui.btnSure.on('click', this, () => {
      if (!this._chosen.size) {
        SendMsgTools.messageLocalText(NOTHING);
        return;
      }
      // Closing leaves the choice in place until _lay empties it at the next opening, so it can
      // still be handed over here.
      this.closeMe();
      this._done(grouped(this._chosen));
    });
  }

  protected override afterOpen(): void {
    this._lay();
  }

  private _lay(): void {
    this._gifts = giftsOf(BeautyItemTpl.all(), QueryTools.getItemCountByID, this._liked);
    this._choose(new Set());
  }

  private _auto(): void {
    const { beautyManager } = SysRef;
    // A full choice, or favour at its highest, ends this without a message.
    if (this._chosen.size >= MOST || beautyManager.isMax(Growth.FAVOUR)) return;
    const exp = Number(beautyManager.curSerData?.datas[0]?.itemcount ?? 0);
    const chosen = autoChoice(this._gifts, exp, beautyManager.maxExp);
    if (!chosen.size) SendMsgTools.messageLocalText(NO_GIFTS);
    // The result takes the place of gifts picked by hand, since autoChoice is not told of them; an
    // empty result clears the choice.
    this._choose(chosen);
  }

  private _choose(chosen: ReadonlySet<BeautyGift>): void {
    this._chosen = chosen;
    this._ui.listGift.array = this._gifts.map((gift) => ({
      gift,
      isChosen: chosen.has(gift),
      isLiked: gift.dwBaseId === this._liked,
    }));
    this._ui.labCount.text = `${chosen.size}/${MOST}`;
  }
}
