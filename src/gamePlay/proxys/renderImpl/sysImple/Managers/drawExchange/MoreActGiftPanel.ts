import {
  ActivityImpl,
  ActivityType,
  GamePlayTpl,
  ItemTool,
  Period,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
} from '#game';
import type { stDuoChouKaSync } from '#netData';
import { huodongzi111UI } from '#views';
import type { MoreActWare } from './MoreActCell';
import { MoreActTpl } from './MoreActTpl';

const TAB = 64;
/** The parameter that names the tickets. */
const TICKET = 512; // 更多活动里兑换礼物用的道具

/** Each draw brings a ticket, and many of them unlock what tickets are exchanged for. */
export class MoreActGiftPanel extends ActivityImpl<huodongzi111UI> {
  private _draws: Pick<stDuoChouKaSync, 'prize' | 'times'> = { times: 0, prize: [] };

  constructor() {
    super(ActivityType.LIMIT, TAB, SysRef.limitManager, huodongzi111UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.98': this.infoUpdate, '28.99': ({ error }) => SendMsgTools.msgByOper('28.99', error) });
    this.followOpen({ itemCmdUpdateBagItem: this.renderPanel });
  }

  infoUpdate(info: stDuoChouKaSync): void {
    this._draws = info;
    if (this.isOpen) this.renderPanel();
  }

  private get _wares(): readonly MoreActWare[] {
    const { prize, times } = this._draws;
    return MoreActTpl.queryByEntry(this._subid).map((tpl) => {
      const { dwBaseId: type, dwCount: value } = ItemTool.splitAsItem(tpl.costs);
      return {
        tpl,
        item: ItemTool.splitAsItem(tpl.items),
        cost: { type, value },
        limit: tpl.limit,
        period: Period.EVER,
        sTime: times,
        bought: prize.find(({ nindex }) => nindex === tpl.id)?.ntimes ?? 0,
      };
    });
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    _ui.lisgRwd.array = this._wares;
    _ui.labDraws.text = `${this._draws.times}`;
    _ui.htmlHave.text = StrTools.getCurrencyStr(QueryTools.getItemCountByID(GamePlayTpl.queryValueByID(TICKET)));
  }
}
