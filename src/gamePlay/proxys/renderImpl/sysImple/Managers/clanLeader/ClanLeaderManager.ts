import { PageFrame } from '#game';
import { clanLeaderUI } from '#views';

/** The window around the chieftain and the auction of what it leaves. */
export class ClanLeaderManager extends PageFrame<clanLeaderUI> {
  protected override readonly bar = 'tabLeaderMarket';
  /** Null until a guild has fought the chieftain. */
  readonly dailyClanBossSync: { readonly totalClanJoin: number } | null = null;

  constructor() {
    super(clanLeaderUI);
  }
}
