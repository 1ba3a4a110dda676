/*
 * Builds two pictures as strings of SVG markup: a moonlit hall hung with weapons, and a stand for
 * one weapon. Each painter receives `w`, asks it for gradients and joins shapes in painting order,
 * so whatever comes later in a sum covers what came before. The exported table pairs every painter
 * with the width and height its coordinates were drawn for, so a changed size needs changed
 * coordinates too.
 */
import { cloudLine } from '../cloud';
import type { Weapon } from '../hero/look';
import { lookOf } from '../hero/look';
import { weapon } from '../hero/weapon';
import { cream, gold, ink } from '../palette';
import { Seed } from '../seed';
import { dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/**
 * Mirrors a shape about the vertical line `middle` and keeps the original, since x becomes 2 *
 * middle - x. With 375 the pillar's edge at 62 turns up again at 688, so one side has to be drawn
 * only once.
 */
const both = (shape: string, middle = 375): string => shape + place(`translate(${2 * middle} 0) scale(-1 1)`, shape);

const armoury: Painter = (w) => {
  const seed = new Seed('armoury', 1);
  const pillar =
    fill('M-6 0H62V700H-6Z', w.across('#0D1226', '#2B2F58', '#14183A')) +
    line('M62 0V700', gold, 2.4, 0.6) +
    fill('M-6 640H74V700H-6Z', w.down('#3A3F70', '#14183A')) +
    line('M-6 640H74', gold, 2, 0.7) +
    place('translate(28 420)', cloudLine(0, 0, 22, gold, 1.6, 0.55)) +
    place('translate(28 300)', cloudLine(0, 0, 22, gold, 1.6, 0.4));
  const drape =
    fill('M0 0H210C180 70 110 96 62 92C66 150 40 190 0 200Z', w.slant('#7E2F3A', '#3A1A34')) +
    line(
      'M210 0C180 70 110 96 62 92C66 150 40 190 0 200M150 0C130 50 90 70 50 74M90 0C80 34 50 50 20 60',
      gold,
      2,
      0.55,
    );
  // The rest of the collection, fanned out behind the chosen one as shapes in the moon's colour.
  const tint = (drawing: string, tone: string) => drawing.replace(/"(?:#[\dA-Fa-f]{6}|url\([^)]*\))"/g, `"${tone}"`);
  // Degrees away from upright, negative to the left, with the weapon shown there. The angles are
  // symmetrical but the kinds are not: a spear at -57 faces a staff at 57.
  const others: [number, Weapon][] = [
    [-57, 'spear'],
    [-37, 'sword'],
    [-18, 'staff'],
    [18, 'spear'],
    [37, 'sword'],
    [57, 'staff'],
  ];
  // The weapons turn about (375, 640), which lies 210 below the moon's centre. `reach` is the
  // distance from there to the moon's far edge along the ray, and the root stays real because 246
  // is more than 210. At 18 degrees it is about 437, which puts the weapon at y 419 before the
  // turn; at 57 degrees it is about 286, giving 561. So the outer ones sit lower and keep inside
  // the disc.
  const fan = `<clipPath id="moon"><circle cx="375" cy="430" r="246"/></clipPath><g clip-path="url(#moon)">${others
    .map(([turn, kind]) => {
      const a = (turn * Math.PI) / 180,
        reach = 210 * Math.cos(a) + Math.sqrt(246 ** 2 - (210 * Math.sin(a)) ** 2);
      return place(
        `rotate(${turn} 375 640) translate(375 ${Math.round(640 - reach * 0.94 + 190)}) scale(1.4)`,
        tint(weapon({ ...lookOf('1001-5', 1, 'woman'), weapon: kind }, w), '#7FA6D2'),
      );
    })
    .join('')}</g>`;
  // The light rays are 260 long and the moon's radius is 246, so the clip cuts off their flat
  // ends. That clip is defined inside `fan`, further down the string; the reference goes by id, so
  // the order does not matter, but `fan` cannot be dropped without its clip. The drapes follow the
  // pillars in order to hang over their tops.
  return (
    fill('M0 0H750V900H0Z', w.down('#0D1024', '#1B2148', '#31407A', '#3E5E8E', '#1A2348', ink)) +
    dot(375, 430, 470, w.glow('#9FE8FF', 0.75)) +
    dot(375, 430, 246, w.down('#DDF6FF', '#8FB8E0', '#41589A')) +
    ring(375, 430, 262, gold, 3, 0.9) +
    ring(375, 430, 276, gold, 1.4, 0.6) +
    ring(375, 430, 330, cream, 1.4, 0.3) +
    Array.from({ length: 24 }, (_, i) =>
      place(`rotate(${i * 15} 375 430)`, fill('M375 154L380 165L375 176L370 165Z', gold, 0.8)),
    ).join('') +
    Array.from({ length: 34 }, () =>
      dot(
        seed.between(70, 680),
        seed.between(120, 700),
        seed.between(1, 3),
        cream,
        Number(seed.between(0.3, 0.9).toFixed(1)),
      ),
    ).join('') +
    `<g clip-path="url(#moon)">${Array.from({ length: 18 }, (_, i) => place(`rotate(${i * 20 + 10} 375 430)`, fill('M375 430L352 170H398Z', '#FFFFFF', i % 2 ? 0.1 : 0.18))).join('')}</g>` +
    fan +
    both(pillar) +
    both(drape) +
    fill('M0 700H750V900H0Z', w.down('#2B3768', '#12162E')) +
    oval(375, 742, 330, 52, w.glow('#C8F4FF', 0.9)) +
    [90, 150, 230]
      .map(
        (r) =>
          `<ellipse cx="375" cy="742" rx="${r}" ry="${r * 0.17}" fill="none" stroke="${gold}" stroke-opacity=".6" stroke-width="2"/>`,
      )
      .join('')
  );
};

/** The stand for the chosen weapon. */
const cradle: Painter = (w) => {
  // The outline is symmetrical about its own x of 0, so `s` only widens it and no mirrored variant
  // is needed.
  const petal = (x: number, s: number) =>
    place(
      `translate(${x} 60) scale(${s} 1)`,
      fill('M0 -44C24 -20 34 10 20 40H-20C-34 10 -24 -20 0 -44Z', w.down('#BFE4F4', '#41589A', '#1B2148')) +
        line('M0 -44C24 -20 34 10 20 40H-20C-34 10 -24 -20 0 -44Z', gold, 2.4),
    );
  // The petals go from the outside inwards, so that the middle one overlaps its neighbours. Their
  // feet reach y 100 and the base begins at 92, which hides the lowest 8 units.
  return (
    oval(210, 118, 200, 26, ink, 0.5) +
    petal(70, 1) +
    petal(350, 1) +
    petal(128, 1.1) +
    petal(292, 1.1) +
    petal(210, 1.3) +
    fill('M40 92H380L350 124H70Z', w.down('#3E4C88', '#14183A')) +
    line('M40 92H380L350 124H70Z', gold, 2.6) +
    place('translate(210 110)', cloudLine(0, 0, 14, gold, 1.6))
  );
};

/** The hall of divine weapons. */
export const armouryPictures = {
  armoury: [[750, 900], armoury],
  weaponCradle: [[420, 150], cradle],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
