import { CardStarItemTpl } from '../card/tpl/CardStarItemTpl';
import { CardTpl } from '../card/tpl/CardTpl';
import { CardCamp } from '../card/type/CardCamp';
import { CardLibraTpl } from '../cardLibrary/CardLibraTpl';
import { ItemType } from '../item/ItemType';
import type { GridItem } from './GridItem';

const NO_CAMP = -1;

/** The flag of the hero, or of the camp, that an item belongs to; '' for others. */
export function campFlagOf(item: GridItem): string {
  const { baseInfo } = item;
  if (!baseInfo) return '';
  if (ItemType.isCard(item)) {
    const hero = CardTpl.queryByID(baseInfo.cardID);
    return flagOf(hero?.camp ?? item.camp ?? NO_CAMP, CardLibraTpl.getCardLibInfoBySign(hero?.sign ?? 0));
  }
  if (baseInfo.cardCamp === NO_CAMP) return '';
  return flagOf(baseInfo.cardCamp, CardLibraTpl.getCardLibInfoByDebrisId(baseInfo.id));
}

export const heroFlag = ({ camp = NO_CAMP, sign = 0 }: Partial<Pick<CardTpl, 'camp' | 'sign'>>): string =>
  flagOf(camp, CardLibraTpl.getCardLibInfoBySign(sign));

const flagOf = (camp: number, shown: CardLibraTpl | null): string =>
  CardCamp.getGridFlagRes(camp, shown?.isSupreme === 1, Boolean(shown?.spBaseSign));

/** Of the hero that an item holds, composes or stands in for; 0 for others. */
export function heroStarOf({ baseInfo, dwBaseId, fragTpl }: GridItem): number {
  if (fragTpl) return fragTpl.starNum;
  if (baseInfo?.cardID) return CardTpl.queryByID(baseInfo.cardID)?.star ?? 0;
  return CardStarItemTpl.queryByID(dwBaseId)?.star ?? 0;
}
