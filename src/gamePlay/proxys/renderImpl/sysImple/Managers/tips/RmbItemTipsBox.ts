import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { neighboursOf } from '../../neighboursOf';
import { SysRef } from '../../SysRef';
import { CoinType } from '../economy/CoinType';
import { EconomySrv } from '../economy/EconomySrv';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import type { RmbTpl } from '../economy/RmbTpl';
import type { GridItem } from '../grid/GridItem';
import type { IconGrid } from '../grid/IconGrid';
import { MessageBoxCostA } from '../Others/MessageBoxCostA';
import { RmbItemPreview } from './RmbItemPreview';

/** A paid pack that holds the item of a tip. */
interface PackEntry {
  readonly tpl: RmbTpl;
  readonly info: GridItem;
  readonly bought: number;
}

const LIMIT = 598; // 限购：&0&/&1&
const ASK = 352; // 是否花费&0&&1&购买？
/** From here on it is none. */
const NO_LIMIT = 99;

interface Packs {
  readonly activityMan?: { getRechargeTip(id: number, isShowResTip: boolean, isTip: boolean): boolean };
}

/** Shows a pack with its price, and sells it. */
export class RmbItemTipsBox extends Box<PackEntry> {
  override set dataSource(entry: PackEntry) {
    super.dataSource = entry;
    const { bought, info, tpl } = entry;
    this._picture.dataSource = {
      ...info,
      dwCount: tpl.rwd.find(({ dwBaseId }) => dwBaseId === info.dwBaseId)?.dwCount ?? 1,
    };
    this._picture.isFun = true;
    this._picture.clickFunc(() => RmbItemPreview.getMe().open(tpl.rwd));
    this.nodes.name.text = tpl.name;
    const limited = this.nodes.limited;
    limited.visible = tpl.limitCnt < NO_LIMIT;
    limited.innerHTML = StrTools.getLocalText(LIMIT, [bought, tpl.limitCnt]);
    this.nodes.money.label = ReChargeTpl.queryByID(tpl.id)?.name ?? priceOf(tpl);
    this.nodes.money.disabled = this._isSoldOut;
    this.on('click', this, this._buy);
  }

  private get _picture(): IconGrid {
    return this.nodes.itemShow;
  }

  private get _isSoldOut(): boolean {
    const { bought, tpl } = this.dataSource;
    return bought >= tpl.limitCnt;
  }

  private _buy({ target }: PointerInput): void {
    if (target === this._picture || this._isSoldOut) return;
    const { tpl } = this.dataSource;
    const sold = ReChargeTpl.queryByID(tpl.id);
    if (sold) EconomySrv.gotoPrepay(sold, { needMoneyType: 1 });
    else if (tpl.resType && canBuy(tpl.id)) askToPay(tpl);
  }
}

const canBuy = (id: number): boolean => neighboursOf<Packs>().activityMan?.getRechargeTip(id, true, true) ?? true;

const priceOf = ({ resNum = 0, resType = 0 }: RmbTpl): string =>
  resType ? `${StrTools.getCurrencyStr(resNum)}${CoinType.getCoinName(resType)}` : '';

function askToPay({ id, resNum = 0, resType = 0 }: RmbTpl): void {
  MessageBoxCostA.getMe().open({
    desc: StrTools.formatHTML(StrTools.getLocalText(ASK, [resNum, CoinType.getCoinName(resType)]), '#000000', 28),
    costType: resType,
    costNum: resNum,
    useBoxCost1: true,
    fun: () => SysRef.sendRpcNotice('4.54', { index: id, num: 1 }),
  });
}
