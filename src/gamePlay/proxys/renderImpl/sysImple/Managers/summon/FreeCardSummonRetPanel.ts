import { SummonRetPanel } from './SummonRetPanel';

/** The ten that the player has kept. */
export class FreeCardSummonRetPanel extends SummonRetPanel {}
