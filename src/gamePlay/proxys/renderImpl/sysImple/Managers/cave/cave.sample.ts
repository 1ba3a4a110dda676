import type { Answer } from '#game';
import type { Int64 } from '#netData';
import type { Person, Row } from '#sample';
import { draw, isPlayer, lookOf, oneOf, postOf, randomBelow, sample, speechOf } from '#sample';
import { pbMonsterNestOperate_eErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbMonsterNestOperate_eErrorCode';
import { eOperate, HELP, isSame, JOIN, kindOf, NEST_TEAM, nestKey, realmOf } from './nestRules';

const FUNCTION = 219;
/** Global parameter: fights of a day. */
const FIGHTS = 1347; // 妖兽巢的最多挑战次数
/** Explorations that cost nothing. */
const FREE = 2;
/** How likely the robot that helps strikes within a second. */
const EAGER = 1 / 900;
/** The largest share of a life that one of its blows takes. */
const BLOW = 0.04;
/** Seconds that a killed beast can still be looked at. */
const REMAINS = 1348; // 妖兽被击败后还停留多少秒

interface Harm {
  readonly by: Person;
  damage: number;
  fighttype: number;
  last: number;
}

interface Nest {
  readonly key: number;
  readonly level: Row<'mydb_yaoshoulevel_tbl'>;
  readonly finder: Person;
  /** Who knows of it: all after a share. */
  isShared: boolean;
  endtime: number;
  life: number;
  readonly harms: Harm[];
}

interface Nests {
  last: number;
  seen: number;
  /** When a robot finds its next one: help costs nothing, and each beast pays it. */
  next: number;
  all: Nest[];
}

/** "701133_20|701001_22000" becomes half as many of each. */
const halfOf = (items: string): string =>
  items
    .split('|')
    .map((item) => {
      const [id, count] = item.split('_').map(Number);
      return `${id}_${Math.max(1, Math.floor(count / 2))}`;
    })
    .join('|');

/** Beasts that players find, share and fight together. Robots help, and find some of their own. */
export default sample((player) => {
  const nests = player.everywhere.shared<Nests>('nests', () => ({ last: 0, seen: player.now, next: 0, all: [] }));
  const kinds = player.table('mydb_yaoshoubase_tbl');
  const levels = player.table('mydb_yaoshoulevel_tbl');
  let fought = 0;
  let found = 0;

  const lifeOf = (nest: Nest): number => Number(nest.level['BOSS血量|s']);
  const visible = (): Nest[] =>
    nests.all.filter(
      (nest) =>
        nest.endtime > player.now &&
        (nest.isShared || nest.finder === player || nest.harms.some(({ by }) => by === player)),
    );
  const harmOf = ({ by, damage, fighttype, last }: Harm) => ({
    playerid: by.id,
    damage,
    fighttype,
    lastfighttime: last,
  });
  const shown = ({ endtime, finder, key, level, life }: Nest) => ({
    onlyid: key,
    bossid: level['id|d'],
    realm: level['境界|d'],
    hardlv: level['难度|d'],
    endtime,
    finder: finder.id,
    nowhp: life,
  });
  const state = () => ({
    playerinfo: { fightcount: player.setting(FIGHTS) - fought, freefindcount: Math.max(0, FREE - found) },
    fightboss: visible().map((nest) => {
      const own = nest.harms.find(({ by }) => by === player);
      return { boss: shown(nest), info: own ? harmOf(own) : null };
    }),
  });
  const answer = (operate: number, more: Answer<'32.33'> = {}) =>
    player.send('32.33', { operate, playerid: player.id, ...state(), ...more });
  const refuse = (operate: number, ret: number) => player.send('32.33', { operate, ret, playerid: player.id });
  const see = (nest: Nest) => {
    const info = nest.harms.map((harm) => {
      const { by } = harm;
      const { frame: headFrameId, id: onlyId, level: lev, name: szName, title: titleId } = by;
      const headId = lookOf(player, by);
      return {
        damage: harmOf(harm),
        info: { onlyId, szName, lev, headId, headFrameId, bodyId: by.body ?? headId, titleId },
      };
    });
    return { showboss: { boss: shown(nest), info } };
  };
  const nestOf = (key: Int64): Nest | undefined => nests.all.find((nest) => isSame(nest.key, key));

  const rowOf = ({ level }: Nest) =>
    kinds.find((row) => row['id|d'] === level['id|d'] && row['境界|d'] === level['境界|d'])!;
  /** All who fought share what it kept: helpers half of it. Who found it has a gift of their own, even if others were faster. */
  const fall = (nest: Nest): void => {
    nest.endtime = player.now + player.setting(REMAINS);
    const prize = nest.level['奖励预览|s'];
    const own = rowOf(nest);
    for (const by of new Set([nest.finder, ...nest.harms.map((harm) => harm.by)])) {
      if (!isPlayer(by)) continue;
      const harm = nest.harms.find((each) => each.by === by);
      const share = harm && (harm.fighttype === HELP ? halfOf(prize) : prize);
      postOf(player).send(by, {
        title: `${own['名字|s']}已击败`,
        text: harm ? '巢里剩下的东西，按出力的人头分好了。' : '你找到的妖兽被同道打退了，这是寻巢人的那一份。',
        items: [share, by === nest.finder && own['奖励预览|s']].filter(Boolean).join('|'),
      });
    }
  };
  /** Its time is up, and it still stands: who has fought it gets half, also those who are still at it. */
  const leave = (nest: Nest): void => {
    // A last blow that comes later doesn't bring it down again.
    nest.life = 0;
    for (const { by } of nest.harms)
      if (isPlayer(by))
        postOf(player).send(by, {
          title: `${rowOf(nest)['名字|s']}离开了`,
          text: '它没等到最后一下，带着伤走了。掉下来的东西归出过力的人。',
          items: halfOf(nest.level['奖励预览|s']),
        });
  };
  /** Whoever fights has a share, even if the beast falls to others meanwhile. */
  const enter = (nest: Nest, by: Person, fighttype: number): Harm => {
    const harm = nest.harms.find((each) => each.by === by) ?? { by, damage: 0, fighttype, last: 0 };
    if (!nest.harms.includes(harm)) nest.harms.push(harm);
    harm.last = player.now;
    return harm;
  };
  const hurt = (nest: Nest, by: Person, damage: number, fighttype: number): void => {
    const harm = enter(nest, by, fighttype);
    // It falls once.
    if (!nest.life) return;
    const taken = Math.min(nest.life, Math.round(damage));
    harm.damage += taken;
    if (isPlayer(by) && taken) by.did('nestHarm', taken);
    nest.life -= taken;
    if (!nest.life) fall(nest);
  };
  const appear = (finder: Person, row: Row<'mydb_yaoshoubase_tbl'>): Nest => {
    const chances = row['难度随机|s'].split('|').map((chance) => {
      const [item, weight] = chance.split('_').map(Number);
      return { item, weight, count: 1 };
    });
    const { item: hard } = draw(chances, Math.random());
    const kind = row['id|d'];
    const realm = row['境界|d'];
    const level = levels.find((each) => each['id|d'] === kind && each['境界|d'] === realm && each['难度|d'] === hard)!;
    const nest: Nest = {
      key: nestKey(++nests.last, kind, realm),
      level,
      finder,
      isShared: !isPlayer(finder),
      harms: [],
      endtime: player.now + level['副本限时|d'],
      life: Number(level['BOSS血量|s']),
    };
    nests.all.push(nest);
    return nest;
  };

  /** "1_6|2_10": the star of a hero, the day of the server. */
  const meets = (conditions: string): boolean =>
    conditions
      .split('|')
      .map((pair) => pair.split('_').map(Number))
      .every(([kind, value]) => (kind === 1 ? player.done('heroStar') >= value : player.serverDay > value));
  const find = (bossid: number, realm: number): number => {
    const row = kinds.find((each) => each['id|d'] === bossid && each['境界|d'] === realm);
    if (!row) return Code.ERR_NoData;
    if (!meets(row['境界解锁条件|s'])) return Code.ERR_BossUnlock;
    if (nests.all.some((nest) => nest.finder === player && kindOf(nest.key) === bossid && realmOf(nest.key) === realm))
      return Code.ERR_SameBoss;
    if (row['开启免费|d'] && found < FREE) found++;
    else if (!player.pay(row['探索道具|s'])) return Code.ERR_NoItem;
    answer(eOperate.FindBoss, see(appear(player, row)));
    return 0;
  };

  const fight = (nest: Nest | undefined, type: number): number => {
    if (!nest || nest.life <= 0 || nest.endtime <= player.now) return Code.ERR_NoBoss;
    const own = nest.harms.find(({ by }) => by === player);
    if (own && own.last + nest.level['战斗冷却时间|d'] > player.now) return Code.ERR_CoolTime;
    if (!own && nest.harms.length >= nest.level['参战人数上限|d']) return Code.ERR_JoinMax;
    if (!player.teams[0].infos.length && !player.teams[NEST_TEAM].infos.length) return Code.ERR_Formation;
    // Nobody helps themselves.
    const isHelp = type === HELP && nest.finder !== player;
    if (!own && !meets(rowOf(nest)[isHelp ? '协战条件|s' : '境界解锁条件|s'])) return Code.ERR_BossUnlock;
    // Whoever is in it already fights on without paying again, and help is free.
    if (!own && !isHelp && fought < player.setting(FIGHTS)) fought++;
    else if (!own && !isHelp && !player.pay(nest.level['参战消耗|s'])) return Code.ERR_JoinNum;
    const left = nest.life / lifeOf(nest);
    const { harm, record } = player.battle({
      insid: nest.level['副本id|d'],
      team: NEST_TEAM,
      foeLives: new Map([[0, left]]),
    });
    const fighttype = own?.fighttype ?? (isHelp ? HELP : JOIN);
    enter(nest, player, fighttype);
    player.play(record, () => {
      hurt(nest, player, harm, fighttype);
      return { tell: () => answer(eOperate.SeeBoss, see(nest)) };
    });
    return 0;
  };

  const share = (nest: Nest | undefined, channel: number): number => {
    if (!nest) return Code.ERR_NoBoss;
    if (nest.finder !== player) return Code.ERR_NotFinder;
    const hard = nest.level['难度文字|s'];
    const realm = nest.level['境界文字|s'];
    const name = kinds.find((row) => row['id|d'] === nest.level['id|d'])!['名字|s'];
    const text = `我发现了${hard}难度的${realm}${name}，快来助我一臂之力。`;
    if (speechOf(player).get(player)?.(channel, text, { chatspecialtype: 4, i64parm1: nest.key })) nest.isShared = true;
    answer(eOperate.ShareBoss, see(nest));
    return 0;
  };

  /** Whoever comes first in a second moves all nests on. */
  const goOn = (): void => {
    const passed = Math.max(0, player.now - nests.seen);
    nests.seen = player.now;
    for (const nest of nests.all) if (nest.endtime <= player.now && nest.life > 0) leave(nest);
    nests.all = nests.all.filter(({ endtime }) => endtime > player.now);
    const anybody = () => oneOf(player.robots);
    const comes = Math.random() < 1 - (1 - EAGER) ** passed;
    // Not before the last one would have left, however soon that fell.
    if (player.now >= nests.next) nests.next = appear(anybody(), kinds[randomBelow(3) * 5]).endtime;
    if (!comes) return;
    // Half of the places stay for players: who has found it may come last.
    for (const nest of nests.all.filter(({ isShared, life }) => isShared && life > 0))
      if (2 * nest.harms.length < nest.level['参战人数上限|d'])
        hurt(nest, anybody(), lifeOf(nest) * BLOW * Math.random(), HELP);
  };

  return {
    opensWith: FUNCTION,
    login: () => {
      goOn();
      answer(eOperate.Login);
    },
    newDay: () => {
      fought = found = 0;
      answer(eOperate.Login);
    },
    passes: goOn,
    '32.33': ({ bossid, bossonlyid, commonval, fighttype, operate, realm }) => {
      goOn();
      const nest = nestOf(bossonlyid);
      const refusal = (): number => {
        if (operate === eOperate.FindBoss) return find(bossid, realm);
        if (operate === eOperate.Fight) return fight(nest, fighttype);
        if (operate === eOperate.ShareBoss) return share(nest, Number(commonval));
        if (operate === eOperate.SeeBoss && !nest) return Code.ERR_NoBoss;
        answer(operate, nest && operate === eOperate.SeeBoss ? see(nest) : {});
        return 0;
      };
      const ret = refusal();
      if (ret) refuse(operate, ret);
    },
  };
});
