import { neighboursOf } from '#game';

interface Panel {
  openMe(): boolean;
  openFirstPage(): boolean;
}

/** What the doors of a guild lead to. */
interface Neighbours {
  readonly clanBattleManager?: Panel;
  readonly clanBossManager?: Panel;
  readonly clanGuardian?: Panel;
  readonly clanLeaderMan?: Panel & { readonly isOpening: boolean };
  readonly clanNewRedBagManager?: Panel;
  readonly clanSecret?: Panel;
  readonly clanSkillManager?: Panel;
}

export const neighbours = neighboursOf<Neighbours>();
