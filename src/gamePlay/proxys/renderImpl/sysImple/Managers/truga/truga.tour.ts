/*
 * Brings up the contest's pages one by one for a tour, under the names of their classes. The
 * bracket and the ranking show what the server has, while the pairing and the quiz get invented
 * data and so can be shown at any time of the week.
 */
import { SysRef, standBattle } from '#game';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { TrugaQuiz } from './TrugaQuiz';
import { TrugaRacePanel } from './TrugaRacePanel';
import { TrugaRank } from './TrugaRank';
import { TrugaTop64 } from './TrugaTop64';
import { TrugaAsk } from './trugaRules';

/** The last contest, group by group. */
async function bracket(): Promise<void> {
  await opened(TrugaTop64.getMe());
  await pause(300);
}

/** Two who meet: most of the week there are none to be seen. */
function pairing() {
  // One hero stands in all six places of both camps.
  const hero = { cardid: 100110, cardlev: 80 };
  const camp = (name: string) => {
    const fightobjs = [0, 1, 2, 3, 4, 5].map((fightpos) => ({ ...hero, fightpos, iscrystalslothero: 0 }));
    const shown = { level: 80, fightscore: 480_000, racerank: 0, zhenfatype: 1, headid: 1, headframeid: 0 };
    return { robot: true, platid: 1, playerinfo: { ...shown, name, onlyid: 0, fightobjs, sex: 0, arena: false } };
  };
  const place = { stage: 1, round: 2, group: 0, roundstage: 2, secVal: 600, battleTmpId: 1, fightId: 0 };
  const briefinginfo = { ...place, leftPlayer: camp('守灯的老鹤'), rightPlayer: camp('缺觉的鹿鸣') };
  // Side 2: no guess has been made, so the quiz can still offer both.
  return { ullOnlyId: 0, briefinginfo, myside: 2 };
}

export default {
  TurgaField: () => standBattle(65_502_047, SysRef.trugaField),
  TrugaTop64: bracket,
  // The request goes out first and the panel opens later, so this waits until it is open.
  TrugaRank: async () => {
    SysRef.sendRpcNotice('31.188', { nType: TrugaAsk.RANK });
    await until(() => TrugaRank.getMe().isOpen);
  },
  TrugaRacePanel: () =>
    TrugaRacePanel.getMe().showPanel({ ...pairing(), winside: 0, rounds: 7, roundmax: 15 } as never),
  TrugaQuiz: () => {
    // No stakes on either side, and a winner of 2 keeps the result open.
    const none = { leftval: 0, rightval: 0, nResVal: 0, nNewResVal: 0 };
    TrugaQuiz.getMe().showPanel({ ...none, ...pairing(), winside: 2 });
  },
};
