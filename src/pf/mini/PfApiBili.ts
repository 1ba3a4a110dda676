import { PFApiPelkRPK } from './PFApiPelkRPK';

/** The Hib channel on the quick-game host of Bilibili. */
export class PfApiBili extends PFApiPelkRPK {
  constructor() {
    super('Hib_BILI');
  }
}
