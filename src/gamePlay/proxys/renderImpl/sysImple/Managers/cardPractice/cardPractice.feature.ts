import { feature } from '#game';
import { CardPracField } from './CardPracField';
import { CardPractice } from './CardPractice';

export default feature({ managers: { cardPrac: CardPractice, cardPracField: CardPracField } });
