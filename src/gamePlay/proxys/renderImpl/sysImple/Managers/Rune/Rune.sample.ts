import type { Int64, pbAmuletInfo, stSingleCardInfo } from '#netData';
import type { Answers } from '#sample';
import { asList, isOpenTo, numbers, once, oneOf, Peak, sample } from '#sample';
import { eGongFaEffect } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eGongFaEffect';
import { RuneOper } from './RuneOper';
import { Refusal, RuneSmith } from './RuneSmith';
import { attrsIn, skillsIn } from './runeRows';

/** Of the places on heroes. */
const RUNES = 1;
const BOX = 130904;
const DONE = 5;
/** Forging used the runes up for nothing. */
const FAILED = 6;
const WHOLE = 10_000;
const PERCENT = 100;
/** The currency of wishes, what a wish costs, and what it gives. */
const WISHES = 59;
const WISH_PRICE = 147; // 符文许愿兑换的价格
const WISH = 148; // 符文许愿兑换得到的符文
/** The best that a box holds. */
const RARE = 3;
/** The level from which on players hold runes. */
const OPENS = 40;
/** What they hold at first. */
const FIRST =
  '130101_6|130202_3|130203_2|130301_2|130302_1|130401_2|130501_3|800011_1|130901_8|130902_3|210011_60|634300_2|634301_5|634302_2|59_60';

type Named = { readonly amuletonlyid: Int64; readonly cardonlyid: number };

/** Heroes wear runes, which are forged, rolled again, fed and broken through. */
export default sample((player): Answers => {
  const smith = new RuneSmith(player);
  const bag = new Map<string, pbAmuletInfo>();
  let lastId = 0;
  const places = player.table('mydb_opengrids_tbl').filter((row) => row['类型|d'] === RUNES);
  const wornBy = (hero?: stSingleCardInfo): readonly pbAmuletInfo[] => hero?.amulets ?? [];

  // Boxes of wet ink.
  player.shared<Record<number, () => string>>('boxes', () => ({}))[BOX] = () => {
    const kinds = player
      .table('mydb_fuwenshuxing_tbl')
      .filter((row) => row['符文品质|d'] <= RARE && !row['是否经验仙玉|d']);
    return `${oneOf(kinds)['符文ID|d']}_1`;
  };

  // --- Where runes lie
  const lay = (runes: readonly pbAmuletInfo[]): void => {
    for (const rune of runes) bag.set(`${rune.onlyid}`, rune);
    if (runes.length) player.send('3.73', { changed: [...runes], isadd: true });
  };
  const take = (runes: readonly pbAmuletInfo[]): void => {
    for (const { onlyid } of runes) bag.delete(`${onlyid}`);
    if (runes.length) player.send('3.73', { changed: [...runes], isadd: false });
  };
  const wear = ({ cardonlyid }: stSingleCardInfo, amulets: pbAmuletInfo[]): void => {
    player.updateHero({ cardonlyid, amulets });
    player.strengthChanged(cardonlyid);
  };
  const find = ({ amuletonlyid, cardonlyid }: Named): pbAmuletInfo | undefined =>
    wornBy(player.heroes.get(cardonlyid)).find(({ onlyid }) => `${onlyid}` === `${amuletonlyid}`) ??
    bag.get(`${amuletonlyid}`);
  /** Puts it where it was, as it is now. */
  const change = (rune: pbAmuletInfo, { cardonlyid }: Named): void => {
    const hero = player.heroes.get(cardonlyid);
    const isIt = ({ onlyid }: pbAmuletInfo): boolean => `${onlyid}` === `${rune.onlyid}`;
    if (hero && wornBy(hero).some(isIt))
      wear(
        hero,
        wornBy(hero).map((each) => (isIt(each) ? rune : each)),
      );
    else bag.set(`${rune.onlyid}`, rune);
  };
  /** All that a request names, or none. */
  const chosen = (ids: readonly Int64[]): pbAmuletInfo[] => {
    const runes = once(ids).flatMap((id) => bag.get(`${id}`) ?? []);
    return runes.length === ids.length ? runes : [];
  };

  // --- Worn
  const putOn = (id: Int64, hero: stSingleCardInfo | undefined, pos: number): number => {
    const rune = bag.get(`${id}`);
    const place = places.find((row) => row['格子索引|d'] === pos);
    if (!hero || !rune || smith.rowOf(rune)['是否经验仙玉|d']) return Refusal.NOT_FOUND;
    if (!place || !isOpenTo(player, hero, place)) return Refusal.CLOSED;
    bag.delete(`${id}`);
    const old = wornBy(hero).filter((each) => each.pos === pos);
    wear(hero, [...wornBy(hero).filter((each) => each.pos !== pos), { ...rune, pos }]);
    lay(old);
    return 0;
  };
  const takeOff = (id: Int64, hero: stSingleCardInfo | undefined): number => {
    const rune = wornBy(hero).find(({ onlyid }) => `${onlyid}` === `${id}`);
    if (!hero || !rune) return Refusal.NOT_FOUND;
    wear(
      hero,
      wornBy(hero).filter((each) => each !== rune),
    );
    lay([rune]);
    return 0;
  };

  // --- Forging
  const forge = (ids: readonly Int64[]): [code: number, items?: string] => {
    const runes = chosen(ids);
    if (!runes.length) return [Refusal.NOT_FOUND];
    const quality = smith.rowOf(runes[0])['符文品质|d'];
    const recipe = player.rowWith('mydb_fuwenhecheng_tbl', { '材料品质|d': quality, '材料数量|d': runes.length });
    const fits = runes.map(smith.rowOf, smith).every((row) => row['符文品质|d'] === quality && !row['是否经验仙玉|d']);
    if (!recipe || !fits || player.level < recipe['需要等级|d']) return [Refusal.CLOSED];
    if (!player.pay(recipe['消耗资源|s'])) return [Refusal.TOO_FEW];
    take(runes);
    player.did('craft');
    // Techniques count in whole percent.
    const more = Math.floor(player.technique(eGongFaEffect.GFE_XIANYU_COMBINEUP) / PERCENT) * PERCENT;
    const isMade = Math.random() * WHOLE < recipe['成功率|d'] + more;
    const items = isMade ? `${recipe['成功获得符文|d']}_1` : recipe['失败获得道具|s'];
    player.gain(`${items}|${WISHES}_${runes.length * quality}`);
    return [isMade ? 0 : FAILED, items];
  };

  /** Of all runes together: one that eats another takes its levels over. */
  const levels = new Peak(() =>
    [...bag.values(), ...[...player.heroes.values()].flatMap(wornBy)].reduce((sum, { lev }) => sum + lev, 0),
  );
  /** Answers with the rune as it is now, or with why not. */
  const grow = (
    reply: '3.145' | '3.147' | '3.149' | '3.151',
    asked: Named & { readonly resAmuletonlyid?: readonly Int64[] },
    step: (rune: pbAmuletInfo, food: readonly pbAmuletInfo[]) => pbAmuletInfo | number,
  ): void => {
    const rune = find(asked);
    const food = chosen(asked.resAmuletonlyid ?? []);
    const grown = !rune || food.includes(rune) ? Refusal.NOT_FOUND : step(rune, food);
    if (typeof grown === 'number') {
      player.send(reply, { nRetVal: grown });
      return;
    }
    levels.rise();
    take(food);
    change(grown, asked);
    player.send(reply, { nRetVal: DONE, newInfo: grown });
    const isNext = reply === '3.145' || reply === '3.149';
    const points = isNext ? 1 : levels.rise();
    if (points) player.did('runeUp', points);
  };

  return {
    begin: (level) => {
      if (level >= OPENS) player.gain(FIRST);
    },
    // The best that there are.
    dress: ({ cardonlyid }) => {
      const scoreOf = (rune: pbAmuletInfo): number => smith.rowOf(rune)['评分|d'];
      for (const { '格子索引|d': pos } of places) {
        const free = [...bag.values()].filter((rune) => !smith.rowOf(rune)['是否经验仙玉|d']);
        const [best] = free.sort((a, b) => scoreOf(b) - scoreOf(a));
        if (best) putOn(best.onlyid, player.heroes.get(cardonlyid), pos);
      }
    },
    login: () =>
      player.send('3.33', {
        amulets: [...bag.values()],
        amuletpoint: player.count(WISHES),
        refreshtimes: [...smith.rolls].map(([itemid, itemcount]) => ({ itemid, itemcount })),
      }),
    hasPlaceFor: (item) => !!player.row('mydb_fuwenshuxing_tbl', item),
    keeps: (item, count) => lay(Array.from({ length: Math.min(count, 999) }, () => smith.make(item, `${++lastId}`))),
    // Taken back to fewer stars or levels it has fewer places.
    heroChanged: (hero) => {
      const open = places.filter((place) => isOpenTo(player, hero, place)).map((place) => place['格子索引|d']);
      const shut = wornBy(hero).filter(({ pos }) => !open.includes(pos));
      if (!shut.length) return;
      wear(
        hero,
        wornBy(hero).filter((rune) => !shut.includes(rune)),
      );
      lay(shut);
    },
    heroGone: (hero) => lay(wornBy(hero)),
    adds: (hero) => {
      const levels = player.table('mydb_fuwendengji_tbl');
      const attrs = wornBy(hero).flatMap(({ dattrs: [now], lev }) => {
        const own = attrsIn(now.attrs);
        const more = numbers(levels.find((row) => row['强化等级|d'] === lev)?.['增加属性|s']);
        const grown = more.filter(([type]) => own.some((attr) => attr.type === type));
        const fixed = [...own, ...attrsIn(now.attrsPlus)].map(({ type, value }) => [type, value]);
        return [...fixed, ...grown].map((pair) => pair.join('_'));
      });
      const skills = wornBy(hero).flatMap(({ dattrs: [now] }) => skillsIn(now.skills));
      return { attrs: attrs.join('|'), skills: skills.map(({ dwBaseId, dwLevel }) => [dwBaseId, dwLevel] as const) };
    },
    '3.60': ({ amuletonlyid, cardonlyid, pos }) =>
      player.send('3.61', { thecode: putOn(amuletonlyid, player.heroes.get(cardonlyid), pos), amuletonlyid }),
    '3.77': ({ amuletonlyid, cardonlyid }) =>
      player.send('3.78', { thecode: takeOff(amuletonlyid, player.heroes.get(cardonlyid)) }),
    '3.83': ({ amulets }) => {
      const [code, items = ''] = forge(amulets);
      player.result('3.84', code, { items: asList(items) });
    },
    '3.85': () => {
      if (player.pay(`${WISHES}_${player.setting(WISH_PRICE)}`))
        player.send('28.43', { infos: player.gain(`${player.setting(WISH)}_1`) });
    },
    '3.87': (asked) => {
      const { optype } = asked;
      const rune = find(asked);
      const rolled = rune ? smith.reroll(rune, asked) : Refusal.NOT_FOUND;
      if (typeof rolled === 'number') {
        player.send('3.88', { thecode: rolled, optype });
        return;
      }
      change(rolled, asked);
      const tier = smith.rowOf(rolled)['符文等阶|d'];
      const counts = optype === RuneOper.ROLL || optype === RuneOper.ROLL_SKILLS;
      player.send('3.88', {
        thecode: 0,
        target: rolled,
        optype,
        ...(counts && { refreshtype: tier, refreshtime: smith.rolls.get(tier) ?? 0 }),
      });
    },
    '3.144': (asked) => grow('3.145', asked, (rune, food) => smith.breakThrough(rune, food)),
    '3.146': (asked) => grow('3.147', asked, (rune, food) => smith.feed(rune, food)),
    '3.148': (asked) => grow('3.149', asked, (rune) => smith.rise(rune)),
    '3.150': (asked) => grow('3.151', asked, (rune) => smith.choose(rune, asked.skillindex)),
  };
});
