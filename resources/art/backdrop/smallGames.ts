import { ridge } from '../mountain';
import { cream, darkCinnabar, darker, gold, lighter } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { bamboo, pine, rock } from '../scene/plants';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { doorway, sky } from './doors';
import type { Painter } from './parts';
import { cloud } from './parts';

/** Where the cells of the stone court begin. */
const LEFT = 69;
const TOP = 400;
/** How far one cell is from the next. */
const STEP = 124;
const SIDE = 116;

const slab = (w: Washes, x: number, y: number, odd: boolean): string =>
  fill(at`M${x} ${y}h${SIDE}v${SIDE}h${-SIDE}Z`, w.down(odd ? '#CFD8C4' : '#DCE3CE', odd ? '#B4C2AE' : '#C2CEB8')) +
  line(at`M${x + 4} ${y + SIDE - 4}V${y + 4}H${x + SIDE - 4}`, '#F6FAEA', 2.4, 0.8) +
  line(at`M${x + 8} ${y + SIDE - 2}H${x + SIDE - 2}V${y + 8}`, '#7F9684', 2.4, 0.5);

/** A walled court of 5 x 5 slabs, with its gate above the middle of the first row. */
const stoneCourt: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#4F8F8C', '#9CC9AE', '#6FA58A', '#2F6A62', '#143A40')) +
  fill(ridge(-20, 120, 800, 200, 17, 5), w.fadeDown('#3F7F80', 0.7, 0.1)) +
  mistBand(w, 375, 320, 900, 140, '#F1F8E4', 0.8) +
  pine(w, 70, 366, 1.5) +
  pine(w, 690, 372, 1.4) +
  fill('M22 352H728V1060H22Z', w.down('#8FA596', '#5F7F74')) +
  fill('M22 352H728V376H22Z', '#3E6258') +
  line('M22 352H728V1060H22Z', gold, 3, 0.8) +
  fill('M40 384H710V1044H40Z', '#56776C') +
  Array.from({ length: 25 }, (_, i) =>
    slab(w, LEFT + (i % 5) * STEP, TOP + Math.floor(i / 5) * STEP, (i + Math.floor(i / 5)) % 2 === 1),
  ).join('') +
  // The way out.
  fill('M313 276H437V396H313Z', w.down('#FFF3C0', '#DCE3CE')) +
  fill('M296 250H318V396H296ZM432 250H454V396H432Z', w.across(darkCinnabar, lighter(darkCinnabar, 0.2), darkCinnabar)) +
  roof(w, 375, 262, 116, 46) +
  lantern(w, 280, 300, 1) +
  lantern(w, 470, 300, 1) +
  cloud(w, -20, 1090, 190, 34, 4, 0.5) +
  cloud(w, 580, 1100, 200, 34, 4, 0.5) +
  bamboo(16, 1330, 200) +
  bamboo(738, 1330, 190) +
  rock(w, 60, 1326, 1.4);

const robe = '#2F7F86';
const skin = '#F6D9BC';
const hair = '#2A2632';

/** A wanderer under a straw hat, 100 x 120, as they look up, down or to the right. */
export const wanderer =
  (facing: 'back' | 'front' | 'side'): Painter =>
  (w) => {
    const hat = w.down('#FBE6AE', '#D9A85A');
    const body = w.across(darker(robe, 0.25), lighter(robe, 0.2), robe);
    const face = {
      back: fill('M34 52C34 72 66 72 66 52V40H34Z', hair),
      front:
        oval(50, 54, 17, 16, skin) +
        dot(44, 55, 2.4, hair) +
        dot(56, 55, 2.4, hair) +
        line('M46 62Q50 65 54 62', '#B5543A', 1.8) +
        dot(39, 60, 3, '#F0A08A', 0.6) +
        dot(61, 60, 3, '#F0A08A', 0.6),
      side:
        fill('M32 40H56V66C44 74 32 66 32 52Z', hair) +
        oval(55, 54, 14, 15, skin) +
        dot(62, 55, 2.4, hair) +
        line('M60 63Q64 64 66 62', '#B5543A', 1.8),
    }[facing];
    const pack =
      facing === 'back'
        ? fill('M36 72H64V98H36Z', w.down('#C98F5A', '#8A5A3A')) + line('M36 82H64M50 72V98', cream, 2, 0.7)
        : '';
    return (
      oval(50, 112, 26, 7, '#12302C', 0.4) +
      fill('M38 100H46V112H36ZM54 100H62L64 112H54Z', '#3A2A2A') +
      fill('M36 68H64L76 104C60 110 40 110 24 104Z', body) +
      (facing === 'front' ? line('M50 70L44 84M50 70L56 84', cream, 3, 0.9) : '') +
      line('M28 92Q50 98 72 92', gold, 3, 0.9) +
      pack +
      face +
      fill('M50 18L88 48C70 56 30 56 12 48Z', hat) +
      line('M50 18L30 52M50 18L50 54M50 18L70 52M12 48C30 56 70 56 88 48', '#A8743A', 1.6, 0.7)
    );
  };

/** Lights up the arrow that is held. */
const arrowGlow: Painter = (w) => dot(60, 60, 60, w.glow('#FFE39A', 1));

const curtain = (w: Washes): string =>
  fill('M340 24H380C384 80 366 130 352 172H340Z', w.across('#A12A2A', '#E06A5A', '#8E2323')) +
  fill('M668 24H620C616 80 634 130 648 172H668Z', w.across('#8E2323', '#E06A5A', '#A12A2A')) +
  fill(
    'M340 24H668V50C640 66 620 42 594 56C566 70 546 42 520 56C492 70 470 42 444 56C416 70 366 50 340 54Z',
    w.down('#C23A34', '#8E2323'),
  ) +
  line('M340 54C366 50 416 70 444 56C470 42 492 70 520 56C546 42 566 70 594 56C620 42 640 66 668 50', gold, 2.4);

const plays = doorway(
  'plays',
  '#3A1A2E',
  (w) =>
    sky(w, '#3A2A5E', '#8E5A7A', '#F0B98A') +
    dot(510, 110, 120, w.glow('#FFE9B0', 1)) +
    fill('M340 146H668V182H340Z', w.down('#C98F5A', '#7A4B36')) +
    place('translate(454 44) scale(.92)', wanderer('front')(w)) +
    place('translate(400 74) scale(.72)', wanderer('back')(w)) +
    place('translate(552 74) scale(.72)', wanderer('side')(w)) +
    curtain(w),
);

const courtyard = doorway(
  'court',
  '#12403E',
  (w) =>
    sky(w, '#2F6A62', '#7FB59A', '#DCE3CE') +
    Array.from({ length: 8 }, (_, i) => slab(w, 300 + (i % 4) * 124, 66 + Math.floor(i / 4) * 124, i % 2 === 1)).join(
      '',
    ) +
    place('translate(430 44) scale(.9)', wanderer('side')(w)) +
    oval(570, 148, 44, 10, '#12302C', 0.4) +
    fill(
      'M526 140C520 84 552 66 576 68C606 70 620 100 614 142C590 156 548 156 526 140Z',
      w.slant('#DDE6E4', '#93A6A8', '#56706F'),
    ) +
    line('M546 96C556 84 572 80 586 84M560 120C574 112 590 114 600 122', '#FFFFFF', 3, 0.5),
);

/** Dust that a cloth wipes off. */
const dust: Painter = (w) => dot(46, 46, 46, w.glow('#DCD6E6', 1)) + dot(46, 46, 34, w.glow('#F6F1F4', 0.9));

const riddles = doorway(
  'riddles',
  '#2A3A1E',
  (w) =>
    sky(w, '#3E5A3A', '#8FB870', '#F6E9B8') +
    dot(500, 96, 110, w.glow('#FFF6D0', 1)) +
    fill('M340 140C440 126 560 126 668 140V182H340Z', w.down('#C98F5A', '#7A4B36')) +
    lantern(w, 400, 60, 2) +
    lantern(w, 610, 54, 2.2) +
    fill('M446 66H566V150H446Z', w.down('#FFF9E6', '#E6D6A8')) +
    fill('M440 60H572V70H440ZM440 146H572V156H440Z', w.down('#C98F5A', '#7A4B36')) +
    line('M490 92C490 76 524 76 522 96C520 110 506 108 506 124', darkCinnabar, 8) +
    dot(506, 138, 5, darkCinnabar),
);

const figure = [100, 120] as const;
const door = [690, 182] as const;

export const smallGamePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  stoneCourt: [[750, 1334], stoneCourt],
  wandererBack: [figure, wanderer('back')],
  wandererFront: [figure, wanderer('front')],
  wandererRight: [figure, wanderer('side')],
  wandererLeft: [figure, (w) => place('translate(100 0) scale(-1 1)', wanderer('side')(w))],
  arrowGlow: [[120, 120], arrowGlow],
  doorPlays: [door, plays],
  doorCourt: [door, courtyard],
  doorRiddles: [door, riddles],
  dust: [[92, 92], dust],
};
