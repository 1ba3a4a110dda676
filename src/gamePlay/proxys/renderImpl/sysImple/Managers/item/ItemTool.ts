import { isEmpty } from '#src/game/orv/render/sysTools/utils/isEmpty';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { neighboursOf } from '../../neighboursOf';
import { CoinType } from '../economy/CoinType';
import { GetItemTpl } from '../Others/tpl/GetItemTpl';
import { ItemType } from './ItemType';
import { canBuyAny, packsWith } from './paidOffers';

type Make<T> = (dwBaseId: number, dwCount: number) => T;

interface Offer {
  openId(dwBaseId: number): void;
}
const tips = neighboursOf<{
  readonly itemTips: Offer;
  readonly rmbItemTips: Offer & { readonly limitLevel: number };
}>();

/** Items out of the texts of tables and the lists of messages, and what else is asked of an item. */
export class ItemTool {
  /** "id_count|id_count". Further numbers of an entry are in `tplArgs`; `insertArgs` are put on each. */
  static splitAsItems(str?: string | null, idDeli?: string, numDeli?: string): ItemRecord[];
  static splitAsItems<T>(
    str: string | null | undefined,
    idDeli: string | undefined,
    numDeli: string | undefined,
    genGridFun: Make<T>,
  ): T[];
  static splitAsItems<A extends object>(
    str: string | null | undefined,
    idDeli: string | undefined,
    numDeli: string | undefined,
    genGridFun: null,
    insertArgs: A,
  ): (ItemRecord & A)[];
  static splitAsItems(
    str = '',
    idDeli = '|',
    numDeli = '_',
    genGridFun: Make<unknown> | null = null,
    insertArgs = {},
  ): unknown[] {
    if (isEmpty(str)) return [];
    return str.split(idDeli).map((part) => readPart(part, numDeli, genGridFun, insertArgs));
  }

  /** One entry; without text the item 0. */
  static splitAsItem(str?: string | null, numDeli?: string): ItemRecord;
  static splitAsItem<T>(str: string | null | undefined, numDeli: string | undefined, genGridFun: Make<T>): T;
  static splitAsItem(str = '', numDeli = '_', genGridFun: Make<unknown> | null = null): unknown {
    return str ? readPart(str, numDeli, genGridFun) : { dwBaseId: 0, dwCount: 0 };
  }

  /** One record for each item, in the order of their ids: the first met, which takes the counts of the others. */
  static combineItems<T extends { readonly dwBaseId: number; dwCount: number }>(
    aItems: readonly T[],
    bItems: readonly T[],
  ): T[] {
    const byId: Record<number, T> = {};
    for (const item of [...aItems, ...bItems]) {
      const first = byId[item.dwBaseId];
      if (first) first.dwCount += item.dwCount;
      else byId[item.dwBaseId] = item;
    }
    return Object.values(byId);
  }

  /** Rewards as messages name them. */
  static srv2Client(list: readonly object[] | null): ItemRecord[] {
    return QueryTools.genItemFromServer(list ?? []);
  }
  static readonly querySrvItems = ItemTool.srv2Client;

  /** The ways to get it. */
  static getAccessList({ baseInfo }: Pick<ItemRecord, 'baseInfo'>): GetItemTpl[] {
    return ItemTool.getWays(baseInfo?.getWay);
  }

  /** Ways by their numbers, joined by "_". */
  static getWays(numbers = ''): GetItemTpl[] {
    const ways = numbers.split('_').map((id) => (Number(id) ? GetItemTpl.queryByID(Number(id)) : null));
    return ways.filter((way) => way !== null);
  }

  // --- Time limits. The server gives the seconds.
  static canExpire({ endtime = 0 }: Partial<ItemRecord>): boolean {
    return endtime > 0;
  }

  static expired({ endtime = 0 }: Partial<ItemRecord>): boolean {
    return endtime > 0 && endtime <= MyLogicData.data.srvSysSec;
  }

  /** It can't be given away. */
  static bound({ baseInfo }: Partial<ItemRecord>): boolean {
    return baseInfo?.isBornBound === 1;
  }

  // --- Gear
  static getAttr(equip: ItemRecord, type: number): number {
    if (!ItemType.isEquip(equip)) return 0;
    const own = equip.equipInfo?.attrs.find((attr) => attr.type === type)?.value ?? 0;
    return own + (ItemTool.getAffixAttrD(equip)[type] ?? 0);
  }

  /** What its entries add, by attribute. */
  static getAffixAttrD({ swattrid = [] }: Partial<ItemRecord>): Readonly<Record<number, number>> {
    const sums: Record<number, number> = {};
    for (const id of swattrid) {
      const entry = TplTable.getTbl('mydb_shenzhuangcitiao_tbl')?.getTplInfo(id) as { readonly attr?: string } | null;
      for (const { type, value } of AttrType.splitAsPair(entry?.attr ?? '')) sums[type] = (sums[type] ?? 0) + value;
    }
    return sums;
  }

  // --- Paid packs
  static readonly gerRmbTplsByDwBaseId = packsWith;
  static readonly isTipByRmbTplsAndBought = canBuyAny;

  /** Whether a hero lacks something that a paid pack holds; `isTip` shows the pack. */
  static checkIsShowRmbItemTip(
    params: readonly { readonly key: number; readonly val: number }[] | null,
    card: { readonly Level: number } | null,
    isTip = true,
  ): boolean {
    if (!params?.length || !card || card.Level > tips.rmbItemTips.limitLevel) return false;
    for (const { key, val } of params) {
      const currency = CoinTpl.queryByID(key);
      const itemId = currency?.item ?? key;
      const held = currency ? CoinType.getCoinNum(key) : bagCount(key);
      if (held >= val || !canBuyAny(packsWith(itemId))) continue;
      if (isTip) (GameArgs.args.isAudit ? tips.itemTips : tips.rmbItemTips).openId(itemId);
      return true;
    }
    return false;
  }
}

function readPart(part: string, numDeli: string, make: Make<unknown> | null, insertArgs = {}): unknown {
  const tplArgs = numDeli ? part.split(numDeli).map(Number) : [Number(part), 1];
  const [dwBaseId, dwCount] = tplArgs;
  return make ? make(dwBaseId, dwCount) : readItemTemplate({ dwBaseId, dwCount, tplArgs, ...insertArgs });
}
