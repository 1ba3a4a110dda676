import type { ICmdCustomizer } from '#game';
import type { pbTeamRaceReturnMemberView } from '#netData';
import { DisInfoCus } from './DisInfoCus';

/** Somebody out of a ranking of teams, shown like any other player. */
export class MemberViewCus implements ICmdCustomizer {
  customizeBody({ display, ...view }: pbTeamRaceReturnMemberView) {
    return { ...view, display: display && new DisInfoCus().customizeBody(display) };
  }
}
