import { PFApiDravinTT } from './PFApiDravinTT';

/** The Hib channel's mini-game on Douyin. */
export class PfApiTT extends PFApiDravinTT {
  override get pfName(): string {
    return 'Hib_TT';
  }
}
