import type { Deed } from '#sample';
import { EmClanRet, guildsOf, Payment, sample, tellRet, wokenOf } from '#sample';

const STAR_UP = 1;
/** What wakes them, as the table numbers it. */
const deeds: Readonly<Record<number, Deed>> = {
  1: 'guildDonate',
  2: 'guildTask',
  3: 'guildBoss',
  4: 'guildAssist',
  5: 'arenaWin',
  6: 'friendGift',
};

interface Spirit {
  readonly id: number;
  level: number;
  star: number;
  /** Awake until this second. */
  until: number;
}

/** Every member has all guardians; what they do for the guild wakes them. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const payment = new Payment(player);
  const levels = player.table('mydb_ClanMonsterBase_tbl');
  const stars = player.table('mydb_ClanMonsterShengxing_tbl');
  const spirits = [...new Set(levels.map((row) => row['ID|d']))].map(
    (id): Spirit => ({ id, level: 0, star: 0, until: 0 }),
  );
  const today = new Map<Deed, number>();
  const rowOf = ({ id, level }: Spirit) => levels.find((row) => row['ID|d'] === id && row['等级|d'] === level)!;
  const starOf = ({ id, star }: Spirit) => stars.find((row) => row['ID|d'] === id && row['星级|d'] === star);
  /** By the player's own deeds, or by what the guild has won. */
  const endOf = ({ id, until }: Spirit): number => {
    const guild = guilds.of(player);
    return Math.max(until, (guild && wokenOf(guild).get(id)) ?? 0);
  };
  const isAwake = (spirit: Spirit) => endOf(spirit) > player.now;
  const tell = () =>
    player.send('6.133', {
      datas: spirits.map((spirit) => ({
        guardianspiritid: spirit.id,
        guardianspiritlevel: spirit.level,
        guardianspiritstar: spirit.star,
        bguardianspirit: isAwake(spirit),
        time: endOf(spirit),
      })),
    });
  const changed = () => {
    player.allStrengthChanged();
    tell();
  };
  const rise = (spirit: Spirit): number => {
    const row = rowOf(spirit);
    const isLast = !levels.some((each) => each['ID|d'] === spirit.id && each['等级|d'] === spirit.level + 1);
    if (isLast || !row['升级消耗|s'] || row['需要星级|d'] > spirit.star || !player.pay(row['升级消耗|s']))
      return EmClanRet.EmClanRet_EC_GS_NOITEM;
    spirit.level++;
    return EmClanRet.EmClanRet_EC_GS_SUCC;
  };
  const shine = (spirit: Spirit, heroes: readonly number[], items: readonly number[]): number => {
    const row = starOf(spirit);
    if (!row?.['升星消耗英雄|s']) return EmClanRet.EmClanRet_EC_GS_NOITEM;
    if (spirit.level < row['升星需要等级|d']) return EmClanRet.EmClanRet_EC_GS_NOLEVEL;
    const price = { named: '', ofCamp: row['升星消耗英雄|s'], items: row['消耗道具|s'] };
    const spent = { Parm1OnlyId: [], Parm1Item: [], Parm2OnlyId: heroes, Parm2Item: items };
    const refusal = payment.takeOr(EmClanRet.EmClanRet_EC_GS_NOITEM, 0, price, spent);
    if (refusal) return refusal;
    spirit.star++;
    return EmClanRet.EmClanRet_EC_GS_SUCC;
  };
  let wasAwake = 0;
  return {
    opensWith: 205, // 守护灵
    login: tell,
    newDay: () => today.clear(),
    /** Who falls asleep gives less. */
    passes: () => {
      const awake = spirits.filter(isAwake).length;
      if (awake !== wasAwake) changed();
      wasAwake = awake;
    },
    did: (what, count) => {
      const [kind] = Object.entries(deeds).find(([, deed]) => deed === what) ?? [];
      if (!kind || !guilds.of(player)) return;
      const before = today.get(what) ?? 0;
      today.set(what, before + count);
      // Who is awake since yesterday stays so for another day.
      const woken = spirits.filter((spirit) => {
        const [type, needed] = rowOf(spirit)['激活条件|s'].split('_');
        const isDue = before < Number(needed) || !isAwake(spirit);
        return type === kind && isDue && before + count >= Number(needed);
      });
      for (const spirit of woken) spirit.until = player.now + rowOf(spirit)['激活时长|d'];
      if (woken.length) changed();
    },
    adds: () =>
      guilds.of(player)
        ? { attrs: spirits.map((each) => rowOf(each)[isAwake(each) ? '激活时属性|s' : '未激活时属性|s']).join('|') }
        : {},
    guards: (guardian) => {
      const spirit = spirits.find((each) => each.id === guardian && isAwake(each));
      const [skill, level] = (spirit && starOf(spirit)?.['技能|s'].split('_').map(Number)) ?? [];
      return skill && guilds.of(player) ? { id: guardian, skill: [skill, level] } : undefined;
    },
    '6.134': ({ cardonlyid, guardianspiritid, guardianspirittype, item }) => {
      const spirit = spirits.find(({ id }) => id === guardianspiritid);
      if (!spirit) return;
      if (!guilds.of(player)) {
        tellRet(player, EmClanRet.EmClanRet_EC_NOT_CLAN_MEMBER);
        return;
      }
      const code = guardianspirittype === STAR_UP ? shine(spirit, cardonlyid, item) : rise(spirit);
      if (code === EmClanRet.EmClanRet_EC_GS_SUCC) changed();
      tellRet(player, code);
    },
  };
});
