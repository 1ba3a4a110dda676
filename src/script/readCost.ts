import { NetUtils } from '../game/orv/render/sysTools/utils/NetUtils';
import { objectToString } from '../game/orv/render/sysTools/utils/objectToString';
import { ItemTpl } from '../gamePlay/proxys/logicImpl/types/tpl/ItemTpl';
import { WealthType } from '../gamePlay/proxys/logicImpl/types/WealthType';

/** An amount of an item or a currency, in the words of messages or of tables. */
export interface CostItem {
  readonly dwBaseId?: number;
  readonly dwCount?: number;
  readonly type?: number;
  readonly value?: number;
}

interface Cost {
  readonly id: number;
  readonly count: number;
  /** The currency; 0 for an ordinary item. */
  readonly coin: number;
  readonly name: string;
}

/** One that no table knows is reported; `source` helps to find who asked. */
export function readCost(parm: CostItem, source = '来源未打印'): Cost {
  const id = parm.dwBaseId || parm.type || 0;
  const coinTpl = WealthType.isRes(id) ?? WealthType.isResItem(id);
  const itemTpl = ItemTpl.queryByID(coinTpl ? coinTpl.item : id);
  const name = coinTpl?.item === 0 ? coinTpl.name : itemTpl?.name;
  if (name === undefined) {
    const otherType = !coinTpl ? 3 : coinTpl.id === id ? 1 : 2;
    const facts = { otherType, coinTpl: objectToString(coinTpl), itemTpl: objectToString(itemTpl), source };
    const lines = Object.entries({ ...facts, parm: objectToString(parm) }).map(([key, text]) => `[${key}]\t${text}`);
    NetUtils.submitErrorInfo(['Class CostHtml 错误日志:', ...lines].join('\n'));
  }
  return { id, count: parm.dwCount || parm.value || 0, coin: coinTpl?.id ?? 0, name: name ?? '' };
}
