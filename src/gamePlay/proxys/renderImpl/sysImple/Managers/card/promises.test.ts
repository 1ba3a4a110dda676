/*
 * Checks that the attributes promised by the game's tables are those that a hero gets, on its
 * pages and in battle. Most tests turn table rows into cases for check, which measures the hero in
 * a plain state, applies the cases one after another and compares each gain with the amounts in
 * the row. The cases of a test share one game and one hero, so their order matters. The last two
 * tests compare tables with each other and need no hero.
 */
import { vi } from 'vitest';
import type { AttrPair } from '#game';
import { CardTool, SysRef } from '#game';
import type { stSingleCardInfo } from '#netData';
import type { Fighter } from '#server/battle/Army';
import type { Powers } from '#server/battle/Powers';
import type { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import type { Game } from '#test';
import { expect, test } from '#test';

/** Attributes of which percentages are a part, and the types of these. */
const parts: Readonly<Record<number, number>> = { 1: 6, 2: 4, 3: 5, 8: 7, 51: 62, 52: 63 };
/** Power alone, which nothing but the power shows. */
const POWER = 999;
/** Signs from here on are no heroes. */
const MONSTERS = 8000;

/**
 * Values by attribute type. JavaScript lists whole-number keys in ascending order, so equal
 * amounts give the same JSON in whatever order they were added.
 */
type Amounts = Readonly<Record<string, number>>;

/** Reads "攻击提升{c:2cb48b 40}，增伤提升2%". */
function reader({ player }: Game): (text: string) => readonly AttrPair[] {
  const types = new Map(player.table('mydb_shuxingmeiju_tbl').map((row) => [row['属性名称|s'], row['属性枚举值|d']]));
  // Longer names go first because the pattern takes the first alternative that fits. A name that
  // ends in 率 would otherwise lose to the same name without it, as the optional 率 would swallow
  // the rest.
  const names = [...types.keys()].sort((a, b) => b.length - a.length);
  const promise = new RegExp(`(${names.join('|')})率?提升(\\d+(?:\\.\\d+)?)(%?)`, 'g');
  return (text) =>
    [...plain(text).matchAll(promise)].map(([, name, amount, percent]) => {
      const type = types.get(name)!;
      if (!percent) return { type, value: Number(amount) };
      // A percentage of a basic attribute counts under the type of its percentage, in hundredths:
      // 2% on type 1 becomes 200 of type 6. A type that is such a percentage itself stays as it
      // is. Others count in tenths, so 2% becomes 20. Rounding removes float remains such as 0.29
      // * 100 = 28.999999999999996.
      const part = parts[type] ?? (Object.values(parts).includes(type) ? type : 0);
      return part
        ? { type: part, value: Math.round(100 * Number(amount)) }
        : { type, value: Math.round(10 * Number(amount)) };
    });
}

/**
 * Colour marks would stand between 提升 and its number, so "{c:2cb48b 40}" is cut down to "40". The
 * second replacement joins a phrase into one name, as the pattern could otherwise find only the
 * shorter 增伤 at its end.
 */
const plain = (text: string): string => text.replace(/\{c:\w+ (.*?)\}/g, '$1').replace('仙人状态下增伤', '仙人增伤');

/** "2_40|8_3" */
const pairs = (text = ''): AttrPair[] =>
  text
    .split('|')
    .filter(Boolean)
    .map((pair) => pair.split('_').map(Number))
    .map(([type, value]) => ({ type, value }));

/**
 * Equal types add up across the lists: 2_40 and 2_3 give 43 for type 2.
 */
function sum(...lists: readonly (readonly AttrPair[])[]): Amounts {
  const all: Record<string, number> = {};
  for (const { type, value } of lists.flat()) if (type !== POWER) all[type] = (all[type] ?? 0) + value;
  return all;
}
/**
 * What was gained since before, without types that stayed the same: {2: 40, 8: 3} less {2: 40} is
 * {8: 3}. Losses stay in as negative numbers, so a case that takes something away is noticed too.
 */
function less(all: Amounts, before: Amounts): Amounts {
  const types = new Set([...Object.keys(all), ...Object.keys(before)]);
  // Rounding comes after the subtraction, since halved attributes may carry fractions: 20.5 less 5
  // is 15.5 and counts as 16.
  const rest = [...types].map((type) => [type, Math.round((all[type] ?? 0) - (before[type] ?? 0))] as const);
  return Object.fromEntries(rest.filter(([, value]) => value));
}

/** What a hero has as it enters a battle, and on its own pages, before percentages are added to what they are a part of. */
function strengthOf(game: Game, id: number) {
  const role = game.player as unknown as Pick<Role, 'army'> & { readonly _realm: Realm };
  const { _muster: muster, _powers: powers } = role._realm.rules.fights as unknown as {
    readonly _muster: { _prepareAnew(hero: Fighter['hero'], bonus: Fighter['bonus']): unknown };
    readonly _powers: Powers;
  };
  // The army consists of this hero alone, so no companion can add to what is measured.
  const army = role.army(0, {}, { infos: [{ cardonlyid: id, postype: 0 }] });
  const [fighter] = army.fighters;
  // The spy lets the call through and just records its arguments. They are the hero's attributes
  // as the server gathers them for a battle, which plainOf then gets in the same form.
  const reckoned = vi.spyOn(powers, 'attributesOf');
  muster._prepareAnew(fighter.hero, powers.inLine(army, fighter));
  const battle = sum(powers.plainOf(...reckoned.mock.lastCall!));
  // The spy sits on an object that the whole game uses, and this function runs once for each case.
  // Without the restore it would stay there after the measurement.
  reckoned.mockRestore();
  const card = CardTool.getCard(id)!;
  return { battle, page: sum(card.UnAddAttrs, card.starKingArr) };
}

/**
 * The fields of hero hold for one case, as check lays them over the plain record each time. What
 * act does stays in place for the cases after it.
 */
interface Case {
  readonly name: string;
  /** The promise holds once the hero's record says this. */
  readonly hero?: Partial<stSingleCardInfo>;
  /** Or once this was done. */
  readonly act?: () => void;
  /** Attributes that the hero's pages show, too. */
  readonly listed?: string;
  /** What is promised besides, for battles. */
  readonly told?: string;
  /** Shown in place of that before. */
  readonly before?: string;
}

/**
 * The pages must gain exactly listed less before, and a battle the same plus told. With listed
 * 2_55, before 2_40 and a told text worth 200 of type 6, the pages have to show {2: 15} and the
 * battle {2: 15, 6: 200}.
 */
function check(game: Game, id: number, plain: Partial<stSingleCardInfo>, cases: readonly Case[]): void {
  const read = reader(game);
  // Tables give amounts either as pairs or as sentences. A single 提升 makes the whole text count as
  // sentences, and pairs beside it are then not read.
  const amountsIn = (text: string): readonly AttrPair[] => (text.includes('提升') ? read(text) : pairs(text));
  const set = (hero: Partial<stSingleCardInfo>, act?: () => void) => {
    // Runs before the record is updated, so that the wait below covers both changes.
    act?.();
    game.player.updateHero({ ...hero, cardonlyid: id });
    game.wait(50);
    return strengthOf(game, id);
  };
  // Whatever a test has put on the hero before calling check is part of this measure and so drops
  // out of each difference.
  const without = set(plain);
  const wrong = cases.flatMap(({ act, before = '', hero, listed = '', name, told = '' }) => {
    const now = set({ ...plain, ...hero }, act);
    const shown = less(sum(amountsIn(listed)), sum(amountsIn(before)));
    const all = less(sum(amountsIn(listed), read(told)), sum(amountsIn(before)));
    const page = less(now.page, without.page);
    const battle = less(now.battle, without.battle);
    return JSON.stringify([page, battle]) === JSON.stringify([shown, all]) ? [] : [{ name, shown, page, all, battle }];
  });
  // Takes the last case's record fields back. Things done by an act stay.
  set(plain);
  // A table filter that finds nothing would otherwise pass, since no case means no wrong one.
  expect(cases.length).toBeGreaterThan(0);
  expect(wrong.slice(0, 3)).toEqual([]);
}

/** A hero whose places are all open. */
function grown({ player }: Game, star = 12): number {
  // The first form with the wanted stars whose sign is that of a hero. The player's first hero
  // then takes on this form, so its attributes and own treasure come from that row.
  const form = player.table('mydb_cardobj_tbl').find((row) => row['星级|d'] === star && row['英雄标识|d'] < MONSTERS)!;
  const [id] = player.heroes.keys();
  player.updateHero({ cardonlyid: id, cardid: form['英雄ID|d'], lev: 200, insqua: 10 });
  return id;
}

test('war drums', (game) => {
  // Rows of level 0 are left out because level 0 is the plain state against which the others are
  // measured.
  const rows = game.player.table('mydb_zhangu_tbl').filter((row) => row['等级|d']);
  check(
    game,
    grown(game),
    { zhangulev: 0, zhangutype: 0 },
    rows.map((row) => ({
      name: `${row['类型|d']} ${row['等级|d']}`,
      hero: { zhangulev: row['等级|d'], zhangutype: row['类型|d'] },
      listed: row['属性|s'],
      told: row['特殊效果|s'],
    })),
  );
});

test('fate charms', (game) => {
  // Things that only give experience are no charms to wear. The effect text of the others is a
  // sentence, which amountsIn reads by its 提升.
  const rows = game.player.table('mydb_yunshi_tbl').filter((row) => !row['是否经验道具|d']);
  check(
    game,
    grown(game),
    { fates: [] },
    rows.map((row) => ({
      name: `${row['运势名称|s']} ${row['等级|d']}`,
      hero: {
        fates: [
          { onlyId: 1, baseId: row['索引|d'], level: row['等级|d'], expVal: row['升级经验|d'], pos: 0, cellIndex: 0 },
        ],
      },
      listed: row['运势特效描述|s'],
    })),
  );
});

test('badges and their suits', (game) => {
  const { player } = game;
  const suits = player.table('mydb_wenzhangtz_tbl');
  const attrs = new Map(
    player.table('mydb_skillinfo_tbl').map((row) => [`${row['id|d']}_${row['level|d']}`, row['attrs|s']]),
  );
  const rows = player.table('mydb_wenzhang_tbl').filter((row) => row['套装id|d'] && row['纹章等级|d'] === 1);
  const cases = [...new Set(rows.map((row) => row['套装id|d']))].flatMap((suit) =>
    [0, 1, 2, 3, 4, 5].flatMap((starVal) => {
      // Only badges that can reach this many stars take part, so a suit may shrink as starVal
      // rises. Below four badges the case is dropped.
      const set = rows.filter((row) => row['套装id|d'] === suit && row['星级|d'] >= starVal);
      const told = suits.filter((row) => row['套装ID|d'] === suit && row['星级|d'] === starVal);
      if (set.length < 4) return [];
      // Awakening rows are taken for exactly this star, not for those below it. A badge without
      // such a row adds nothing to the list.
      const awake = player
        .table('mydb_wenzhangjuexing_tbl')
        .filter((row) => row['星级|d'] === starVal && set.some((badge) => badge['纹章id|d'] === row['纹章id|d']));
      return {
        name: `${suit} ${starVal}`,
        hero: {
          badges: set.map((row, i) => ({ onlyId: i + 1, baseId: row['纹章id|d'], expVal: 0, starVal, attr: [] })),
        },
        listed: [
          ...set.map((row) => row['属性|s']),
          ...awake.map((row) => row['觉醒附加提供属性|s']),
          ...told.map((row) => attrs.get(row['套装技能|s'])),
        ].join('|'),
      };
    }),
  );
  check(game, grown(game), { badges: [] }, cases);
});

test('own treasures', (game) => {
  const { player } = game;
  const id = grown(game);
  const own = player.row('mydb_cardobj_tbl', player.heroes.get(id)!.cardid)!['异宝ID|d'];
  const levels = player.table('mydb_yibaoqianghua_tbl_utf8').filter((row) => row['异宝ID|d'] === own);
  const grades = player.table('mydb_yibaojinjie_tbl').filter((row) => row['异宝ID|d'] === own);
  // At level 0 the treasure already gives the attributes of its first row, so these are taken off
  // as before. Grades have no such start and are expected in full, with the level back at 0
  // through the plain record.
  check(game, id, { yibaolv: 0, yibaorank: 0 }, [
    ...levels.map((row) => ({
      name: `level ${row['强化等级|d']}`,
      hero: { yibaolv: row['强化等级|d'] },
      listed: row['基础属性|s'],
      before: levels[0]['基础属性|s'],
      told: row['强化效果文本_su8|s'],
    })),
    ...grades.map((row) => ({
      name: `grade ${row['进阶等级|d']}`,
      hero: { yibaorank: row['进阶等级|d'] },
      listed: row['基础属性|s'],
    })),
  ]);
});

test('talents of the ascended', (game) => {
  const rows = game.player.table('mydb_cardtianfujineng_tbl');
  const skills = game.player.table('mydb_skillinfo_tbl');
  // The skill's text goes in as listed, not as told, so the hero's pages must show the talent as
  // well as the battle.
  check(
    game,
    grown(game),
    { daoyun: { itemid: 0, itemcount: 0 } },
    rows.map((row) => ({
      name: `${row['技能名|s']} ${row['技能等级|d']}`,
      hero: { daoyun: { itemid: row['技能id|d'], itemcount: row['技能等级|d'] } },
      listed: skills.find((skill) => skill['id|d'] === row['技能id|d'] && skill['level|d'] === row['技能等级|d'])![
        'effDesc|s'
      ],
    })),
  );
});

/** Puts a new thing on, and gives what changes it. */
function wear({ player }: Game, id: number, baseId: number) {
  player.gain(`${baseId}_1`);
  // The newly gained thing is expected in the last pile of its kind, so an older one of the same
  // kind is not picked.
  const { i64ItemID } = player.pilesOf(baseId).at(-1)!;
  player.putOn(i64ItemID, id);
  // Gives a function that makes the act, so a list of cases can be built without changing anything
  // yet. A change that is wanted at once needs the second pair of brackets.
  return (change: Parameters<typeof player.changeItem>[1]) => () => player.changeItem(i64ItemID, change);
}

test('gems', (game) => {
  const { player } = game;
  const id = grown(game);
  const skills = player.table('mydb_skillinfo_tbl');
  // Gear that the hero already wears could hold gems of its own, so the test begins with empty
  // places.
  for (const { i64ItemID } of player.wornBy(id)) player.takeOff(i64ItemID);
  for (const place of [0, 1, 2, 3]) {
    const gear = player.table('mydb_item_equip_tbl').find((row) => row['inlayGem|d'] && row['index|d'] === place)!;
    const change = wear(game, id, gear['id|d']);
    change({ gemstoneID: 0 })();
    const gems = player.table('mydb_baoshishuxing_tbl').filter((row) => row['装备部位|d'] === place);
    check(
      game,
      id,
      {},
      gems.map((row) => ({
        name: row['宝石名称|s'],
        act: change({ gemstoneID: row['宝石ID|d'] }),
        listed: [row['属性|s'], row['特殊属性|s'], row['进阶属性|s']].join('|'),
        told: pairs(row['技能|s'])
          .map(({ type, value }) => skills.find((skill) => skill['id|d'] === type && skill['level|d'] === value)!)
          .map((skill) => skill['effDesc|s'])
          .join(),
      })),
    );
    // The last gem goes out again, so it is not in the hero's gear while the gems of the next
    // place are tried.
    change({ gemstoneID: 0 })();
  }
});

test('skills of divine gear, also the same one on several pieces', (game) => {
  const { player } = game;
  const id = grown(game);
  const skills = player.table('mydb_skillinfo_tbl');
  const pieces = [189050, 189051].map((piece) => wear(game, id, piece));
  const set = (swskillinfo: number) => () => {
    for (const change of pieces) change({ swskillinfo })();
  };
  set(0)();
  check(
    game,
    id,
    {},
    player.table('mydb_superweaponskill_tbl').map(({ 'skillId|d': skill, 'skillLev|d': level }) => {
      const { 'effDesc|s': told, 'name|s': name } = skills.find(
        (row) => row['id|d'] === skill && row['level|d'] === level,
      )!;
      // Skill and level are packed into one number: skill 1234 at level 5 becomes 123405. The text
      // is told twice because both pieces carry the skill and each one has to count.
      return { name: `${name} ${level}`, act: set(skill * 100 + level), told: told + told };
    }),
  );
});

test('runes', (game) => {
  const skills = game.player.table('mydb_skillinfo_tbl').filter((row) => row['resID|s'].startsWith('rune_'));
  const [{ '符文ID|d': baseid }] = game.player.table('mydb_fuwenshuxing_tbl');
  // The rune has no attributes of its own, so whatever the hero gains comes from the one skill.
  const wornWith = (itemid: number, itemcount: number) => ({
    amulets: [
      {
        onlyid: 1,
        baseid,
        exp: 0,
        lev: 0,
        pos: 0,
        dattrs: [{ attrs: [], attrsPlus: [], skills: [{ itemid, itemcount }] }],
      },
    ],
  });
  // Nothing is listed here, so the pages must stay as they were while the battle gains what the
  // text tells.
  check(
    game,
    grown(game),
    { amulets: [] },
    skills.map((row) => ({
      name: `${row['name|s']} ${row['level|d']}`,
      hero: wornWith(row['id|d'], row['level|d']),
      told: row['effDesc|s'],
    })),
  );
});

test('inscriptions of the page that a hero wears', (game) => {
  const { player } = game;
  const id = grown(game);
  const rows = player.table('mydb_mingwen_tbl');
  const skills = player.table('mydb_skillinfo_tbl');
  const best = (kind: number) => rows.findLast((row) => row['类型|d'] === kind)!;
  const basic = [1, 2, 3].map(best);
  const gifted = rows.filter((row) => row['类型|d'] === 4);
  // Four of each basic inscription fill its four cells, as a piece that is already in a cell is no
  // longer among the unequipped ones that put searches.
  player.gain(
    [...basic.map((row) => `${row['铭文id|d']}_4`), ...gifted.map((row) => `${row['铭文id|d']}_1`)].join('|'),
  );
  game.wait(100);
  const { graphMan } = SysRef;
  const put = (cellindex: number, baseId: number): void => {
    const one = graphMan.getUnequips(-1).find((each) => each.baseId === baseId)!;
    SysRef.sendRpcNotice('3.163', { pageVal: 0, cellindex, onlyId: one.onlyId });
    game.wait(100);
  };
  const listed: string[] = [];
  // Each basic kind has four cells in a row: the third kind, index 2, fills 8 to 11. Cell 12 is
  // left for the gifted ones.
  const cells = basic.flatMap((row, kind) => [0, 1, 2, 3].map((place) => ({ row, cell: 4 * kind + place })));
  check(game, id, { mingwen: 1 }, [
    ...cells.map(({ cell, row }) => {
      // The list grows while the cases are built, and join keeps its state at that moment. The
      // case of cell 2 thus expects three inscriptions, as the cells before it stay filled. The
      // gifted cases come later in the array and see all twelve.
      listed.push(row['属性|s']);
      return { name: `cell ${cell}`, act: () => put(cell, row['铭文id|d']), listed: listed.join('|') };
    }),
    ...gifted.map((row) => {
      const [{ type, value }] = pairs(row['技能|s']);
      return {
        name: row['名称|s'],
        // The gifted ones go into the same cell one after another, so each case expects only its
        // own attributes and skill on top of the twelve.
        act: () => put(12, row['铭文id|d']),
        listed: [...listed, row['属性|s']].join('|'),
        told: skills.find((skill) => skill['id|d'] === type && skill['level|d'] === value)!['effDesc|s'],
      };
    }),
  ]);
});

test('worn treasures: other camps have half of their attributes', (game) => {
  const { player } = game;
  const id = grown(game);
  const camp = player.row('mydb_cardobj_tbl', player.heroes.get(id)!.cardid)!['阵营|d'];
  for (const row of player.table('mydb_yibao_tbl_utf8').filter((each) => !each['英雄绑定|d'])) {
    const treasure = row['异宝ID|d'];
    const change = wear(game, id, treasure);
    // The share applies to the listed attributes, so 2_41 counts as 2_20.5 for another camp. The
    // told effect is expected in full.
    const share = row['阵营绑定|d'] === camp ? 1 : 0.5;
    const part = (text: string): string =>
      pairs(text)
        .map(({ type, value }) => `${type}_${value * share}`)
        .join('|');
    const levels = player.table('mydb_yibaoqianghua_tbl_utf8').filter((each) => each['异宝ID|d'] === treasure);
    // The treasure is set to level 0 for the plain measure, and therefore the first row serves as
    // before.
    change({ gemstoneID: 0 })();
    check(
      game,
      id,
      {},
      levels.map((level) => ({
        name: `${row['异宝名称_su8|s']} ${level['强化等级|d']}`,
        act: change({ gemstoneID: level['强化等级|d'] }),
        listed: part(level['基础属性|s']),
        before: part(levels[0]['基础属性|s']),
        told: level['强化效果文本_su8|s'],
      })),
    );
  }
});

test('fairy artifacts', (game) => {
  const { player } = game;
  const id = grown(game);
  for (const row of player.table('mydb_xianqi_tbl')) {
    const artifact = row['仙器ID|d'];
    const levels = player.table('mydb_xianqiqianghua_tbl').filter((each) => each['仙器ID|d'] === artifact);
    // The condition of the first level names the art that switches the effect on. The hero takes
    // on the form that has this art, and keeps it during check because the plain record is empty.
    const art = player
      .table('mydb_feishengjineng_tbl')
      .find((each) => each['BUFID|d'] === levels[0]['强化效果激活条件|d'])!;
    // Whoever knows the art for which it was made.
    player.updateHero({ cardonlyid: id, cardid: art['卡牌id|d'], task: 1 });
    const change = wear(game, id, artifact);
    change({ gemstoneID: 0 })();
    const textOf = ({ '强化属性|s': attrs, '强化效果|s': effect }: (typeof levels)[number]): string =>
      `${attrs}|${effect}`;
    // Both texts are listed, so the effect has to appear on the hero's pages too. The first level
    // is worn during the plain measure and is taken off.
    check(
      game,
      id,
      {},
      levels.map((level) => ({
        name: `${row['仙器名称|s']} ${level['强化等级|d']}`,
        act: change({ gemstoneID: level['强化等级|d'] }),
        listed: textOf(level),
        before: textOf(levels[0]),
      })),
    );
  }
});

test('grimoires, by themselves and read together', (game) => {
  const { player } = game;
  const id = grown(game);
  const rows = player.table('mydb_modian_tbl');
  const rowOf = (kind: number, level: number) =>
    rows.find((row) => row['魔典id|d'] === kind && row['魔典等级|d'] === level)!;
  const skills = player.table('mydb_skillinfo_tbl');
  const kinds = [...new Set(rows.map((row) => row['魔典id|d']))];
  const [lead] = kinds.filter((kind) => rowOf(kind, 1)['魔典类型|d']);
  // One leading book and four others make five, which are read in places 0 to 4.
  const set = [lead, ...kinds.filter((kind) => !rowOf(kind, 1)['魔典类型|d']).slice(0, 4)];
  player.gain(set.map((kind) => `${kind}_9`).join('|'));
  game.wait(100);
  const booksOf = (kind: number) => SysRef.grimoiresManager.bag.filter(({ itemid }) => itemid === kind);
  const ask = (operate: number, kind: number, more = {}) => {
    // The book is looked up when the request is sent, since earlier requests may have changed the
    // bag.
    SysRef.grimoiresManager.operate(operate, booksOf(kind)[0].onlyid, more);
    game.wait(400);
  };
  const [pair] = pairs(rowOf(lead, 1)['搭配技能|s']);
  const together = skills.find((row) => row['id|d'] === pair.type && row['level|d'] === pair.value)!['effDesc|s'];
  const attrsOf = (levels: readonly number[]): string =>
    levels.map((level, i) => rowOf(set[i], level)['属性|s']).join('|');
  const levels = [1, 1, 1, 1, 1];
  check(game, id, {}, [
    ...set.map((kind, cardpos) => ({
      name: `${kind} is read`,
      // The joint skill is told only from place 4 on, when the set is complete. Before that a book
      // brings just its attributes.
      act: () => ask(2, kind, { cardonlyid: id, cardpos }),
      listed: attrsOf(levels.slice(0, cardpos + 1)),
      told: cardpos === 4 ? together : '',
    })),
    ...set.map((kind, i) => {
      // Levels change while the cases are built, so each one lists the books raised so far at
      // level 2 and the rest at level 1. The reading cases stand earlier in the array and still
      // see ones.
      levels[i] = 2;
      const raised = set.slice(0, i + 1).map((each) => rowOf(each, 2)['强化技能说明|s']);
      return {
        name: `${kind} is raised`,
        // Uses up the second copy of the kind, as the first is the one being raised.
        act: () => ask(0, kind, { costonlyids: [booksOf(kind)[1].onlyid] }),
        listed: attrsOf(levels),
        told: [together, ...raised].join(),
      };
    }),
  ]);
});

test('star lords', (game) => {
  const { player } = game;
  const id = grown(game);
  const form = player.row('mydb_cardobj_tbl', player.heroes.get(id)!.cardid)!;
  const stages = player.table('mydb_xinglingjichu_tbl_utf8').filter((row) => row['属性加成职业|d'] === form['职业|d']);
  const [first] = stages;
  const own = stages.filter((row) => row['原型id|d'] === first['原型id|d']);
  const levels = player.table('mydb_xinglingqianghua_tbl').filter((row) => row['星君id|d'] === first['原型id|d']);
  const stars = player.table('mydb_xinglingjuexing_tbl').filter((row) => row['星灵原型id|d'] === first['原型id|d']);
  const skills = player.table('mydb_skillinfo_tbl');
  const costs = [...own.map((row) => row['晋升消耗|s']), ...levels.map((row) => row['消耗|s'])].flatMap((text) =>
    pairs(text),
  );
  player.gain([...new Set(costs.map(({ type }) => type))].map((item) => `${item}_9000`).join('|'));
  player.gain('701001_900000000');
  // Index of the stage that the lord has reached. The requests read it when they run, so those
  // after a promotion would name the new stage's id.
  let stage = 0;
  const ask =
    (type: number, cardonlyid = 0) =>
    () => {
      SysRef.sendRpcNotice('3.201', { type, starid: own[stage]['星灵id|d'], cardonlyid });
      game.wait(400);
    };
  ask(1)();
  // The stage raises the attributes of the level by ten-thousandths: a value of 100 with 1500
  // extra becomes 115. Level 0 or star 0 may have no row and then adds nothing.
  const lord = (level: number, star: number, at: number) => ({
    listed: [
      ...pairs(levels.find((row) => row['强化等级|d'] === level)?.['属性|s']).map(
        ({ type, value }) => `${type}_${Math.round(value * (1 + own[at]['强化属性额外加成|d'] / 10_000))}`,
      ),
      stars.find((row) => row['觉醒星级|d'] === star)?.['属性|s'],
    ].join('|'),
    told: skills.find((row) => row['id|d'] === own[at]['晋升技能id|d'] && row['level|d'] === own[at]['技能等级|d'])![
      'effDesc|s'
    ],
  });
  // Each step builds on the one before: the lord is worn, raised ten times by one level, then
  // promoted. The cases cannot be reordered or run alone.
  check(game, id, {}, [
    { name: 'worn', act: ask(5, id), ...lord(0, 0, 0) },
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((level) => ({ name: `${level}`, act: ask(2), ...lord(level, 0, 0) })),
    {
      name: 'promoted',
      // The request has to name the old stage, so the index moves on only afterwards.
      act: () => {
        ask(4)();
        stage++;
      },
      ...lord(10, 0, 1),
    },
  ]);
});

test('skills and things bring what their texts say', (game) => {
  const { player } = game;
  const read = reader(game);
  const skills = new Map(player.table('mydb_skillinfo_tbl').map((row) => [`${row['id|d']}_${row['level|d']}`, row]));
  const broughtBy = (text: string): string =>
    text
      .split('|')
      .flatMap((skill) => skills.get(skill)?.['attrs|s'] || [])
      .join('|');
  const told: (readonly [text: string, attrs: string])[] = [
    ...[...skills.values()].flatMap((row) => (row['attrs|s'] ? [[row['effDesc|s'], row['attrs|s']] as const] : [])),
    ...player
      .table('mydb_ExpeditionSkill_tbl')
      .map((row) => [row['技能描述|s'], broughtBy(row['附带技能|s'])] as const),
    ...player.table('mydb_item_equipgm_tbl').map((row) => [row['词条描述|s'], row['词条属性|s']] as const),
    ...player.table('mydb_shenqipifu_tbl').map((row) => [row['皮肤属性说明|s'], row['附加属性|s']] as const),
    ...player.table('mydb_yibao_tbl_utf8').map((row) => {
      // A text that starts with 强化到5级 is compared with level 5. Without such a start level stays
      // empty, and Number turns that into 0.
      const [, level = ''] = /^强化到(\d+)级/.exec(row['强化效果激活文本_su8|s']) ?? [];
      const levels = player.table('mydb_yibaoqianghua_tbl_utf8');
      const now = levels.find((each) => each['异宝ID|d'] === row['异宝ID|d'] && each['强化等级|d'] === Number(level));
      return [row['强化效果激活文本_su8|s'], broughtBy(now?.['强化效果|s'] ?? '')] as const;
    }),
  ];
  // Sums both sides first, so a text may name attributes in another order than the pairs, or split
  // one amount in two.
  const textOf = (amounts: readonly AttrPair[]): string => JSON.stringify(sum(amounts));
  const wrong = told.filter(([text, attrs]) => textOf(read(text)) !== textOf(pairs(attrs)));
  expect(told.length).toBeGreaterThan(1000);
  expect(wrong).toEqual([]);
});

test('no skill speaks of a star that its hero never reaches', ({ player }) => {
  // Gives the star at which a form carries a skill of a certain level. A Map keeps the last entry
  // for a key, so the reversal makes the earliest table row win.
  const known = new Map(
    player
      .table('mydb_cardobj_tbl')
      .filter((row) => row['英雄标识|d'] < MONSTERS)
      .flatMap((row) => pairs(row['挂接技能|s']).map(({ type, value }) => [`${type}_${value}`, row['星级|d']] as const))
      .reverse(),
  );
  const wrong = player.table('mydb_skillinfo_tbl').flatMap((row) => {
    const [, star, level] = /^(\d+)星时提升至(\d+)级$/.exec(row['upDesc|s']) ?? [];
    const isOwn = known.has(`${row['id|d']}_${row['level|d']}`);
    // For "9星时提升至3级" the same skill at level 3 must first stand in a row with 9 stars. A level
    // that no hero carries gives undefined and is reported as well.
    return isOwn && star && known.get(`${row['id|d']}_${Number(level)}`) !== Number(star) ? [row['name|s']] : [];
  });
  expect(wrong).toEqual([]);
});
