/*
 * Plays one account on two clients against the test realm, to check when the first may log in
 * again by itself and when it must ask. A second login is made directly on the realm, then time is
 * moved on and the first client's message layer and connection are looked at.
 */
import { mainLoop } from '#engine';
import type { Line } from '#server/game/Line';
import type { Realm } from '#server/game/Realm';
import type { Role } from '#server/game/Role';
import type { Game } from '#test';
import { expect, test } from '#test';
import { OrvRender } from '../render/OrvRender';
import { LoginMessage } from './view/LoginMessage';

const MINUTE = 60_000;

/** The same player logs in with another client. */
function enterElsewhere({ player }: Game): Line {
  const role = player as Role;
  const { _realm: realm } = player as unknown as { readonly _realm: Realm };
  const { check, token } = realm.accounts.issue(role.account, '', 'another page');
  // The callbacks do nothing, as this client has no page; the tests follow it through isOpen
  // alone.
  const line = realm.connect('game', { send: () => {}, close: () => {} });
  // The fresh token belongs to the same account, and the id names the same role, so the realm sees
  // one player twice.
  line.answering('1.4', { token, tokencheck: check, dwUserOnlyId: role.id } as never);
  return line;
}

const losses: readonly [name: string, lose: (game: Game) => void][] = [
  ['is connected', () => {}],
  [
    'has lost the line',
    (game) => {
      game.loseLine();
      game.receive('2.47');
    },
  ],
  [
    'has lost the line unheard',
    (game) => {
      game.loseLine(true);
      game.receive('2.47');
    },
  ],
];
// However the line was lost, the outcome must be the same.
for (const [name, lose] of losses)
  test(`who goes on at another device while this one ${name} is asked before it logs in again`, async (game) => {
    lose(game);
    const other = enterElsewhere(game);
    for (let minute = 0; minute < 3; minute++) game.wait(MINUTE);
    // This one has slept.
    mainLoop.emit('woke');
    game.wait(MINUTE);
    // May find nothing; the optional chaining below then makes the comparison fail with undefined
    // instead of throwing.
    const question = LoginMessage.layer.children.find((child) => child instanceof LoginMessage);
    // The other line must still be open here: asking alone may not push that player out.
    expect([question?.labMsg.text, question?.btnSure.label, other.isOpen]).toEqual([
      '账号已在别处登录',
      '在此登录',
      true,
    ]);
    game.tap(question!.btnSure);
    // The answer takes effect through a restart of the game, after which the connections have
    // changed sides.
    await game.restart();
    expect([OrvRender.net.connected, other.isOpen]).toEqual([true, false]);
  });

test('who has left the other device comes back without a question', (game) => {
  game.loseLine();
  game.receive('2.47');
  // Closed at once, so the role is in use nowhere else when the client tries again within the
  // minute.
  enterElsewhere(game).close();
  game.wait(MINUTE);
  expect([OrvRender.net.connected, LoginMessage.layer.children]).toEqual([true, []]);
});
