/*
 * Answers the tower's messages for one player. Each player gets a run, a team and a help desk,
 * which share the run's state, and the handlers pass requests on to them and send back their
 * codes. The season is checked on login, on a new day and as time passes, because a new one
 * empties the team and the help desk before the client is told anything.
 */
import type { Answers } from '#sample';
import { sample, towerOf } from '#sample';
import { Climbers } from './Climbers';
import { HelpBoard } from './HelpBoard';
import { ASSISTS, HelpDesk } from './HelpDesk';
import { HERO_COIN, PagodaAsk, PLAYS } from './pagodaRules';
import { RunTeam } from './RunTeam';
import { fighterOf, skillsOf } from './runFighters';
import { TowerRun } from './TowerRun';

const FUNCTION = 119;

/** A season in the tower: heroes of its own, a floor at a time, and hands for those who are stuck. */
export default sample((player): Answers => {
  const run = new TowerRun(player);
  const team = new RunTeam(player, run);
  const help = new HelpDesk(player, run, team);
  const contest = towerOf(player);
  contest.season = () => Climbers.season(player);
  // Lends the run to the contest. The functions read season and line-up at the time of the call,
  // which matters because both are replaced during a run.
  contest.runs.set(player, {
    season: () => run.season,
    line: () => team.line,
    heroes: run.shop.bag,
    // Choices from the contest pass through known as well, so barred skills become 0 there too.
    skillsOf: (hero, chosen) => skillsOf(player, hero, team.known(chosen)),
    fighterOf: (hero, place, chosen) => fighterOf(player, hero, place, team.known(chosen)),
  });
  run.board.readers.set(player, () => help.tell());
  const tellAll = (): void => {
    player.send('31.177', { heros: [...run.shop.bag.values()] });
    team.tellTeam();
    team.tellSkills();
    team.tellPlans();
    run.tellShop();
    help.tell();
    run.tellInfo();
  };
  const turn = (): void => {
    // run.turn settles the old season and resets the run, and it says true once per season; the
    // steps below depend on that reset having happened.
    if (!run.turn()) return;
    team.disband();
    help.clear();
    tellAll();
  };
  const views: Readonly<Record<number, () => void>> = {
    [PagodaAsk.INFO]: () => run.tellInfo(),
    [PagodaAsk.SHOP]: () => run.tellShop(),
    [PagodaAsk.ASSISTS]: () => help.tell(),
    [PagodaAsk.RANK]: () => run.tellRanks(),
  };
  return {
    opensWith: FUNCTION,
    login: () => {
      turn();
      tellAll();
    },
    newDay: () => {
      // Help that came while the player was away takes a try of the day before, and counts for its season.
      help.helpByRobot();
      // Has to follow the help above: turn sets the floor back to 0, and help after it would count
      // for the new season.
      turn();
      // Refilled after the help, which has taken its try from the old day's plays.
      run.plays = PLAYS;
      help.assists = ASSISTS;
      run.shop.newDay();
      tellAll();
    },
    ends: () => {
      run.climbers.drop(player);
      run.board.drop(player.id);
    },
    passes: () => {
      turn();
      // tellInfo stores what it told in run.runs, so opening or closing is sent once and not on
      // each pass.
      if (run.runs !== run.now.isOpen) run.tellInfo();
      if (run.shop.catchUp()) run.tellShop();
      if (help.shift !== HelpBoard.shiftAt(player.now)) help.tell();
      help.helpByRobot();
    },
    // Hero coins are kept by the run's shop and not by the player's bag.
    hasPlaceFor: (item) => item === HERO_COIN,
    keeps: (_, count) => {
      run.shop.coins += count;
      run.tellShop();
    },
    '31.173': ({ nType, parm1 }) => {
      const deeds: Readonly<Record<number, () => number>> = {
        [PagodaAsk.CHALLENGE]: () => team.challenge(),
        [PagodaAsk.ASSIST]: () => help.assist(parm1),
        [PagodaAsk.HELP_ME]: () => help.ask(),
      };
      // The deed runs before the view. Types without a deed give undefined, and neither that nor 0
      // sends a result.
      const code = deeds[nType]?.();
      views[nType]?.();
      if (code) player.result('31.173', code);
    },
    '31.178': ({ godweapon, infos, zhenfatype }) => {
      // Entries without a card vanish here, and setTeam then refuses the line-up as too short.
      const ids = infos.flatMap(({ card }) => card?.onlyid ?? []);
      player.result('31.173', team.setTeam(ids, zhenfatype, godweapon));
    },
    '31.179': ({ names, skills: pages }) => {
      team.keepPlans(
        pages.map(({ skillid }) => skillid),
        names,
      );
    },
    '31.180': ({ ntype, parms }) => player.result('31.180', team.trade(ntype, parms)),
    '31.182': ({ skills: chosen }) => {
      player.result('31.173', team.setSkills(chosen.map(({ skillid }) => skillid)));
    },
  };
});
