import { single } from '#src/kelto/framework/single';
import type { AnyCard } from './Card';
import { Heroes } from './Heroes';
import type { WornSkin } from './neighbours';
import { neighbours } from './neighbours';

/** Only the player's own heroes wear what the player owns. */
const skinOf = ({ OnlyID, Tpl }: AnyCard): WornSkin | null =>
  (single(Heroes).has(OnlyID) && neighbours.cardFeatureTip?.getFashionTpl(Tpl)) || null;

/** Its picture in panels; none for a hero that only newer clients know. */
export const pictureOf = (card: AnyCard): string =>
  card.Tpl ? `${skinOf(card)?.res || card.Tpl.pic || `card_${card.Tpl.uiModel}`}.png` : '';

/** Its figure in battles and line-ups. */
export const modelOf = (card: AnyCard): number => skinOf(card)?.modelScene || (card.Tpl?.sceneModel ?? 0);

/** Its figure in panels. */
export const panelModelOf = (card: AnyCard): number => skinOf(card)?.modelUI || (card.Tpl?.uiModel ?? 0);
