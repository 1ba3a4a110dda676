/*
 * Offers the follow reward where the host can follow; once it is claimed, the entry stays, with
 * its button disabled, unless followDisAfterRwd is set.
 */
import { BtnID } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { gzylUI } from '#views';
import { HostPerk } from './HostPerk';

/** A reward for following the channel's account. */
export class FollowManager extends HostPerk {
  constructor() {
    super(gzylUI);
  }
  protected get reward(): number {
    return 10;
  }
  protected get button(): number {
    return BtnID.FOLLOW;
  }
  protected isOffered(isGot: boolean): boolean {
    const { canFollow, followDisAfterRwd } = PfApi.getMe();
    return canFollow && !(isGot && followDisAfterRwd);
  }
}
