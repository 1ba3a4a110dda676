/*
 * Tests the loans of heroes between guild mates in both modes, through the support panel and
 * through raw messages. Each test first joins a guild of robots, since there must be mates who
 * lend. They check the daily limits, the use of a hired hero in a battle and in a line-up, and the
 * reminder.
 */
import { localStore } from '#engine';
import { CardTool, RDBinder, RDType, SysRef } from '#game';
import { guildsOf } from '#sample';
import type { Role } from '#server/game/Role';
import type { Game } from '#test';
import { expect, test } from '#test';

const PILLAR = 0;
const ABYSS = 1;
const TEAM = 28;
const FIGHTER = 1;

const joinRobots = ({ player }: Game): void => {
  const guilds = guildsOf(player);
  // Sorted from the weakest up and then cut to those with a guild, so the first is the weakest
  // robot that has one.
  const [weakest] = player.robots.toSorted((a, b) => a.power - b.power).filter((robot) => guilds.of(robot));
  guilds.admit(guilds.of(weakest)!, player);
};

test('a mate’s hero is hired for a day, and fights in the abyss with the power that it has at home', (game) => {
  joinRobots(game);
  const { player } = game;
  const { godCastSupport } = SysRef;
  godCastSupport.showPanel(ABYSS);
  const panel = game.shown(godCastSupport);
  // The offers have to come strongest first.
  expect(panel.listHero.array.map(({ cp }) => cp)).toEqual(
    panel.listHero.array.map(({ cp }) => cp).toSorted((a, b) => b - a),
  );
  // The corridor's first stage bars fighters.
  const wanted = panel.listHero.array.findIndex(({ card }) => card.job !== FIGHTER);
  // Any other row will do: the second if the wanted one is first, or else the first.
  const other = wanted ? 0 : 1;
  game.tap(panel.listHero.cells[wanted], 'upBtn');
  game.wait(200);
  // After one hire just that row is gray; the next turns them all gray, as the day's two are used
  // up.
  expect([wanted, other].map((i) => panel.listHero.array[i].isGray)).toEqual([true, false]);
  game.tap(panel.listHero.cells[other], 'upBtn');
  game.wait(200);
  // Two a day.
  expect(panel.listHero.array.every(({ isGray }) => isGray)).toBe(true);

  const hired = godCastSupport.getHireHrros(ABYSS);
  const ids = (robot?: boolean): number[] => godCastSupport.getHireArr(hired, robot).map(({ OnlyID }) => OnlyID);
  // Leaving out the second argument means the same as false.
  expect(ids()).toEqual(ids(false));
  const own = CardTool.getCards();
  const cards = godCastSupport.getHireArr(hired);
  // Own cards come first and hired ones after them, so cutting off as many as the player owns
  // leaves the guests, in the order of their hire.
  const scores = cards.slice(own.length).map(({ Data }) => Data.disInfo?.hireScoreVal);
  expect(scores).toEqual([wanted, other].map((i) => panel.listHero.array[i].cp));

  // The second hire may be a fighter, so the guest is looked for by job and not taken by position.
  const guest = cards.slice(own.length).find(({ job }) => job !== FIGHTER)!;
  // The server gets the id that the card has at its owner's, together with that owner's id below,
  // and not the `OnlyID` of the guest.
  const unit = { cardonlyid: CardTool.getSrcOnlyID(guest.OnlyID), postype: 0, belongtype: TEAM };
  SysRef.sendRpcNotice('7.2', { ftype: TEAM, cardids: [{ ...unit, fromonlyid: guest.playerOnlyID }] });
  SysRef.sendRpcNotice('7.36', { operate: 0, stageid: 1101 });
  game.wait(200);
  const { carobjs = [] } = player.lastFights[0].record;
  expect(carobjs.filter(({ isplayerteam }) => isplayerteam).map(({ cardid }) => cardid)).toEqual([guest.CardID]);
  // A day later the loan has run out.
  game.wait(24 * 3_600_000);
  expect(godCastSupport.getHireHrros(ABYSS)).toEqual([]);
});

test('whoever has the corridor and not yet the pillar hires heroes for it', (game) => {
  joinRobots(game);
  // The test needs a level at which the corridor is open and the pillar isn't, so that each mode
  // must be checked by its own function.
  (game.player as Role).belongings.level = 67;
  const { godCastSupport } = SysRef;
  godCastSupport.showPanel(ABYSS);
  const panel = game.shown(godCastSupport);
  game.tap(panel.listHero.cells[0], 'upBtn');
  game.wait(200);
  expect(godCastSupport.getHireHrros(ABYSS)).toHaveLength(1);
});

test('own heroes are lent so often a day, and each once', (game) => {
  joinRobots(game);
  const { godCastSupport } = SysRef;
  godCastSupport.showPanel(ABYSS);
  const panel = game.shown(godCastSupport);
  // The second tab lists the player's own heroes for lending.
  panel.tabSupport.selectedIndex = 1;
  for (const i of [0, 1, 2]) {
    game.tap(panel.listHero.cells[i], 'upBtn');
    game.wait(200);
  }
  expect(panel.listHero.array).toHaveLength(CardTool.getCards().length);
  // Three were lent, yet each row is gray: the day's limit blocks the others too.
  expect(panel.listHero.array.every(({ isGray }) => isGray)).toBe(true);
  expect(game.messages()).toEqual(Array(3).fill('已派出，获得宗门贡献x80,一袋灵贝x2'));
  const [{ cardonlyid }] = panel.listHero.array;
  // Sent past the gray buttons, so the server has to answer by itself, for either mode.
  for (const type of [ABYSS, PILLAR]) SysRef.sendRpcNotice('30.18', { operate: 0, type, cardonlyid });
  game.wait(200);
  expect(game.messages()).toHaveLength(2);
  expect(godCastSupport.getSupNumByIndex(PILLAR, 1)).toBe(2);
});

test('the divine pillar takes hired heroes into its line-up, and reminds once a day', (game) => {
  joinRobots(game);
  const { godCastSupport, godCastSupportFormatManager } = SysRef;
  // At the button, and at the door that leads there.
  const reminds = () => [2, 0].map((place) => RDBinder.isOn(RDType.genType(203, 0, place)));
  // It waits for a look, whatever else the server tells.
  godCastSupport.checkTip(PILLAR);
  expect(reminds()).toEqual([true, true]);
  godCastSupport.showPanel(PILLAR);
  // Opening the panel counts as the look, and puts out both dots.
  expect(reminds()).toEqual([false, false]);
  const panel = game.shown(godCastSupport);
  // Kept from before the hire, to know below whose hero stands in the line-up.
  const [{ playerid }] = panel.listHero.array;
  game.tap(panel.listHero.cells[0], 'upBtn');
  game.wait(200);
  godCastSupport.closeMe();
  godCastSupport.openFmt(PILLAR, () => {}, null);
  const { listCard } = game.shown(godCastSupportFormatManager);
  // Those of others stand first.
  expect(`${listCard.array[0].card.playerOnlyID}`).toBe(`${playerid}`);
  // The key begins with the player's id; one that was never stored counts as 0.
  const seenUntil = (key: string) => Number(localStore.get(`${game.player.id}${key}`) ?? 0);
  // The look at the pillar is stored as a time still ahead, and the abyss has no entry: each mode
  // reminds on its own.
  expect([seenUntil('godCastSupCheckTip') > game.player.now, seenUntil('AbyssCheckTip')]).toEqual([true, 0]);
});
