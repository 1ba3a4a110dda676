import type { ManagerBase, Page } from '#game';
import { GamePlayTpl, MyLogicData, neighboursOf } from '#game';

interface Neighbours {
  /** The window around all funds. */
  readonly jijinzhuManager?: ManagerBase & { openTag(tag: string): void; readonly hasFunds: boolean };
  readonly limitShopManager?: ManagerBase & { openByTag(tag: string): void };
}

/** A window with a place of its own in the game that shows in the hall, too. */
export interface Guest extends Omit<Page, 'manager'> {
  readonly tag: string;
  /** Those of the tabs inside it. */
  readonly tags: readonly string[];
  /** Its place in the hall. */
  readonly box: 'boxFund' | 'boxLimit';
  manager(): ManagerBase | undefined;
  /** Shows what the tag names. */
  open(tag: string): void;
}

const neighbours = neighboursOf<Neighbours>();
const FUNDS = 24;
const LIMIT_SHOP = 56;
/** The server's age above which the day's packs have a tab. */
const DAILY_FROM = 357; // 开服第几天之后每日礼包才有红点

export const guests: readonly Guest[] = [
  {
    tab: 7,
    tag: 'fund',
    label: '基金',
    funId: FUNDS,
    dot: 'FUND_ALL',
    hasDoor: true,
    box: 'boxFund',
    tags: ['fund0', 'fund1', 'fund2', 'fund_indulgence', 'fund_luxury'],
    manager: () => neighbours.jijinzhuManager,
    shows: () => !!neighbours.jijinzhuManager?.hasFunds,
    open: (tag) => neighbours.jijinzhuManager?.openTag(tag),
  },
  {
    tab: 8,
    tag: 'oneday',
    label: '限购',
    funId: LIMIT_SHOP,
    dot: 311,
    hasDoor: true,
    box: 'boxLimit',
    tags: ['oneday', 'week', 'limitmonth'],
    manager: () => neighbours.limitShopManager,
    shows: () =>
      neighbours.limitShopManager?.isShut === false &&
      GamePlayTpl.queryValueByID(DAILY_FROM) < MyLogicData.data.openSrvDay,
    open: (tag) => neighbours.limitShopManager?.openByTag(tag),
  },
];
