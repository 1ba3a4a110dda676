import { foesOf, SysRef, standBattle } from '#game';
import { ChlgBookFmtTip } from './ChlgBookFmtTip';

const FIRST = 65246001;

export default {
  ChlgBookField: () => standBattle(FIRST, SysRef.chlgBookField),
  ChlgBookFmtTip: () => ChlgBookFmtTip.getMe().open({ cards: foesOf(FIRST).seats }),
  ChlgBookRecsTip: () => {
    const logs = [3, 5].map((round) => ({ round, fightId: round }));
    SysRef.chlgBookRecsTip.open({ logs });
  },
};
