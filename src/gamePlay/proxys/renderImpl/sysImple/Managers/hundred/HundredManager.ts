/*
 * Feeds the shared pass window from an event. The event's row decides when it runs and which state
 * to ask for; '28.21' asks, '28.22' answers, and the gifts are the event's sub rows joined with
 * that answer. Claims and payments lead to another question instead of changing the state here.
 */
import { ActivityMainTpl, ActivitySubTpl, ItemTool, RewardType, SysRef } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import type { HeroGift } from './HeroGiftCell';
import { DOT, HundredWindow, PASSES } from './HundredWindow';

/** Its event stands in no window. */
const ALONE = 0;
const SUB_TYPE = 15;

/** The pass that comes again and again as an event. */
export class HundredManager extends HundredWindow {
  protected readonly type = RewardType.HUNDRED;
  private _info: stQueryDetailOAInfo_RET | null = null;

  protected override initManager(): void {
    super.initManager();
    SysRef.bottomViewManager.registerBottomView(this, this._bind, []);
    this.follow({ '28.4': this._ask, '28.22': this.updateInfo });
    // What was paid opens gifts.
    this.followOpen({ '13.39': this._ask, '28.12': ({ mainid }) => mainid === this._info?.subid && this._ask() });
  }

  /**
   * Three things must hold: the event has a row, that row is running, and the function of the
   * passes is available.
   */
  isOpenTime(): boolean {
    const { activities } = SysRef.bottomViewManager;
    const row = this._row;
    return !!row && activities.isRunning(row) && SysRef.funcopenManager.sysAvailable(PASSES);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The window has been drawn with the last known state by now; the answer draws it again.
    this._ask();
  }

  updateInfo(info: stQueryDetailOAInfo_RET): void {
    // An answer with an error, or for another event, is dropped, and the last good state stays.
    if (info.thecode !== 0 || info.subid !== this._row?.mainID) return;
    this._info = info;
    this.initView();
  }

  protected get gifts(): readonly HeroGift[] {
    const { _info: info } = this;
    if (!info) return [];
    // The answer's subid is the event's main id, which is why it finds the rows here; the entries
    // in infos carry the sub ids of the gifts. A gift without an entry counts as 0 and unclaimed.
    return ActivitySubTpl.queryByMainID(info.subid).map(({ bgRes: pic, desc, mainID, param1, param3, rwd0, subID }) => {
      const state = info.infos.find(({ subid }) => subid === subID);
      return {
        id: subID,
        desc,
        need: param1,
        pic,
        rwd: ItemTool.splitAsItems(rwd0),
        round: param3 || 1,
        count: state?.oavalue ?? 0,
        hasGot: (state?.nAwardedTime ?? 0) > 0,
        isPay: this.getIsActivition(),
        claim: () => this.sendRpcNotice('28.12', { mainid: mainID, subid: subID }),
      };
    });
  }

  private get _row(): ActivityMainTpl | null {
    return ActivityMainTpl.queryByTypeNSubType(ALONE, SUB_TYPE);
  }

  private _bind(): void {
    const row = this._row;
    // Without a row there is nothing to bind, and the manager gets no sub key.
    if (!row) return;
    const { bottomViewManager } = SysRef;
    const subKey = bottomViewManager.getSubKey(row.funId, `${SUB_TYPE}`);
    this._subKeyArr = [{ subKey, subParm: `${SUB_TYPE}`, manager: this, subRedType: DOT, mainRedType: DOT }];
    bottomViewManager.initBindManagerInfo(subKey, this, DOT, DOT, { isZeroActivity: true, parmTpl: row });
  }

  private _ask(): void {
    const row = this._row;
    // Asks only while the event runs. The row's main id travels as subid here, under a mainid of
    // 0.
    if (row && this.isOpenTime()) this.sendRpcNotice('28.21', { mainid: ALONE, subid: row.mainID });
  }
}
