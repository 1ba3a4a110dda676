import { BtnID } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { scylUI } from '#views';
import { HostPerk } from './HostPerk';

/** A reward for keeping the game among the host's favourites. */
export class FavouriteManager extends HostPerk {
  constructor() {
    super(scylUI);
  }
  protected get reward(): number {
    return 9;
  }
  protected get button(): number {
    return BtnID.ADD_FAV;
  }
  protected isOffered(isGot: boolean): boolean {
    return PfApi.getMe().canAddFav && !isGot;
  }
}
