import { sample } from '#sample';
import { LadderQuery } from './ladderRules';
import { Challenges } from './rungs/Challenges';
import { Climber } from './rungs/Climber';
import { Rungs } from './rungs/Rungs';

/** A list of ranks that are taken from each other. */
export default sample((player) => {
  const rungs = new Rungs(player);
  const climber = new Climber(player, rungs);
  const challenges = new Challenges(player, rungs, climber);
  return {
    opensWith: 15, // 论剑台
    login: rungs.reports.news.login,
    newDay: (isNewWeek) => {
      Object.assign(climber.today, { votetime: 0, fighttime: 0, fightbuytime: 0 });
      if (isNewWeek) climber.reward(rungs.rankOf(player.id), '特殊奖励显示|s');
      climber.settle();
    },
    passes: () => climber.settle(),
    '31.20': ({ parm1, parm2, parm3, querytype }) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [LadderQuery.QT_UI]: () => climber.open(),
        [LadderQuery.QT_FIGHT]: () => challenges.fight(parm1, Number(parm3) ? parm3 : parm2),
        [LadderQuery.QT_REFRESH]: () => climber.renewTargets(),
        [LadderQuery.QT_BUYTIME]: () => {
          player.send('31.30', { thecode: climber.buy() });
          player.send('31.22', climber.counts);
        },
        [LadderQuery.QT_VOTE]: () => {
          player.send('31.31', { thecode: climber.like(parm3) });
          player.send('31.36', { heros: climber.heros });
          player.send('31.22', climber.counts);
        },
      };
      answers[querytype]?.();
    },
  };
});
