import { localStore } from '#engine';
import {
  askToPay,
  EconomySrv,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  ReChargeTpl,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import type { stSyncHerosellData } from '#netData';
import { yingxiongzhigouUI } from '#views';
import { FanPaiTpl } from './FanPaiTpl';
import type { SoldCard } from './HeroSellCell';

const LEFT = 67616002; // 还能换[0]桌
const BUY = 67616003; // 花[0]鸣玉，买下[1]×[2]？

/** Cards that lie face down: whoever turns one sees what it costs. New ones are dealt a few times a day. */
export class HeroSellManager extends ManagerBase<yingxiongzhigouUI> {
  private _data: stSyncHerosellData | null = null;
  /** When the next deal is added, in server seconds. */
  private _nextAt = 0;
  /** Those that the player has turned since they were dealt, also on an earlier page. */
  private _turned = new Set<number>();
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(yingxiongzhigouUI);
  }

  protected override initManager(): void {
    this.follow({
      '28.58': (data) => {
        this._data = data;
        const kept = localStore.getJSON(this._key);
        const [deal, turned] = Array.isArray(kept) ? kept : [];
        this._turned = new Set(deal === this._deal && Array.isArray(turned) ? turned : []);
        this._nextAt = MyLogicData.data.srvSysSec + data.refreshSec;
        RDBinder.invite(
          this,
          RDType.HERO_SELL,
          this._turned.size === 0 && data.datas.every(({ itemcount }) => !itemcount),
        );
        if (this.isOpen) this._render();
      },
    });
  }

  turn({ id }: FanPaiTpl): void {
    this._turned.add(id);
    localStore.setJSON(this._key, [this._deal, [...this._turned]]);
    RDBinder.invite(this, RDType.HERO_SELL, false);
    this._render();
  }

  buy({ id, item, price, rechargeID }: FanPaiTpl): void {
    const goods = ReChargeTpl.queryByID(rechargeID);
    if (goods) EconomySrv.gotoPrepay(goods);
    else {
      const question = StrTools.toStr(BUY, [
        price.dwCount,
        QueryTools.readItemTemplate(item).baseInfo.name,
        item.dwCount,
      ]);
      askToPay(question, price, () => SysRef.sendRpcNotice('28.60', { indexVal: id }));
    }
  }

  protected override initPanel(): void {
    this._ui.btnRefresh.on('click', this, () => SysRef.sendRpcNotice('28.59', null));
    this._timer.timerListener = (_rest, text) => (this._ui.labTime.text = text);
  }

  protected override afterOpen(): void {
    this._render();
    this.onceClosed(() => this._timer.stopCount());
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}turnedCards`;
  }

  private get _deal(): string {
    return `${this._data?.datas.map(({ itemid }) => itemid)}`;
  }

  private get _cards(): SoldCard[] {
    return (this._data?.datas ?? []).flatMap(({ itemcount, itemid }) => {
      const tpl = TplTable.getTbl(FanPaiTpl).getTplInfo(itemid);
      return tpl ? [{ tpl, isBought: itemcount !== 0, isTurned: this._turned.has(itemid), man: this }] : [];
    });
  }

  private _render(): void {
    const { _data, _ui } = this;
    const left = _data?.refreshVal ?? 0;
    _ui.listCards.array = this._cards;
    _ui.labLeft.text = StrTools.toStr(LEFT, [left]);
    _ui.btnRefresh.disabled = left <= 0;
    const rest = 1000 * (this._nextAt - MyLogicData.data.srvSysSec);
    _ui.labTime.visible = rest > 0;
    if (rest > 0) this._timer.startCount(rest);
    else this._timer.stopCount();
  }
}
