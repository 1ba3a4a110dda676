/*
 * Plays the server's part for links: it checks and answers '28.192', stores the link and undoes
 * it. Both heroes of a link carry the same two ids, LianJieOnlyid for the one that borrows and
 * BeiLianJieOnlyid for the one that lends; only the borrower has LianJieStarLev. The stored cardid
 * of the borrower stays its own, and lifts supplies the higher form on top. The other hooks keep a
 * link right when one of its heroes changes or goes.
 */
import type { Reply } from '#game';
import type { stSingleCardInfo } from '#netData';
import { asList, busyCode, growthBeyond, numbers, sample, summed } from '#sample';

type Hero = stSingleCardInfo;
const Operation = { LINK: 0, UNLINK: 1, ASK: 2 } as const;
/**
 * No code is 0, because 0 stands for no refusal and operate tests for it that way.
 */
const Refusal = { NO_HERO: 1, UNFIT: 2, LINKED: 3, LIFTED: 7 } as const;
const OPEN_STAR = 5;
/**
 * In a partner's list of signs this entry admits every hero.
 */
const ANYBODY = 1;

/** A hero fights with the star of another one, which meanwhile can't stand beside it. */
export default sample((player) => {
  /** The levels that heroes had before. */
  const before = new Map<number, number>();
  const formOf = (hero: Hero) => player.row('mydb_cardobj_tbl', hero.cardid)!;
  const galleryOf = (hero: Hero) => player.row('mydb_HeroMap_tbl', formOf(hero)['英雄标识|d']);

  // Gives the first reason against a link, or 0. Gallery data comes first, then stars, existing
  // links, a lifted level, and last whatever else the partner is busy with.
  const refusalOf = (hero: Hero, partner: Hero): number => {
    const form = formOf(hero);
    const lent = formOf(partner);
    const own = galleryOf(hero);
    const theirs = galleryOf(partner);
    const signs = numbers(theirs?.['是否可被链接|s']).flat();
    const isOpen = signs.includes(ANYBODY) || signs.includes(form['英雄标识|d']);
    // A hero that names another one in 'sp本体英雄ID|d' can borrow from that one alone; without an
    // entry there is no such limit.
    const isRight = !own?.['sp本体英雄ID|d'] || own['sp本体英雄ID|d'] === theirs?.['标识id|d'];
    if (!own?.['是否可链接|d'] || !isOpen || !isRight) return Refusal.UNFIT;
    // The own star must be at least 5 and below the partner's: 5 with 6 passes, 6 with 6 or 4 with
    // 9 doesn't.
    if (form['星级|d'] < OPEN_STAR || form['星级|d'] >= lent['星级|d']) return Refusal.UNFIT;
    if (hero.LianJieOnlyid || partner.LianJieOnlyid) return Refusal.LINKED;
    if (player.isLifted(hero.cardonlyid)) return Refusal.LIFTED;
    return busyCode(player, [partner.cardonlyid], 'lendStar');
  };
  const link = (hero: Hero, partner: Hero): void => {
    const both = { LianJieOnlyid: hero.cardonlyid, BeiLianJieOnlyid: partner.cardonlyid };
    // The level has to be noted now, as the lent star may let the hero grow past it and alone
    // needs it later.
    before.set(hero.cardonlyid, hero.lev);
    // The partner is written first: until the hero has LianJieStarLev, heroChanged returns without
    // touching it.
    player.updateHero({ cardonlyid: partner.cardonlyid, ...both });
    player.updateHero({ cardonlyid: hero.cardonlyid, ...both, LianJieStarLev: formOf(hero)['星级|d'] });
    player.strengthChanged(hero.cardonlyid);
  };

  /** Levels that only the lent star allows come back. */
  const alone = (hero: Hero) => {
    const star = formOf(hero)['星级|d'];
    // Takes the last row whose star the hero reaches by itself, which relies on rows in rising
    // order. The hero keeps the higher of that row's level and the one it had before: with 100 in
    // the row and 120 before, it goes back to 120.
    const cap = player.table('mydb_yingxiongshengji_tbl').findLast((row) => row['升级所需星级|d'] <= star);
    return growthBeyond(player, hero, Math.max(before.get(hero.cardonlyid) ?? 1, cap?.['英雄等级|d'] ?? 1));
  };
  /** All that goes back, and who leaves the hero, before they part. */
  const previewOf = (hero: Hero) => {
    // Changes nothing. It works out the hero as it would be afterwards and asks what no longer
    // fits that state; the returns of both steps are added up.
    const { after, items } = alone(hero);
    const { cardid, insqua, lev, task } = after;
    const outgrown = player.outgrownBy({ ...after, own: { cardid, insqua, lev, task } });
    const deputies = outgrown.flatMap((each) => each.deputies ?? []).map((id) => player.heroes.get(id)!);
    const pet = outgrown.find((each) => each.pet)?.pet;
    return {
      get: asList(summed([items, ...outgrown.map((each) => each.items ?? '')].join('|'))),
      hero: deputies.map((deputy) => ({ itemid: deputy.cardid, itemcount: deputy.lev })),
      ...(pet && { yishou: { itemid: pet, itemcount: 1 } }),
    };
  };
  const part = (hero: Hero, partner?: Hero): string => {
    // Must come before the entry in before is deleted, because alone reads it.
    const { after, items } = alone(hero);
    const none = { LianJieOnlyid: 0, BeiLianJieOnlyid: 0, LianJieStarLev: 0 };
    before.delete(hero.cardonlyid);
    // The zeros are spread last, so that ids still held in after can't bring the link back.
    player.updateHero({ ...after, ...none });
    player.strengthChanged(hero.cardonlyid);
    // There is no partner if the lender itself has gone. The items are returned, not given: that
    // is up to the caller.
    if (partner) player.updateHero({ cardonlyid: partner.cardonlyid, ...none });
    return items;
  };

  // A number is a refusal, an object holds the fields to add to the answer.
  const operate = (kind: number, hero?: Hero, partner?: Hero): number | Partial<Reply<'28.193'>> => {
    if (!hero || !partner) return Refusal.NO_HERO;
    if (kind === Operation.LINK) {
      const refusal = refusalOf(hero, partner);
      if (refusal) return refusal;
      link(hero, partner);
      return {};
    }
    // The ids must name borrower and lender in this order and belong to the same link. Swapped ids
    // are refused too.
    if (hero.LianJieOnlyid !== hero.cardonlyid || hero.BeiLianJieOnlyid !== partner.cardonlyid) return Refusal.UNFIT;
    if (kind === Operation.ASK) return previewOf(hero);
    const items = part(hero, partner);
    if (items) player.gain(items);
    return { get: asList(items) };
  };

  return {
    lifts: ({ BeiLianJieOnlyid, LianJieStarLev, cardid }) => {
      // A lender or an unlinked hero has no LianJieStarLev and gets no lift.
      const partner = LianJieStarLev ? player.heroes.get(BeiLianJieOnlyid) : undefined;
      if (!partner) return;
      const sign = player.row('mydb_cardobj_tbl', cardid)?.['英雄标识|d'];
      const star = formOf(partner)['星级|d'];
      const form = player.rowWith('mydb_cardobj_tbl', { '英雄标识|d': sign, '星级|d': star });
      // Its own star tasks aren't those of the lent star.
      return form ? { cardid: form['英雄ID|d'], task: 0 } : {};
    },
    // Whoever lends its star may get another one.
    heroChanged: ({ BeiLianJieOnlyid, LianJieOnlyid, cardonlyid }) => {
      // Goes on only if the changed hero is a lender. Writing the borrower with nothing but its id
      // and refreshing its strength lets a new star of the lender reach it. A change of the
      // borrower ends here, so the two can't set each other off.
      if (BeiLianJieOnlyid !== cardonlyid || !player.heroes.get(LianJieOnlyid)?.LianJieStarLev) return;
      player.updateHero({ cardonlyid: LianJieOnlyid });
      player.strengthChanged(LianJieOnlyid);
    },
    heroGone: ({ BeiLianJieOnlyid, LianJieOnlyid, cardonlyid }) => {
      // Finds whichever of the two is left. If that is the borrower, it parts in full and gets its
      // items back; a lender has gained nothing and just loses the ids.
      const other = player.heroes.get(LianJieOnlyid === cardonlyid ? BeiLianJieOnlyid : LianJieOnlyid);
      if (!LianJieOnlyid || !other) return;
      if (other.cardonlyid === LianJieOnlyid) {
        const items = part(other);
        if (items) player.gain(items);
      } else player.updateHero({ cardonlyid: other.cardonlyid, LianJieOnlyid: 0, BeiLianJieOnlyid: 0 });
    },
    '28.192': ({ cardonlyid, lianjieonlyid, operate: kind }) => {
      const result = operate(kind, player.heroes.get(cardonlyid), player.heroes.get(lianjieonlyid));
      // The empty lists come first and the result may replace them, so a refusal still carries
      // lists that the page can walk through.
      player.send('28.193', {
        operate: kind,
        cardonlyid,
        lianjieonlyid,
        hero: [],
        get: [],
        ...(typeof result === 'number' ? { error: result } : result),
      });
    },
  };
});
