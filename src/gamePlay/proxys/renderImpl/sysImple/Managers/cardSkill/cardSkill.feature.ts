import { feature } from '#game';
import { CardSkill } from './CardSkill';

/** Heroes: skills (绝学) that a hero learns besides its own. */
export default feature({ managers: { cardSkill: CardSkill } });
