import { feature } from '#game';
import { CardSkill } from './CardSkill';

export default feature({ managers: { cardSkill: CardSkill } });
