/*
 * Keeps the guild's stock and log as the server tells them, and shows them with the player's merit
 * and remaining puts. Messages update the kept data even while the panel is closed; the drawing
 * methods return early then, and `afterOpen` draws everything. A full stock message replaces the
 * map, whereas the answer to a put or take replaces one entry.
 */
import type { ItemRecord, Ware } from '#game';
import {
  GamePlayTpl,
  ItemType,
  isKnownItem,
  ManagerBase,
  MyLogicData,
  Period,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  UIStage,
  WealthType,
} from '#game';
import type { pbClanTreasuryGiveItem, pbClanTreasuryItem, pbClanTreasuryLog } from '#netData';
import { guild12UI } from '#views';
import { ClanTreasuryGivePanel } from './ClanTreasuryGivePanel';
import { ClanTreasuryLogManager } from './ClanTreasuryLogManager';
import { ClanTreasuryTpl } from './ClanTreasuryTpl';
import { latestFirst, logLine } from './treasuryLog';
import { sortTreasuryEquip, sortTreasuryItem } from './treasuryOrder';

const PUTS = 649; // 宗门宝库每日放入的次数
const LEFT = 1743; // 今日还可存入：&0&
/**
 * As many as the list in the scene has rows.
 */
const SHOWN = 4;

/** What lies in the guild's treasury, and until when. */
interface TreasuryEntry extends ItemRecord {
  readonly endtick: number;
  /** Items in stock. */
  readonly num: number;
}
/** Whole lots of it, for merit. */
export interface TreasuryWare extends Ware {
  readonly entry: TreasuryEntry;
}

/** Members put things in, and take others out for their merit. */
export class ClanTreasuryManager extends ManagerBase<guild12UI> {
  /**
   * Keyed by the item's base id, so each item has one entry.
   */
  private readonly _treasury = new Map<number, TreasuryEntry>();
  private _treasuryLogs: readonly pbClanTreasuryLog[] = [];

  constructor() {
    super(guild12UI);
  }

  protected override initManager(): void {
    this.follow({
      '6.127': ({ iteminfos }) => this.updataTreasury(iteminfos),
      '6.128': ({ loginfos }) => this.updataSyncLog(loginfos),
      '6.125': (answer) => this._moved('6.125', answer),
      '6.126': (answer) => this._moved('6.126', answer),
      '6.1': this.closeMe,
      refreshClanTreasury: this.refreshTreasuryGiveCnt,
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.clanManager);
    _ui.tabBagType.on('select', this, this.refreshItemList);
    _ui.btnLog.on('click', this, () => ClanTreasuryLogManager.getMe().open(this._treasuryLogs));
    _ui.btnGive.on('click', this, () => ClanTreasuryGivePanel.getMe().openMe());
  }

  protected override afterOpen(): void {
    // Asks for fresh data, then draws what is already known; the answers draw the lists again.
    this.sendRpcNotice('6.127', {});
    this.sendRpcNotice('6.128', {});
    this.refreshItemList();
    this.renderLogList();
    this.refreshTreasuryGiveCnt();
  }

  /** How often the player may still put something in today. */
  get givesLeft(): number {
    // Never below 0: with 5 allowed and 7 counted, it gives 0.
    return Math.max(0, GamePlayTpl.queryValueByID(PUTS) - amountOf(WealthType.CLAN_CTDAYTIMES));
  }

  updataTreasury(items: readonly pbClanTreasuryItem[]): void {
    this._treasury.clear();
    // Items that `isKnownItem` rejects are left out of the stock.
    for (const entry of items.map(entryOf).filter(isKnownItem)) this._treasury.set(entry.dwBaseId, entry);
    this.refreshItemList();
  }

  updataSyncLog(logs: readonly pbClanTreasuryLog[]): void {
    this._treasuryLogs = logs;
    this.renderLogList();
  }

  refreshItemList(): void {
    if (!this.isOpen) return;
    const { imgNil, listGoods, tabBagType } = this._ui;
    // In the order of the scene's tabs. The arrow passes the item alone, as `filter` would also
    // hand `isEquip` the index.
    const tabs = [ItemType.isProp, (item: ItemRecord) => ItemType.isEquip(item), ItemType.isCardFragment];
    const now = MyLogicData.data.srvSysSec;
    const order = tabBagType.selectedIndex === 1 ? sortTreasuryEquip : sortTreasuryItem;
    // Lots whose time is up are hidden by the server's clock but stay in the map until the next
    // full message.
    const entries = [...this._treasury.values()].filter(({ endtick }) => endtick > now);
    const shown = entries.filter(tabs[tabBagType.selectedIndex] ?? tabs[0]).sort(order);
    // Items without a row in the treasury's table give null and drop out.
    listGoods.array = shown.flatMap((entry) => wareOf(entry) ?? []);
    imgNil.visible = shown.length === 0;
  }

  refreshTreasuryGiveCnt(): void {
    if (!this.isOpen) return;
    const { labNum, labTreasuryGive } = this._ui;
    labTreasuryGive.text = StrTools.getLocalText(LEFT, [`${this.givesLeft}/${GamePlayTpl.queryValueByID(PUTS)}`]);
    labNum.text = StrTools.getCurrencyStr(amountOf(WealthType.CLAN_GONGXUN));
  }

  renderLogList(): void {
    if (!this.isOpen) return;
    const logs = latestFirst(this._treasuryLogs).slice(0, SHOWN);
    this._ui.listRec.array = logs.map((log) => ({ time: log.logtime, desc: logLine(log) }));
  }

  private _moved(cmd: '6.125' | '6.126', { errcode, iteminfo }: pbClanTreasuryGiveItem): void {
    // Runs for success and failure alike, before the check that ends a failed move.
    SendMsgTools.msgByOper(cmd, errcode);
    if (errcode !== 0 || !iteminfo) return;
    // Only the moved item is replaced, as the answer carries just that one. It is set even at 0
    // left, which then shows as sold out.
    this._treasury.set(iteminfo.itmeid, entryOf(iteminfo));
    this.refreshItemList();
  }
}

/**
 * The cast only satisfies the type of `v`; a missing amount counts as 0.
 */
const amountOf = (type: number): number => Number(MyLogicData.data.wealth.v(type as 1) ?? 0);

/**
 * The template is read for a single item, while the stock goes into `num`. `itmeid` is the
 * message's own spelling.
 */
const entryOf = ({ endtick, itemnum, itmeid }: pbClanTreasuryItem): TreasuryEntry => ({
  ...QueryTools.readItemTemplate({ dwBaseId: itmeid, dwCount: 1 }),
  endtick,
  num: Number(itemnum),
});

/**
 * Sells whole lots only: 23 in stock at 5 a lot give 4 lots, so `limit` is 4 and `bought` 0. With
 * 3 in stock there are 0 lots, so `limit` stays 1 and `bought` is 1. The price is the first entry
 * of `treasuryConsume`, or 0 without one.
 */
function wareOf(entry: TreasuryEntry): TreasuryWare | null {
  const tpl = ClanTreasuryTpl.queryByID(entry.dwBaseId);
  if (!tpl) return null;
  const lots = Math.floor(entry.num / tpl.treasuryItemCnt);
  const [cost] = tpl.treasuryConsume;
  return {
    entry,
    item: QueryTools.readItemTemplate({ dwBaseId: entry.dwBaseId, dwCount: tpl.treasuryItemCnt }),
    cost: { type: WealthType.CLAN_GONGXUN, value: cost?.dwCount ?? 0 },
    // Nothing in stock is sold out.
    bought: lots ? 0 : 1,
    limit: Math.max(1, lots),
    period: Period.EVER,
  };
}
