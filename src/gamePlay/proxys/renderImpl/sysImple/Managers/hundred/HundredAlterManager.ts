/*
 * Feeds the shared pass window from the player's own day count instead of an event row. '30.14'
 * brings the day and the heroes met, '17.7' what has been claimed, and the gifts are joined from
 * both and the table each time they are read.
 */
import type { BottomViewInfo } from '#game';
import { RewardType, SendMsgTools, SysRef, TplTable } from '#game';
import type { pbHundredSync, stEighteenGiftSync } from '#netData';
import type { HeroGift } from './HeroGiftCell';
import { HundredTpl } from './HundredTpl';
import { DOT, HundredWindow, PASSES } from './HundredWindow';

const CLAIM = 1;

/** The pass of a player's first days. */
export class HundredAlterManager extends HundredWindow {
  protected readonly type = RewardType.HUNDRED2;
  private _info: pbHundredSync | null = null;
  private _claimed: stEighteenGiftSync | null = null;

  protected override initManager(): void {
    super.initManager();
    SysRef.bottomViewManager.registerBottomView(this, this.bindToBottomView, [DOT, DOT, '18', 0, PASSES]);
    // The answer to a claim only shows its message; a gift turns claimed when '17.7' arrives.
    this.follow({
      '17.6': ({ errcode }) => SendMsgTools.msgByOper('17.6', errcode),
      '17.7': this._giftsTold,
      '30.14': this._told,
    });
  }

  isOpenTime(): boolean {
    // Closed on day 0 and before the first '30.14', and also while the function of the passes is
    // not available.
    return (this._info?.nday ?? 0) > 0 && SysRef.funcopenManager.sysAvailable(PASSES);
  }

  override nonActivityOpen(_info: BottomViewInfo): boolean {
    return this.isOpenTime();
  }

  protected get gifts(): readonly HeroGift[] {
    // A missing list or entry counts as 0. Progress is looked up by the hero's item, claims by the
    // gift's own id, though both lists call it itemid.
    const countIn = (infos: pbHundredSync['gothero'] | undefined, id: number): number =>
      Number(infos?.find(({ itemid }) => itemid === id)?.itemcount ?? 0);
    return TplTable.getTbl(HundredTpl)
      .getFlattenList()
      .map(({ bgUrl: pic, condition1, condition2: need, describe: desc, id, round, rwd }) => ({
        id,
        desc,
        need,
        pic,
        rwd,
        round: round || 1,
        isPay: this.getIsActivition(),
        count: countIn(this._info?.gothero, condition1),
        hasGot: countIn(this._claimed?.infos, id) > 0,
        claim: () => this.sendRpcNotice('17.6', { operate: CLAIM, index: id }),
      }));
  }

  private _told(info: pbHundredSync): void {
    this._info = info;
    this.initView();
  }

  private _giftsTold(info: stEighteenGiftSync): void {
    this._claimed = info;
    this.initView();
  }
}
