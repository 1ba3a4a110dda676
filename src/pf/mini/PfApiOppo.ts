import { PFApiPelkRPK } from './PFApiPelkRPK';

/** The Hib channel on quick-game hosts. */
export class PfApiOppo extends PFApiPelkRPK {
  constructor() {
    super('Hib_OPPO');
  }
}
