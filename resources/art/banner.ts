/*
 * Builds the 678 by 208 banners as SVG strings. scene turns a dark shade, a default figure and a
 * draw function into a function of an optional figure; calling it makes fresh washes, draws, and
 * wraps the result in the frame with a veil over the left. Inside a scene later strings cover
 * earlier ones, so the point where hero is called decides what stands behind the figure and what
 * hides its lower body. The scenes written here and those from bannerPlaces end up in one record,
 * which banner reads by name.
 */
import { bannerPlaces } from './bannerPlaces';
import { cloudBank, cloudLine } from './cloud';
import { animate } from './creature';
import { hairBehind, hairOverRobe } from './hero/hair';
import { head } from './hero/head';
import type { Being } from './hero/look';
import { lookOf } from './hero/look';
import { posture } from './hero/pose';
import { shoulderwear, sleeves, torso } from './hero/robe';
import { weapon } from './hero/weapon';
import { jades } from './jades';
import { ridge } from './mountain';
import { cinnabar, cream, darkCinnabar, gold, jade, oldGold } from './palette';
import { lantern } from './scene/architecture';
import { sun } from './scene/landscape';
import { Seed } from './seed';
import { resting } from './skeleton/pose';
import { dot, fill, line, oval, picture, place, ring } from './svg';
import { Washes } from './wash';

/**
 * The scenes also write 678 and 208 straight into their paths, so changing these two constants
 * alone would move the frame and sky but not the ground, waves or counters.
 */
const W = 678;
const H = 208;

/** Notched as every frame of the house is. */
const notched = (inset: number, r: number) => {
  const l = inset;
  const t = inset;
  const x = W - inset;
  const y = H - inset;
  // The arcs run against the clockwise outline (sweep flag 0), so each corner is bitten inwards.
  // With inset 0 and r 14 the top edge runs from x 14 to 664 and the arc ends at 678, 14; inset 2
  // with r 13.5 gives 15.5 to 662.5, which leaves a thin gold rim.
  return `M${l + r} ${t}H${x - r}A${r} ${r} 0 0 0 ${x} ${t + r}V${y - r}A${r} ${r} 0 0 0 ${x - r} ${y}H${l + r}A${r} ${r} 0 0 0 ${l} ${y - r}V${t + r}A${r} ${r} 0 0 0 ${l + r} ${t}Z`;
};

/** Who stands in it. */
type Who = readonly [id: string, camp: number, being: Being];

/** `shade` is the scene's own dark: it carries the text on the left. `host` stands there unless somebody else is named. */
const scene =
  (shade: string, host: Who, draw: (w: Washes, who: Who) => string) =>
  (who?: Who): string => {
    const w = new Washes();
    // On a width of 678 the stops fall at 0, about 312 and about 488: nearly opaque behind the
    // text, then fading to nothing, so figures with x from 524 to 566 stand clear of it.
    const veil = `<linearGradient id="veil"><stop stop-color="${shade}" stop-opacity=".94"/><stop offset=".46" stop-color="${shade}" stop-opacity=".84"/><stop offset=".72" stop-color="${shade}" stop-opacity="0"/></linearGradient>`;
    // The draw call is an argument, so it has finished asking w for fills before define runs. A
    // missing who falls back to the host; nobody is a value and is kept.
    const drawing = w.define(draw(w, who ?? host));
    return picture(
      W,
      H,
      `<defs>${veil}<clipPath id="frame"><path d="${notched(2, 13.5)}"/></clipPath></defs>` +
        fill(notched(0, 14), '#DEC580') +
        `<g clip-path="url(#frame)">${drawing}<path fill="url(#veil)" d="M0 0H${W}V${H}H0Z"/></g>`,
    );
  };

/** For banners that the client puts a moving figure into. */
const nobody: Who = ['', 0, 'man'];

/** A hero to the belt, the eyes at x, y. */
export function hero(w: Washes, id: string, camp: number, being: Being, x: number, y: number, size: number): string {
  // An empty id leaves the place free, and lookOf is not asked for it.
  if (!id) return '';
  const look = lookOf(id, camp, being);
  const haired = look.being !== 'beast';
  const still = look.pose === 'still';
  // For a still figure posture is not called, and the weapon and sleeves come from the direct
  // calls below; for other poses posture supplies these three layers and the direct calls are
  // skipped.
  const { behind, lap, arms } = still ? { behind: '', lap: '', arms: '' } : posture(look, w);
  // Translate comes before scale, so the figure grows around its eyes at x, y. At 524, 84 and size
  // 0.74 the weapon's offset of 62, 48 lands near 570, 120. Hair is split in two because one part
  // goes under the torso and the other over it.
  return place(
    `translate(${x} ${y}) scale(${size})`,
    behind,
    still ? place('translate(62 48) rotate(17) scale(1.1)', weapon(look, w)) : '',
    haired ? hairBehind(look, w) : '',
    lap,
    torso(look, w, true),
    still ? sleeves(look, w) : '',
    haired ? hairOverRobe(look, w) : '',
    arms,
    shoulderwear(look, w),
    head(look, w),
  );
}

const sky = (w: Washes, ...colours: string[]) => fill(`M0 0H${W}V${H}H0Z`, w.down(...colours));
const scatter = (kind: string, count: number, draw: (seed: Seed, i: number) => string) => {
  // The items share one Seed and are drawn in order of i, so an extra call in draw for one item
  // comes ahead of the calls of the items after it and can shift their values.
  const seed = new Seed('banner', kind);
  return Array.from({ length: count }, (_, i) => draw(seed, i)).join('');
};

/** A paper light, adrift on water or in the air. */
const light = (w: Washes, x: number, y: number, size: number, afloat = false) =>
  place(
    `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${size.toFixed(2)})`,
    dot(0, 0, 26, w.glow('#FFC46A', 0.75)),
    fill('M-8 -11H8L10 8H-10Z', w.down('#FFE9A8', '#F79A4A')),
    line('M-8 -11H8M-10 8H10', oldGold, 1.6),
    afloat ? fill('M-15 8H15C12 15 -12 15 -15 8Z', darkCinnabar) + oval(0, 20, 12, 3, '#FFC46A', 0.45) : '',
  );

const lanterns = scene(
  '#0E1B38',
  ['2003', 2, 'woman'],
  (w, who) =>
    sky(w, '#13234A', '#2D5276', '#D9906E') +
    sun(w, 400, 62, 30, '#FFF0C4') +
    fill(ridge(-40, 66, 720, 90, 17, 7), w.fadeDown('#23406A', 0.95, 0.5)) +
    fill('M0 140H678V208H0Z', w.down('#2F5B7C', '#12294A')) +
    line('M300 152h70M420 160h44M350 176h90M590 150h60M250 168h40', '#FFD9A0', 2, 0.45) +
    scatter('air', 15, (s, i) =>
      light(w, 290 + i * 26 + s.between(-12, 12), s.between(12, 112), s.between(0.32, 0.72)),
    ) +
    scatter('water', 6, (s, i) =>
      light(w, 318 + i * 62 + s.between(-12, 12), s.between(148, 166), s.between(0.5, 0.7), true),
    ) +
    dot(530, 100, 120, w.glow('#FFD9A0', 0.5)) +
    hero(w, ...who, 524, 84, 0.74) +
    light(w, 424, 178, 1.15, true) +
    light(w, 640, 184, 0.95, true) +
    line(
      'M668 208C664 170 672 150 660 118M654 208C654 180 646 160 650 140M300 208C302 184 296 170 304 150',
      '#0B1730',
      3,
    ) +
    oval(659, 112, 4, 14, '#3A2A3A') +
    oval(650, 134, 3.4, 12, '#3A2A3A') +
    oval(305, 144, 3.4, 11, '#2A2A44'),
);

const market = scene(
  '#2A1B33',
  ['5004-63', 5, 'beast'],
  (w, who) =>
    sky(w, '#3B3566', '#A8617A', '#F6C48E') +
    sun(w, 372, 70, 26, '#FFE0A0') +
    fill(ridge(-60, 90, 560, 120, 44, 7), w.fadeDown('#6B3F68', 0.8, 0.3)) +
    fill('M430 40H678V208H430Z', w.down('#5A2F36', '#8A4A40')) +
    line('M430 92H678M430 146H678', '#D9A066', 6) +
    fill('M424 24H436V190H424Z', w.across('#C98F5A', '#6A3A2C')) +
    scatter('shelf', 16, (s, i) => {
      // Eight goods to a shelf, 31 apart from x 446 to 663. The boards are 6 thick around y 92 and
      // 146, so a foot at 89 or 143 rests on the top edge.
      const x = 446 + (i % 8) * 31;
      const y = i < 8 ? 89 : 143;
      const tint = s.pick([cinnabar, gold, jade, '#4C86B0', '#8E6AD8', '#E9D3A4']);
      return s.pick([
        () => oval(x, y - 13, 10, 13, tint) + fill(`M${x - 5} ${y - 31}h10v7h-10Z`, oldGold),
        () =>
          fill(`M${x - 10} ${y - 24}h20v24h-20Z`, tint) +
          line(`M${x - 10} ${y - 15}h20M${x} ${y - 24}v24`, cream, 2, 0.7),
        () =>
          fill(`M${x - 11} ${y}C${x - 15} ${y - 26} ${x + 15} ${y - 26} ${x + 11} ${y}Z`, tint) +
          dot(x, y - 21, 4, oldGold),
      ])();
    }) +
    dot(560, 96, 110, w.glow('#FFE0A0', 0.55)) +
    Array.from({ length: 9 }, (_, i) =>
      fill(`M${414 + i * 30} 0H${444 + i * 30}V34A15 13 0 0 1 ${414 + i * 30} 34Z`, i % 2 ? '#FFF1CC' : cinnabar),
    ).join('') +
    line('M414 3H678', gold, 4) +
    hero(w, ...who, 552, 92, 0.62) +
    fill('M404 184H678V208H404Z', w.down('#B5764A', '#6E3D2E')) +
    line('M404 184H678', '#F0C58A', 3) +
    lantern(w, 424, 62, 2.1) +
    lantern(w, 662, 66, 2.1),
);

/** The gold one, its foot at x, y. */
export const dragon = (w0: Washes, x: number, y: number, size: number) => {
  const { bones, parts, washes } = animate('dragon', '1912', 3);
  // The parts come from animate with washes of their own, so define is called on those.
  return washes.define(place(`translate(${x} ${y}) scale(${size})`, resting(bones, parts)));
};
const hoard = scene(
  '#08272B',
  nobody,
  (w, who) =>
    sky(w, '#0C3A3E', '#1F7A6C', '#8FE0C0') +
    dot(520, 90, 190, w.glow('#D9FFE9', 0.7)) +
    fill(ridge(-20, 60, 700, 150, 8, 7), w.fadeDown('#145A54', 0.8, 0.3)) +
    ring(530, 90, 84, gold, 1.6, 0.7) +
    ring(530, 90, 76, cream, 1, 0.4) +
    cloudLine(404, 60, 34, gold, 1.6, 0.7) +
    cloudLine(640, 44, 28, gold, 1.6, 0.7) +
    // Whoever stands there has the dragon at their back.
    (who[0] ? dragon(w, 424, 176, 0.6) + hero(w, ...who, 566, 88, 0.7) : dragon(w, 536, 190, 0.74)) +
    scatter('hoard', 60, (s, i) => {
      // 7 and 20 share no factor, so twenty items in a row visit twenty different columns of 15
      // units, and neighbours in paint order lie apart. For i = 3 the column is 21 % 20 = 1, which
      // puts x between 414.5 and 426.5.
      const x = 398 + (((i * 7) % 20) + s.between(0.1, 0.9)) * 15;
      // Each row of twenty sits 14 lower, and distance from x 548 lowers a piece further, which
      // heaps the pile up around there. At x 440 in the second row: 174 + 14 + 12 = 200, give or
      // take 3.
      return jades(
        w,
        [
          [
            Math.round(x),
            Math.round(174 + Math.floor(i / 20) * 14 + Math.abs(x - 548) / 9 + s.between(-3, 3)),
            s.between(0.44, 0.74),
            Math.round(s.between(-50, 50)),
          ],
        ],
        (...shapes) => `<g stroke="#0F5A4C" stroke-width="1.6">${shapes.join('')}</g>`,
      );
    }) +
    fill(cloudBank(350, 214, 90, 30, 3), '#E6FFF4', 0.5),
);

/**
 * The stem bends from the foot to a tip moved by lean, and the plume reaches from 14 below that
 * tip to 36 above it. Foot 214 and high 80 give a tip at 134 and a plume from 148 up to 98.
 */
const reed = (x: number, foot: number, high: number, lean: number, tint: string) =>
  line(
    `M${x} ${foot}C${x} ${foot - high * 0.5} ${x + lean * 0.4} ${foot - high * 0.8} ${x + lean} ${foot - high}`,
    tint,
    2.6,
  ) +
  fill(
    `M${x + lean} ${foot - high + 14}C${x + lean - 9} ${foot - high - 8} ${x + lean + 4} ${foot - high - 30} ${x + lean + 16} ${foot - high - 36}C${x + lean + 14} ${foot - high - 14} ${x + lean + 10} ${foot - high + 4} ${x + lean} ${foot - high + 14}Z`,
    '#FFF1CC',
    0.92,
  );
/**
 * Near reeds 4 to 10 stand between x 472 and 592, in front of the hero, so they are kept 22 to 44
 * high; the others may reach 110.
 */
const reeds = scene(
  '#4A2A1C',
  ['3005-52', 3, 'woman'],
  (w, who) =>
    sky(w, '#E58E5A', '#F7C77E', '#FBE9B8') +
    sun(w, 410, 92, 38, '#FFF1C0') +
    fill(ridge(-40, 60, 720, 150, 23, 7), w.fadeDown('#B5623E', 0.75, 0.2)) +
    scatter('far', 34, (s, i) => reed(250 + i * 13, 214, s.between(60, 96), s.between(8, 22), '#B07A3A')) +
    dot(548, 90, 110, w.glow('#FFF1C0', 0.7)) +
    hero(w, ...who, 548, 78, 0.6) +
    scatter('near', 15, (s, i) =>
      reed(
        392 + i * 20,
        222,
        s.between(i > 3 && i < 11 ? 22 : 60, i > 3 && i < 11 ? 44 : 110),
        s.between(10, 26),
        '#8E5A2A',
      ),
    ),
);

const tide = scene(
  '#06222F',
  ['1005-6', 1, 'man'],
  (w, who) =>
    sky(w, '#0B3346', '#1E6E80', '#9ADCD2') +
    sun(w, 440, 70, 46, '#EFFFF4') +
    [70, 100, 134, 172].map((r, i) => ring(440, 70, r, '#EFFFF4', 2.4, 0.5 - i * 0.1)).join('') +
    fill(
      'M0 158C60 140 90 146 140 156C190 128 290 112 330 142C350 120 330 108 312 112C340 92 384 116 384 150C420 132 470 130 500 152C540 130 600 128 678 150V208H0Z',
      w.down('#3FA6A8', '#0F4A60'),
      0.9,
    ) +
    hero(w, ...who, 556, 86, 0.7) +
    fill(
      'M0 196C60 182 90 180 150 192C200 178 270 178 330 188C380 160 420 162 450 182C480 164 520 166 548 188C590 168 630 170 678 186V208H0Z',
      w.down('#D9FFF4', '#2F8F9A'),
    ) +
    line(
      'M340 188C384 166 420 168 448 188M470 190C500 172 524 174 546 194M570 194C600 178 630 178 664 192',
      '#FFFFFF',
      2.4,
      0.8,
    ),
);

/**
 * The star points repeat the corners of the line drawn before them, so both have to move together.
 * Inside the group 0, 0 is the centre of the rings, and the cream dot at -92, 94 lies about 131.5
 * away, on the ring of 132.
 */
const stars = scene(
  '#1A1440',
  ['6010-2', 6, 'woman'],
  (w, who) =>
    sky(w, '#1C1A4E', '#4A3A8E', '#C98FC0') +
    scatter('stars', 70, (s) => dot(s.between(180, 670), s.between(6, 170), s.between(0.8, 2.6), '#FFFFFF', 0.8)) +
    place(
      'translate(540 96)',
      ring(0, 0, 104, gold, 1.6, 0.8),
      ring(0, 0, 132, gold, 1, 0.5),
      dot(0, 0, 120, w.glow('#F3D9FF', 0.6)),
      dot(-104, 0, 5, cream),
      dot(-92, 94, 5, cream),
    ) +
    line('M300 60L346 34L388 66L432 40M388 66L400 112', '#FFF5C2', 1.4, 0.6) +
    [
      [300, 60],
      [346, 34],
      [388, 66],
      [432, 40],
      [400, 112],
    ]
      .map(([x, y]) => dot(x!, y!, 4.4, '#FFF5C2'))
      .join('') +
    hero(w, ...who, 540, 88, 0.7) +
    fill(cloudBank(380, 216, 130, 40, 4), '#E9D9F7', 0.85) +
    fill(cloudBank(590, 216, 110, 36, 3), '#E9D9F7', 0.85),
);

/**
 * Passes nobody outright, since calling market with nothing would bring in its host.
 */
const stand = () => market(nobody);

/**
 * Places from bannerPlaces are spread last, so one with the name of a scene above would replace
 * it. The wrapper binds w and who into hero, which leaves a place to choose position and size
 * alone.
 */
const banners: Readonly<Record<string, (who?: Who) => string>> = {
  lanterns,
  market,
  stand,
  hoard,
  reeds,
  tide,
  stars,
  ...Object.fromEntries(
    Object.entries(bannerPlaces).map(([name, { shade, host, draw }]) => [
      name,
      scene(shade, host, (w, who) => draw(w, (x, y, size) => hero(w, ...who, x, y, size))),
    ]),
  ),
};
export const bannerNames = Object.keys(banners);

/** The face of a shop or an event, 678 x 208: calm on the left, where its name stands. Any hero can stand in it. */
export const banner = (name: string, who?: Who): string => banners[name](who);
