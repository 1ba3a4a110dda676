/*
 * Paints a cut through the ground with a lit burial chamber at the foot of a shaft, and the pieces
 * that go with it: grass, a vessel of treasure, the chamber's floor, a digger and a lamp. The
 * backdrop and the floor share one outline of the chamber, so the floor, a picture of its own,
 * fits over the backdrop at floorPlace. Strings are joined in paint order, from the sky inwards to
 * the winch. A painter that scatters things takes its numbers from a single Seed in sequence, so
 * an added, dropped or moved draw changes everything drawn from it afterwards.
 */
import { lock } from '../brush';
import { person, standing } from '../figure';
import type { Being } from '../hero/look';
import { lookOf } from '../hero/look';
import { icon } from '../icon';
import { cream, gold, ink, mix, oldGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { resting } from '../skeleton/pose';
import { at, dot, fade, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { part } from './parts';

/**
 * Adds the mirror image about the line x = middle: x becomes 2 * middle - x, so 100 becomes 650
 * with the default. The vessel passes 0 because it is drawn around its own centre line.
 */
const both = (shape: string, middle = 375): string => shape + place(`translate(${2 * middle} 0) scale(-1 1)`, shape);
/**
 * A shaft 106 wide, from x = 322 to 428, that opens into a chamber with its floor at y = 886. It
 * serves as clip, shade and rim here and as the clip in floor. The gold line at the end of floor
 * repeats its lower edge by hand and has to change with it.
 */
const cave =
  'M322 250C326 300 316 340 322 388C300 424 196 424 140 500C92 566 96 690 104 790C110 850 150 880 210 886H540C600 880 640 850 646 790C654 690 658 566 610 500C554 424 450 424 428 388C434 340 424 300 428 250Z';
/**
 * A wavy line across the picture in six curves of 125. The curves start and end exactly at y and
 * only their control points stray, by up to 16, so that neighbours meet without a step. One seam
 * uses twelve draws.
 */
const seam = (y: number, seed: Seed) => {
  let path = at`M0 ${y}`;
  for (let x = 0; x < 750; x += 125)
    path += at`C${x + 40} ${y + seed.between(-16, 16)} ${x + 85} ${y + seed.between(-16, 16)} ${x + 125} ${y}`;
  // Left open, so that the caller can close it for a fill and also stroke the bare edge.
  return path;
};
/**
 * Turns a figure's drawing into a statue in three passes. The svg wrapper goes, so that the rest
 * can sit inside a group; the colours become stone; and ids get a g in front, together with the
 * href and url references to them. Ids and references must change alike, or the figure would lose
 * its washes.
 */
const stoneGuard = (where: string) =>
  place(
    where,
    standing('4001-3', 4, 'man')
      .replace(/<svg[^>]*>|<\/svg>/g, '')
      .replace(/#([\dA-Fa-f]{6})(?=")/g, (_, c: string) => {
        // Brightness from 0 to 1, weighted towards green as the eye is: FF0000 gives 0.3 and
        // FFFFFF gives 1. It sets the place between the dark and the light stone tone, so the
        // figure's shading survives while its hues go.
        const light =
          (parseInt(c.slice(0, 2), 16) * 0.3 + parseInt(c.slice(2, 4), 16) * 0.59 + parseInt(c.slice(4), 16) * 0.11) /
          255;
        return mix('#4A3040', '#C08A5C', light);
      })
      .replace(/( id="| href="#|url\(#)/g, '$1g'),
  );

const tomb: Painter = (w) => {
  // Feeds the seams, then the stones, then the specks of light in the shaft, in that order.
  const seed = new Seed('tomb', 3);
  // Height of the upper seam, then the colours at its top and foot. The rows must go downwards,
  // because a layer is filled to the bottom of the picture and the next one covers its lower part.
  const layers: [number, string, string][] = [
    [262, '#6B4A40', '#543843'],
    [392, '#523746', '#44304A'],
    [548, '#412E4A', '#352944'],
    [716, '#33284A', '#282341'],
    [872, '#262244', '#1A1B33'],
    [1010, '#181A31', ink],
  ];
  const earth = layers
    .map(([y, top, foot]) => {
      // Made once and used twice: a second call would draw new numbers, and the light line would
      // miss the edge of the fill.
      const path = seam(y, seed);
      return fill(`${path}V1334H0Z`, w.down(top, foot)) + line(path, '#D9A06A', 2, 0.28);
    })
    .join('');
  // Strewn over the whole width, the chamber included; those that fall there vanish under its back
  // wall, which is painted later.
  const stones = Array.from({ length: 70 }, () => {
    const x = seed.between(0, 750);
    const y = seed.between(290, 1000);
    const r = seed.between(3, 13);
    return oval(x, y, r, r * 0.62, seed.chance(0.5) ? '#8A6A62' : '#1E1B36', 0.35);
  }).join('');
  // x and length of a root hanging from the first seam at y = 262. A side root leaves it at 0.4 of
  // the length: [60, 90] runs down to (56, 352) and branches at (60, 298).
  const roots = [
    [60, 90],
    [120, 60],
    [236, 80],
    [520, 70],
    [610, 100],
    [700, 60],
  ]
    .map(([x, l]) =>
      line(
        at`M${x!} 262C${x! - 14} ${262 + l! * 0.4} ${x! + 12} ${262 + l! * 0.6} ${x! - 4} ${262 + l!}M${x!} ${262 + l! * 0.4}L${x! + 18} ${262 + l! * 0.75}`,
        '#2A1E2C',
        4,
        0.6,
      ),
    )
    .join('');
  const bricks =
    Array.from({ length: 7 }, (_, i) => {
      // Seven arches around (375, 680), with radii from 92 to 356 and straight legs down to y =
      // 890.
      const r = 92 + i * 44;
      return `<path d="M${375 - r} 890V${690 - 10}A${r} ${r} 0 0 1 ${375 + r} ${690 - 10}V890" fill="none" stroke="#3A2838" stroke-opacity=".3" stroke-width="2.4"/>`;
    }).join('') +
    Array.from({ length: 25 }, (_, i) => {
      // Twenty-five joints, 7.5 degrees apart, from the left over the top to the right. The sine
      // is subtracted because y grows downwards: i = 12 runs straight up from y = 544 to 320.
      const a = Math.PI * (i / 24);
      return line(
        at`M${375 - Math.cos(a) * 136} ${680 - Math.sin(a) * 136}L${375 - Math.cos(a) * 360} ${680 - Math.sin(a) * 360}`,
        '#3A2838',
        2,
        0.22,
      );
    }).join('');
  // What still lies deeper.
  const buried = (
    [
      ['antique/8', 40, 856, 0.62, -20],
      ['coin/5', 664, 822, 0.6, 16],
      ['antique/14', 118, 908, 0.56, 12],
      ['mask/4', 600, 910, 0.6, -14],
      ['bell/2', 680, 704, 0.5, 20],
    ] as const
  )
    .map(([id, x, y, size, turn]) => {
      // The id is split into the two arguments of icon; the cast is needed because split promises
      // only string[]. x and y are the corner of a 100 wide drawing, so the first, at (40, 856)
      // and size 0.62, has its middle and its dark hollow at (71, 887).
      const drawing = icon(...(id.split('/') as [string, string])).replace(/<svg[^>]*>|<\/svg>/g, '');
      return (
        oval(x + 50 * size, y + 50 * size, 62 * size, 54 * size, '#15142B', 0.55) +
        fade(0.62, place(`translate(${x} ${y}) scale(${size}) rotate(${turn} 50 50)`, drawing))
      );
    })
    .join('');
  // Two guardians of stone in their niches.
  const niche = (x: number) => {
    // 124 wide and round at the top, which reaches y = 534, just under the frieze.
    const arch = `M${x - 62} 800V600A62 66 0 0 1 ${x + 62} 600V800Z`;
    return fill(arch, w.down('#3A2838', '#6E443E')) + line(arch, '#D9A06A', 2.4, 0.6);
  };
  // The second guard has a negative x scale, which makes it the mirror image of the first. The 19
  // diamonds run from x = 114 to 636 between the two lines of the frieze.
  const wall =
    niche(180) +
    niche(570) +
    stoneGuard('translate(180 786) scale(.96)') +
    stoneGuard('translate(570 786) scale(-.96 .96)') +
    line('M100 520H650M100 506H650', '#D9A06A', 2.2, 0.35) +
    Array.from({ length: 19 }, (_, i) =>
      place(`translate(${114 + i * 29} 513)`, fill('M-5 0L0 -5L5 0L0 5Z', '#D9A06A', 0.5)),
    ).join('');
  // The ground and what lies in it come before the hollow, which then cuts through them. Inside
  // the clip, the cone of daylight and two of the glows come after the wall, so they also light
  // the guards. The shade around the hollow is the same outline enlarged about (375, 640), which
  // is why it is moved there and back.
  return (
    fill('M0 0H750V300H0Z', w.down('#0C1D2B', '#12394A', '#2F7470', '#A9C9A6')) +
    dot(375, 176, 190, w.glow('#FFF1BE', 0.7)) +
    dot(375, 176, 92, w.down('#FFFBE6', '#F8E3A6')) +
    ring(375, 176, 110, gold, 1.6, 0.5) +
    peak(w, 120, 270, 260, 130, '#23595B', '#8FBFA6', 4) +
    peak(w, 640, 270, 280, 150, '#23595B', '#8FBFA6', 7) +
    mistBand(w, 375, 258, 900, 70, '#EAF3DE', 0.8) +
    earth +
    stones +
    roots +
    buried +
    fill(
      'M0 254C120 244 230 250 318 252L322 268C220 272 110 266 0 274ZM750 254C630 244 520 250 432 252L428 268C530 272 640 266 750 274Z',
      w.down('#5FA08A', '#1D4A48'),
    ) +
    // The hollow: its lit rim, its vaulted back wall, the light that falls in.
    `<clipPath id="cave"><path d="${cave}"/></clipPath>` +
    place('translate(375 640) scale(1.045 1.03) translate(-375 -640)', fill(cave, '#1B1530', 0.75)) +
    `<g clip-path="url(#cave)">${fill('M80 240H670V900H80Z', w.down('#3A4A5C', '#5A4258', '#96584A', '#D98E4C', '#B5733F'))}${bricks}${dot(375, 700, 330, w.glow('#FFD68A', 1))}${wall}${fill('M322 236H428L540 900H210Z', w.fadeDown('#E9F6D8', 0.42, 0))}${dot(375, 420, 190, w.glow('#FFD68A', 0.85))}${dot(375, 620, 260, w.glow('#FFE08A', 0.9))}</g>` +
    line(cave, w.down('#A9C9A6', '#D9A06A', gold), 3, 0.85) +
    // The winch over the shaft.
    Array.from({ length: 26 }, () =>
      dot(
        seed.between(250, 500),
        seed.between(440, 640),
        seed.between(1.2, 3.4),
        cream,
        Number(seed.between(0.4, 0.95).toFixed(1)),
      ),
    ).join('') +
    fill('M296 240H454V262H296Z', '#2A1E2C') +
    fill('M300 244H450V258H300Z', w.down('#C08A5C', '#7A4B36')) +
    line('M338 244V258M376 244V258M414 244V258', '#2A1E2C', 2) +
    line('M300 262L372 150M450 262L378 150M322 232H428', '#2A1E2C', 9) +
    line('M300 262L372 150M450 262L378 150M322 232H428', '#9A6A48', 4.5) +
    dot(375, 156, 11, '#2A1E2C') +
    dot(375, 156, 6, gold)
  );
};
const turf: Painter = (w) => {
  // Both sides draw from this one Seed, so they differ instead of being mirror images.
  const seed = new Seed('turf', 2);
  const side = (left: boolean) =>
    Array.from({ length: 12 }, (_, i) => {
      // From the edge inwards: the left blades stand at x = -8 to 179, the right ones at 758 to
      // 571, and the middle stays free. Heights fall by 9 a step, and the sign of lean bends both
      // sides towards the middle.
      const x = left ? i * 17 - 8 : 758 - i * 17,
        high = 170 - i * 9 + seed.between(-26, 26),
        lean = (left ? 1 : -1) * seed.between(4, 34),
        foot = 282;
      // Every third blade is lighter, and every second one, from the first on, carries a plume
      // whose place follows the lean.
      return (
        fill(
          lock(x, foot, x + lean * 0.2, foot - high * 0.6, x + lean, foot - high, 8),
          i % 3 ? '#0E2C30' : '#16413F',
        ) +
        (i % 2
          ? ''
          : fill(
              lock(x + lean * 0.86, foot - high + 40, x + lean, foot - high + 10, x + lean * 1.3, foot - high - 22, 12),
              w.down('#E9D9A4', '#8A7440'),
            ))
      );
    }).join('');
  // Left before right: swapping the calls would swap the numbers they draw.
  return side(true) + side(false);
};
const vessel: Painter = (w) => {
  // Drawn around the middle of the mouth at (0, 0) and moved into the picture at the end. This
  // outline has a flat top and is only stroked; the bronze front has the same sides, but its top
  // follows the near rim.
  const body = 'M-168 0C-176 70 -170 150 -120 206C-70 244 70 244 120 206C170 150 176 70 168 0Z';
  const bronze = w.across('#0B2429', '#1C5A54', '#4FA08A', '#7CC7A8', '#2F7A6C', '#134040', '#0B2429');
  // The left ear; the right one is the same path under scale(-1 1).
  const ear = 'M-150 -6V-74C-150 -96 -92 -96 -92 -74V-12H-110V-66C-110 -74 -132 -74 -132 -66V-6Z';
  // The old mask of such vessels: horns, eyes and cheeks, each half the other's mirror.
  const mask =
    both(
      line('M-16 84H-52C-92 84 -104 112 -82 122C-66 128 -60 110 -72 106', gold, 7) +
        line('M-30 98C-44 98 -50 104 -54 112', gold, 4) +
        place(
          'translate(-42 136)',
          fill('M-24 4C-18 -16 14 -16 24 2C14 16 -14 18 -24 4Z', '#0B2429'),
          fill('M-17 2C-11 -10 9 -10 16 2C9 10 -11 11 -17 2Z', w.down(cream, gold)),
          fill('M-4 -9H4V11H-4Z', '#0B2429'),
        ) +
        line('M-8 172C-30 190 -62 186 -76 166C-84 152 -66 146 -62 158', gold, 5) +
        line('M-96 146C-112 148 -118 170 -100 174', gold, 4),
      0,
    ) + fill('M0 78L11 96L7 150L14 172L0 186L-14 172L-7 150L-11 96Z', w.down('#FFF1BE', oldGold));
  const studs = Array.from({ length: 13 }, (_, i) => {
    // x goes from -144 to 144 in steps of 24. The height follows the belly's curve: 48 in the
    // middle and about 40.6 at the ends.
    const x = -144 + i * 24;
    return dot(x, 40 + 8 * (1 - (x / 150) ** 2), 6.5, w.slant('#FFE9A8', oldGold));
  }).join('');
  // The treasure has to be painted between the mouth and the bronze front. The front then hides
  // its lower parts, and it seems to stand inside the vessel.
  return place(
    'translate(230 150)',
    place('scale(1)', fill(ear, w.down('#7CC7A8', '#1C5A54')) + line(ear, gold, 2.6)),
    place('scale(-1 1)', fill(ear, w.down('#7CC7A8', '#1C5A54')) + line(ear, gold, 2.6)),
    oval(0, 0, 168, 34, '#5C3F12'),
    oval(0, 3, 152, 26, w.round('#FFFFFF', '#FFF5C2', '#FFC85A')),
    // What glitters over the rim.
    place(
      'translate(-78 -10) rotate(-16)',
      fill(
        'M-22 16C-34 -10 -22 -26 -11 -34V-48H11V-34C22 -26 34 -10 22 16Z',
        w.across('#9FD4E8', '#FFFFFF', '#5E9FC0'),
      ),
      line('M-22 16C-34 -10 -22 -26 -11 -34V-48H11V-34C22 -26 34 -10 22 16M-28 -8C-10 -16 8 0 28 -8', '#2A5C80', 2.4),
      fill('M-15 -54H15V-46H-15Z', gold),
    ),
    place(
      'translate(4 -34)',
      dot(0, 0, 40, w.slant('#D9FFE8', '#2CB48B')),
      dot(0, 0, 13, '#FFE9A8'),
      ring(0, 0, 40, '#0D6E61', 2.6),
      ring(0, 0, 13, '#0D6E61', 2.4),
      ring(0, 0, 27, '#FFFFFF', 2, 0.7),
    ),
    place(
      'translate(82 -16) rotate(18)',
      fill('M-13 20V-46H13V20Z', w.across('#F0705A', '#CF4343', '#8E2F3C')),
      fill('M-17 -54H17V-42H-17Z', gold),
      line('M-13 -26H13M-13 -8H13', gold, 2.6),
    ),
    [
      [-34, 4],
      [-14, 8],
      [40, 6],
      [56, 2],
      [22, 10],
      [-54, 8],
      [112, 6],
      [-116, 6],
    ]
      .map(([x, y]) => dot(x!, y!, 9, w.slant('#FFF5C2', '#E0A53A')) + ring(x!, y!, 9, '#8A6420', 1.4))
      .join(''),
    fill(`M-168 0A168 34 0 0 0 168 0C176 70 170 150 120 206C70 244 -70 244 -120 206C-170 150 -176 70 -168 0Z`, bronze),
    line('M-168 0A168 34 0 0 0 168 0', gold, 5),
    line('M-172 22A172 34 0 0 0 172 22', gold, 2.4),
    line('M-171 58A171 34 0 0 0 171 58', gold, 2.4),
    studs,
    mask,
    line(body, ink, 2, 0.5),
  );
};
const floor: Painter = (w) => {
  const seed = new Seed('floor', 8);
  // Two heaps of earth, wider and deeper than the chamber; the clip trims them to its walls.
  const back = 'M60 930V800C150 776 220 786 270 776C330 752 420 752 480 776C540 786 600 776 690 800V930Z',
    front = 'M60 930V846C140 816 220 836 290 822C350 804 420 808 470 826C540 838 620 818 690 846V930Z';
  // The group opened in this string is closed only after the pebbles, so whatever is added between
  // is clipped too. The gold line stays outside it, or the clip would cut off half its width.
  return (
    `<clipPath id="cave"><path d="${cave}"/></clipPath><g clip-path="url(#cave)">${fill(back, w.down('#B5733F', '#6E443E'))}${line(back, '#FFD68A', 3, 0.8)}${fill(front, w.down('#7A4C40', '#33284A'))}${line(front, '#E8A95A', 2.4, 0.6)}` +
    Array.from({ length: 34 }, () =>
      oval(seed.between(110, 640), seed.between(838, 880), seed.between(3, 10), seed.between(2, 5), '#2A1E2C', 0.45),
    ).join('') +
    '</g>' +
    line('M104 790C110 850 150 880 210 886H540C600 880 640 850 646 790', gold, 3, 0.85)
  );
};
/** Someone with a spade instead of a weapon. */
const digger = (id: string, camp: number, being?: Being) => {
  // The look asks for a staff so that there is a part named weapon to carry the spade.
  const { bones, parts, washes } = person({ ...lookOf(id, camp, being), weapon: 'staff', trait: 0 });
  // Painted with the figure's own washes, not those of a painter, as it goes through their define
  // below.
  const spade = place(
    'rotate(4) scale(.6)',
    line('M0 84V-92', '#2A1E2C', 10) +
      line('M0 84V-92', '#A0694A', 6) +
      line('M-14 84H14', '#A0694A', 8) +
      fill(
        'M-24 -88H24C28 -120 16 -144 0 -158C-16 -144 -28 -120 -24 -88Z',
        washes.across('#FFFFFF', '#B9CCD2', '#7C98A5'),
      ) +
      line('M-24 -88H24C28 -120 16 -144 0 -158C-16 -144 -28 -120 -24 -88Z', ink, 2.4),
  );
  // Only the drawing of the weapon part is replaced, so the spade keeps that part's other
  // settings.
  return place(
    'translate(120 240)',
    washes.define(
      resting(
        bones,
        parts.map((part) => (part.name === 'weapon' ? { ...part, drawing: spade } : part)),
      ),
    ),
  );
};
/**
 * The cord is drawn twice, 6 and then 3 wide, which leaves a dark edge of 1.5 on both sides.
 */
const lamp: Painter = (w) =>
  line('M45 0V214', '#2A1E2C', 6) +
  line('M45 0V214', '#C9A26A', 3) +
  dot(45, 262, 45, w.glow('#FFF5C2', 1)) +
  fill('M30 222H60L68 236V288L60 300H30L22 288V236Z', w.down('#FFF5C2', '#FFB95E')) +
  line('M30 222H60L68 236V288L60 300H30L22 288V236ZM45 222V300M22 262H68', '#8A3A2E', 3) +
  fill('M26 214H64V224H26ZM26 298H64V307H26Z', '#A12A2A') +
  line('M45 307V328', '#CF4343', 4);

/** In the tomb. */
export const floorPlace = [100, 754, 550, 136] as const;

/** The tomb below the fen, and what stands in it. */
export const tombPictures = {
  tomb: [[750, 1334], tomb],
  tombTurf: [[750, 320], turf],
  tombVessel: [[460, 470], vessel],
  tombFloor: part(floorPlace, floor),
  tombDigger: [[240, 260], () => digger('123', 1)],
  tombLamp: [[90, 330], lamp],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
