import { feature } from '#game';
import { CardPracField } from './CardPracField';
import { CardPractice } from './CardPractice';

/** Battles: stages (历练) that lend the player their heroes, a chapter a day. */
export default feature({ managers: { cardPrac: CardPractice, cardPracField: CardPracField } });
