import { cream, gold } from '../palette';
import { lantern } from '../scene/architecture';
import { cranes, island, mistBand, peak, steps, sun, waterfall } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { dot, fill, place, ring } from '../svg';
import { house } from './ladder';
import type { Painter } from './parts';

/** A hall on an island, and above it a small one for a chest. What lives there stands on (403, 308). */
const isle =
  (name: string, kind: number, growth: Painter): Painter =>
  (w) =>
    dot(370, 260, 250, w.glow('#FFF5C2', 0.7)) +
    island(w, 421, 152, 64, kind + 20) +
    steps(w, 452, 290, 440, 176) +
    waterfall(w, 150, 340, 16, 190) +
    island(w, 350, 326, 300, kind) +
    house(w, name, 196, 318, 0.98) +
    growth(w) +
    rock(w, 560, 336, 0.7) +
    mistBand(w, 360, 560, 660, 90, '#FFF8EA', 0.9);

/** The deepest place: a gate on a rock over the clouds. The chest stands on (490, 510), who lives there on (500, 770). */
const last: Painter = (w) =>
  dot(430, 560, 400, w.glow('#FFE08A', 0.9)) +
  ring(430, 470, 250, gold, 2.4, 0.8) +
  ring(430, 470, 300, cream, 1.6, 0.5) +
  island(w, 490, 512, 74, 31) +
  steps(w, 520, 740, 500, 540) +
  island(w, 420, 790, 350, 3) +
  house(w, 'realmsGate', 250, 772, 1.3) +
  blossomTree(w, 690, 792, 1.3, '#FFD16D') +
  [130, 620].map((x) => lantern(w, x, 700, 3)).join('') +
  mistBand(w, 420, 1010, 800, 130, '#FFF8EA', 0.95);

/** The higher up, the lighter: way and voices lead down. */
const shaft: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#8CCBC4', '#5FA9AE', '#35788C', '#1F4A68', '#142A48')) +
  sun(w, 560, 200, 84, '#FFE2A0') +
  ring(560, 200, 112, gold, 1.8, 0.7) +
  peak(w, 40, 1334, 330, 980, '#3E8C92', '#BFE0D0', 12) +
  peak(w, 716, 1334, 310, 1070, '#2F7886', '#BFE0D0', 4) +
  mistBand(w, 375, 640, 900, 150, '#E9F4E4', 0.7) +
  cranes(300, 250, 0.8) +
  peak(w, 250, 1334, 420, 460, '#1E5570', '#5FA0A8', 8) +
  peak(w, 640, 1334, 380, 400, '#17405E', '#4F8FA0', 5) +
  mistBand(w, 375, 1080, 900, 170, '#BFDDE0', 0.45);

/** An island before it, where those who fight stand. */
const doorstep: Painter = (w) => shaft(w) + place('translate(0 300) scale(.8)', isle('starPavilion', 5, () => '')(w));

const isles = [678, 620] as const;

/** Where heroes are tuned alike: the islands of its tiers, from the lightest voice to the deepest. */
export const tunePictures = {
  tuneShaft: [[750, 1334], shaft],
  tuneDoor: [[750, 1334], doorstep],
  tuneIsle1: [
    isles,
    isle('flowerPavilion', 2, (w) => bamboo(560, 330, 150) + bamboo(590, 326, 120) + pine(w, 60, 318, 0.7)),
  ],
  tuneIsle2: [isles, isle('starPavilion', 5, (w) => pine(w, 570, 322, 1.1) + pine(w, 76, 316, 0.6))],
  tuneIsle3: [isles, isle('palace', 7, (w) => blossomTree(w, 570, 326, 1))],
  tuneIsle4: [isles, isle('tower', 9, (w) => pine(w, 560, 326, 1) + lantern(w, 350, 270, 1.6))],
  tuneIsle5: [isles, isle('altar', 11, (w) => blossomTree(w, 574, 326, 1, '#FFD16D') + lantern(w, 340, 270, 1.8))],
  tuneIsle6: [[830, 1100], last],
} satisfies Readonly<Record<string, readonly [readonly [number, number], Painter]>>;
