import { feature } from '#game';
import { OwnHeroes } from './OwnHeroes';

export default feature({ managers: { ownHeroes: OwnHeroes } });
