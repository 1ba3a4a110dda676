/*
 * Answers the contest's requests for one player, from a cup and the line-ups that it fights with.
 * "31.188" is spread over the answers by its type, while changes of heroes or skills go through
 * only as long as the cup is in its preparation. As time passes, the cup is followed before the
 * line-ups, and each sends only what has changed.
 */
import { sample, towerOf } from '#sample';
import { TrugaCup } from './crown/TrugaCup';
import { TrugaLines } from './crown/TrugaLines';
import { TrugaAsk } from './trugaRules';

/** Code of "31.201" and "31.202" while line-ups can't change. */
const TOO_LATE = 1;

/** The heroes of the overlord tower fight for the crown of each week. */
export default sample((player) => {
  const lines = new TrugaLines(player);
  const crown = new TrugaCup(player, lines);
  towerOf(player).settle = () => crown.cup.turn();
  // By the type that was asked for; a type without an entry gets no answer. Group requests carry
  // the group first, while the desk wants the stage first.
  const answers: Readonly<Record<number, (one: number, two: number) => void>> = {
    [TrugaAsk.MAIN]: () => crown.tellMain(),
    [TrugaAsk.REPORTS]: () => player.send('31.186', { ullOnlyId: player.id, infos: crown.desk.reports }),
    [TrugaAsk.GUESSES]: () => player.send('31.192', { ullOnlyId: player.id, logs: crown.desk.guesses }),
    [TrugaAsk.RANK]: () => player.send('31.194', { ullOnlyId: player.id, rankInfos: crown.desk.ranking }),
    [TrugaAsk.TOP]: () => player.send('31.189', crown.desk.tops),
    [TrugaAsk.GROUP]: (group, stage) => player.send('31.187', crown.desk.group(stage, group)),
    [TrugaAsk.OWN]: () => crown.tellCell(),
    [TrugaAsk.CELL]: (id) => crown.tellCell(id),
    [TrugaAsk.GUESS]: () => crown.tellGuess(),
  };
  return {
    login: () => {
      crown.login();
      lines.tell();
    },
    newDay: () => {
      crown.desk.newDay();
      lines.tell();
    },
    passes: () => {
      crown.follow();
      lines.follow();
    },
    '31.188': ({ nParm1, nParm2, nType }) => answers[nType]?.(nParm1, nParm2),
    '31.193': ({ battleTmpId, side }) => crown.bet(battleTmpId, side),
    '31.201': ({ infos, zhenfatype }) => {
      // A place without a card gives undefined and stays in the list; setHeroes then drops the
      // whole line-up if fewer than six heroes are found.
      const heroes = infos.map(({ card }) => card?.onlyid);
      if (crown.mayChange()) lines.setHeroes(heroes, zhenfatype);
      else player.result('31.201', TOO_LATE);
    },
    '31.202': ({ skills }) => {
      // The skills come by place, so they belong to the heroes that the server has at this moment.
      if (crown.mayChange()) lines.setSkills(skills.map(({ skillid }) => skillid));
      else player.result('31.202', TOO_LATE);
    },
  };
});
