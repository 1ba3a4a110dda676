import type { Card } from '#game';
import { CardTool, Duty, StrTools } from '#game';
import { CardShangZhenType } from './CardShangZhenType';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandCardTpl } from './HomeLandCardTpl';
import { HomeLandTools } from './HomeLandTools';
import type { PetView } from './neighbours';
import { neighbours } from './neighbours';

/** What the button of a candidate does. */
export const Offer = { PLACE: 0, REMOVE: 1, MOVE: 2 } as const;

/** Somebody who can work in a building. */
export interface Candidate {
  readonly isCard: boolean;
  readonly info: Card | PetView;
  readonly tpl: HomeLandCardTpl;
  readonly isShowBth: (typeof Offer)[keyof typeof Offer];
  /** Is busy somewhere, mostly in the building of this name. */
  readonly showType: boolean;
  readonly name: string;
  /** The building that is asked about, and the place there. */
  readonly buildType: number;
  readonly index: number;
  readonly desc: string;
}

export const idOf = ({ info }: Pick<Candidate, 'info'>): number => ('OnlyID' in info ? info.OnlyID : info.sign);

/** Who could work there: first whoever has this place, then the free ones, the best first. */
export function candidatesFor(type: number, place: number): Candidate[] {
  const appear = HomeLandBuildTpl.lastOf(type)?.appear ?? 0;
  const isCard = appear === CardShangZhenType.HERO;
  const all: readonly (Card | PetView)[] = isCard ? CardTool.getCards() : (neighbours.pet?.pets ?? []);
  const found = all.flatMap((info): Candidate[] => {
    const tpl = HomeLandCardTpl.queryBy(appear, 'OnlyID' in info ? info.Star : info.star);
    if (!tpl?.isAppear) return [];
    const id = idOf({ info });
    const at = HomeLandTools.getallBuildingInfoByType(id, appear);
    const duty = 'OnlyID' in info && at < 0 ? info.dutyFor('workAtHome') : 0;
    const isHere = at === type && Number(HomeLandTools.getBuildIngByPos(type, place, appear)?.itemid) === id;
    return [
      {
        isCard,
        info,
        tpl,
        isShowBth: isHere ? Offer.REMOVE : at >= 0 || duty ? Offer.MOVE : Offer.PLACE,
        showType: at >= 0 || duty !== 0,
        name: duty ? (duty === Duty.ON_LAND ? '领地' : '转换') : (HomeLandBuildTpl.lastOf(at)?.name ?? ''),
        buildType: type,
        index: place,
        desc: StrTools.formatHTML(isCard ? findsMore(tpl, type) : (tpl.descs[0] ?? ''), '#5A5A5A', 20),
      },
    ];
  });
  const order = [Offer.REMOVE, Offer.PLACE, Offer.MOVE] as readonly number[];
  return found.sort(
    (a, b) => order.indexOf(a.isShowBth) - order.indexOf(b.isShowBth) || b.tpl.efficiency - a.tpl.efficiency,
  );
}

/** What heroes add besides the output, which stands above. */
function findsMore({ specialEfficiency }: HomeLandCardTpl, type: number): string {
  const rate = specialEfficiency.find(([building]) => building === type)?.[1] ?? 0;
  return rate ? `额外发现的概率提高{c:2cb48b ${rate / 100}%}` : '';
}
