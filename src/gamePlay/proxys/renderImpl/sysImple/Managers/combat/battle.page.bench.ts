import { mainLoop, sounds } from '#engine';
import { CretType, SysRef } from '#game';
import { BareScene } from '#src/engine/render/BareScene';
import { enterGame, skipGraphicsCard, until } from '#test/walk/enter';
import type { FightRecord } from './FightRecord';

const HEROES = [100105, 100405, 200305, 301205, 100305, 200505];
const TURNS = 40;
const STEP = 16;
/** The browser still compiles both sides for so many frames. */
const WARM_UP = 600;
const ROUNDS = 9;
const FRAMES = 250;
const LIFE = 1_000_000;
/** One in so many blows is critical. */
const CRITICAL = 6;

/** Frames of a battle of twelve, each blow with its numbers and effects, against the libraries alone showing the same. */
export default async function benchBattle(): Promise<{ name: string; ratio: number; goal: number }[]> {
  await enterGame();
  SysRef.combatChlgManager.handleChlgCombat(record(), true);
  await until(() => SysRef.stageField.round > 0);
  const step = mainLoop.step.bind(mainLoop);
  // From now on frames come from here alone.
  mainLoop.step = () => {};
  skipGraphicsCard();
  sounds.playSound = () => null as never;
  const bare = await BareScene.make(STEP);
  /** Both sides by turns, so that a slower moment of the machine hits both. */
  const compare = async (frames: number): Promise<number> => {
    const times = { ours: 0, bare: 0 };
    for (let frame = 0; frame < frames; frame++) {
      const start = performance.now();
      step(STEP);
      times.ours += performance.now() - start;
      times.bare += bare.follow();
      // Messages come in, and what was thrown away is collected.
      if (frame % 100 === 0) await new Promise((done) => setTimeout(done, 0));
    }
    return times.ours / times.bare;
  };
  await compare(WARM_UP);
  const ratios: number[] = [];
  for (let round = 0; round < ROUNDS; round++) ratios.push(await compare(FRAMES));
  const ratio = ratios.sort((a, b) => a - b)[ROUNDS >> 1];
  return [{ name: 'A battle of twelve against the libraries alone', ratio, goal: 1.25 }];
}

/** Everyone strikes all six of the other side, again and again. */
function record(): FightRecord {
  const carobjs = Array.from({ length: 12 }, (_, i) => {
    const cardid = HEROES[i % 6];
    const feature = [CretType.getTpl(cardid)!.sceneModel, 0, 0, 0];
    const place = { tmpid: i + 1, cardpos: i % 6, isplayerteam: i < 6 };
    return { ...place, cardid, cardlev: 50, feature, nowhp: LIFE, maxhp: LIFE, xsenergy: 5000, star: 5, task: 1 };
  });
  const lives = new Map(carobjs.map(({ tmpid }) => [tmpid, LIFE]));
  let blows = 0;
  const hit = (tmpid: number, attackertmpid: number) => {
    const finalhp = lives.get(tmpid)! - 500;
    lives.set(tmpid, finalhp);
    const damagemask = blows++ % CRITICAL ? 1 : 4;
    const rest = { elechangehp: 0, effecttype: 0, shield: 0, xsshield: 0, xsenergy: 5000, relive: 0 };
    return { specialeffects: [], maineffect: { tmpid, attackertmpid, changehp: -500, finalhp, damagemask, ...rest } };
  };
  const actions = () =>
    carobjs.map(({ feature, isplayerteam, tmpid }, i) => {
      const targets = carobjs.filter((other) => other.isplayerteam !== isplayerteam);
      const castskills = {
        skillid: feature[0] * 10 + 1 + (i % 2),
        skilllv: 1,
        targets: targets.map((target) => hit(target.tmpid, tmpid)),
      };
      return { tmpid, actiontype: 0, switchs: [], xsenergyfinal: 5000, castskills };
    });
  const sides = { leftgs: [], rightgs: [], leftvip: [], rightvip: [], leftcamps: [], rightcamps: [] };
  const rounds = Array.from({ length: TURNS }, () => ({
    statuseffects: [],
    xsenergychanges: [],
    leftElixir: 0,
    rightElixir: 0,
    allaction: { actions: actions() },
  }));
  const names = { attackername: '左', targetname: '右' };
  return { ver: 0, insid: 1001, carobjs, backobjs: [], beautys: [], rounds, ...sides, ...names } as never;
}
