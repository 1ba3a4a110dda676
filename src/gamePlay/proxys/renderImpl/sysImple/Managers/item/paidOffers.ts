import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { neighboursOf } from '../../neighboursOf';
import { RmbTpl } from '../economy/RmbTpl';

/** Who keeps the purchases, as soon as there is one. */
interface Purchases {
  readonly activityMan?: { readonly chargeData: Readonly<Record<number, { readonly boughttimes: number }>> };
}

/** How often the player has bought a pack. */
export const boughtTimes = (packId: number): number =>
  neighboursOf<Purchases>().activityMan?.chargeData[packId]?.boughttimes ?? 0;

/** Packs that are offered to whoever lacks the item; those for money only where players can pay. */
export const packsWith = (itemId: number): RmbTpl[] =>
  TplTable.getTbl(RmbTpl)
    .getFlattenList()
    .filter(({ isOffered, itemIDArr }) => itemIDArr.includes(itemId) && isOffered);

export const canBuyAny = (packs: readonly RmbTpl[]): boolean =>
  packs.some(({ id, limitCnt, vip }) => boughtTimes(id) < limitCnt && MyLogicData.VipLev >= vip);
