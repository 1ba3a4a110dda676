import { expect, test } from '#test';
import type { SeasonRules } from './seasonRules';
import { bannerIn, beats, fortLifeIn, speedIn, staminaIn } from './seasonRules';
import { ThreeRealmsSeasonParms } from './ThreeRealmsSeasonParms';

/** Every parameter is the same, so that it shows where one counts. */
const season = (feature: number, value: number): SeasonRules => ({ feature, param: () => value });

test('parameters have the form that belongs to their ids', () => {
  const forms = [2, 5, 6, 18].map((id) => ThreeRealmsSeasonParms.parse(id, id === 18 ? '1_2|3_4' : '7_8'));
  expect(forms).toEqual([
    7,
    [7, 8],
    [7],
    [
      [1, 2],
      [3, 4],
    ],
  ]);
  expect(ThreeRealmsSeasonParms.parse(2, '')).toBeNull();
});

test('seasons change marches, homes and fights, the others leave them', () => {
  // Without anything, in the season of currents, as a scout, and as one of the others.
  const marches = [speedIn(season(0, 5000), 20), speedIn(season(2, 5000), 20), speedIn(season(5, 5000), 20, 3)];
  expect([...marches, speedIn(season(5, 5000), 20, 1)]).toEqual([20, 30, 30, 20]);
  expect(speedIn(season(0, 0), 20, 0, 2500)).toBe(25);
  expect([staminaIn(season(2, 4), 10), staminaIn(season(2, 40), 10), staminaIn(season(1, 4), 10)]).toEqual([6, 0, 10]);
  expect([fortLifeIn(season(1, 300), 900, true), fortLifeIn(season(1, 300), 900, false)]).toEqual([1200, 900]);
  expect([1, 2, 3].map((option) => bannerIn(season(5, 2), option))).toEqual([
    { attack: 2, life: 0 },
    { attack: 0, life: 2 },
    { attack: 0, life: 0 },
  ]);
  // Lamp, mist and sword: each beats one of the others, and nobody themselves.
  const pairs = [1, 2, 3].flatMap((own) => [1, 2, 3].filter((other) => beats(own, other)).map((other) => [own, other]));
  expect(pairs).toEqual([
    [1, 2],
    [2, 3],
    [3, 1],
  ]);
});
