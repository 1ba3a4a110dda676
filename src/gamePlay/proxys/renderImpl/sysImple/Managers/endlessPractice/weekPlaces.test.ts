import { expect, test } from 'vitest';
import { postOf, ranked } from '#sample';
import type { Role } from '#server/game/Role';
import { TestRealm } from '#test/TestRealm';
import { ENDLESS_RANKING } from './EndlessCmd';
import endlessPractice from './endlessPractice.sample';

test('heroes who go on alone at the end of a week come to no place that somebody else is rewarded for', () => {
  const realm = new TestRealm([endlessPractice]);
  const { clock } = realm;
  const [first, other] = realm.join('甲守', '乙守');
  const rankings = first.shared('rankings', () => new Map<number, { players: Map<Role, { value: () => number }> }>());
  rankings.get(ENDLESS_RANKING)!.players.get(first)!.value = () => 39;
  // It was a Wednesday.
  clock.now = first.beginOf(first.today + 5) - 1;
  realm.tick();
  other.answer('13.10', {} as never);
  clock.now += 1;
  realm.tick();
  const rewarded = [first, other].map((role) =>
    Number(
      postOf(role)
        .of(role)
        .at(-1)
        ?.text.match(/第(\d+)名/)?.[1],
    ),
  );
  const places = ranked(first, ENDLESS_RANKING)!;
  expect(rewarded).toEqual([first, other].map(({ id }) => places.find(({ guid }) => guid === id)!.rank));
});
