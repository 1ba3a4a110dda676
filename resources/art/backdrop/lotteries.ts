/*
 * Paints five tall rooms and landscapes, each with a clear place in the middle where something
 * else is to stand. They share a canvas of 678 x 1206, and several draw one half round x = 0,
 * mirror it and move it by 339, the middle. Each goes from back wall or sky to foreground, with
 * light beams laid over what they should brighten: in the attic the shelf of curios comes before
 * the beam and the bench after it. The shelf is painted by calling the second part of its entry
 * with the same washes.
 */
import { cloudBank, cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, darkCinnabar, darker, deepJade, gold, ink, oldGold, paleGold } from '../palette';
import { front, lantern, roof } from '../scene/architecture';
import { pine } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, mirrored, oval, place, ring } from '../svg';
import { curioPictures } from './curios';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** A jade shop by night: behind the counter a round window on the moon. What is drawn stands on y = 640. */
const jadeCounter: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#1E1A33', '#2B2440', '#171528')) +
  line(Array.from({ length: 12 }, (_, i) => `M${i * 62} 0V640`).join(''), ink, 3, 0.35) +
  dot(339, 380, 248, oldGold) +
  dot(339, 380, 240, w.down('#16324F', '#2A5E74', '#7FB6A8')) +
  dot(420, 290, 120, w.glow('#FFF1BF', 0.8)) +
  dot(420, 290, 44, w.round('#FFFFFF', cream, gold)) +
  fill(
    'M139 512C200 470 280 520 339 480C400 440 470 520 540 512C500 580 430 620 339 620C248 620 178 580 139 512Z',
    '#12354A',
  ) +
  ring(339, 380, 244, darkCinnabar, 14) +
  ring(339, 380, 252, gold, 2.4) +
  line('M339 136V226M95 380H185M493 380H583', darkCinnabar, 8) +
  place(
    'translate(339 0)',
    mirrored(
      line('M-296 60V560', darker(darkCinnabar, 0.4), 26) +
        line('M-296 60V560', darkCinnabar, 18) +
        lantern(w, -244, 250, 2.4) +
        fill('M-282 566H-212V640H-282Z', w.down('#2FA584', '#0F543D')) +
        line('M-276 584H-218M-276 604H-218M-276 624H-218', gold, 2, 0.6),
    ),
  ) +
  roof(w, 339, 96, 330, 80, deepJade) +
  fill('M-10 640C180 616 498 616 688 640V700H-10Z', w.down('#9A5A44', '#6A3A2C')) +
  line('M-10 640C180 616 498 616 688 640', paleGold, 4) +
  fill('M0 690H678V1206H0Z', w.down('#5A2F2A', '#34191C', '#1B1018')) +
  line(Array.from({ length: 5 }, (_, i) => `M${68 + i * 136} 700V1206`).join(''), ink, 3, 0.4) +
  place(
    'translate(339 0)',
    mirrored(cloudLine(-200, 776, 46, oldGold, 2.4, 0.45) + cloudLine(-80, 800, 34, oldGold, 2, 0.35)),
  ) +
  oval(339, 644, 190, 26, ink, 0.35);

/** Above the clouds: a jetty on a floating rock, and a rope that goes down. What hangs on it stands on y = 690. */
const cloudRope: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#7FB9D9', '#CFE9EC', '#FFF3D2', '#9CC3CF', '#3E6E86')) +
  dot(150, 300, 190, w.glow('#FFF6D6', 0.9)) +
  dot(150, 300, 46, '#FFFDF0', 0.9) +
  fill(ridge(-40, 420, 300, 250, 3, 5), '#8FB6C2', 0.55) +
  fill(ridge(420, 450, 320, 230, 6, 5), '#86AEBE', 0.55) +
  fill(cloudBank(-60, 640, 420, 110, 5), w.down('#FFFFFF', '#D8EBEC'), 0.9) +
  fill(cloudBank(340, 660, 420, 120, 5), w.down('#FFFFFF', '#D8EBEC'), 0.9) +
  fill(
    'M200 0H678V118C600 150 560 120 500 150C440 178 420 128 360 134C300 140 250 96 200 0Z',
    w.down('#5F7F6C', '#3F5A57', '#2B3F45'),
  ) +
  line('M214 30C260 100 300 130 360 126C420 120 440 168 500 142C560 114 600 142 678 110', '#9CC79A', 5, 0.7) +
  fill('M250 92H428V112H250Z', w.down('#B5764A', '#6A3A2C')) +
  line('M282 112L339 66L396 112', '#6A3A2C', 9) +
  line('M339 118V470', '#8A5A34', 10) +
  line('M339 118V470', '#D9A866', 6) +
  line(Array.from({ length: 24 }, (_, i) => `M335 ${126 + i * 14}l8 7`).join(''), '#8A5A34', 2.4) +
  dot(339, 118, 20, '#6A3A2C') +
  ring(339, 118, 20, gold, 3) +
  dot(339, 118, 6, gold) +
  fill(cloudBank(110, 730, 460, 90, 6), w.down('#FFFFFF', '#E4F1EE'), 0.98) +
  cloudLine(220, 716, 40, oldGold, 2, 0.5) +
  cloudLine(470, 722, 34, oldGold, 2, 0.5) +
  fill(cloudBank(-80, 860, 500, 130, 5), w.down('#F4FBF8', '#A9CBD2'), 0.9) +
  fill(cloudBank(300, 880, 480, 130, 5), w.down('#F4FBF8', '#A9CBD2'), 0.9) +
  fill('M0 850H678V1206H0Z', w.fadeDown('#24495E', 0, 0.9));

/** A small shrine among pines at dusk; smoke rises from its burner. The ground begins at y = 640. */
const smokeShrine: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#2B3A66', '#6F6C93', '#D9A08C', '#F3CFA0', '#6E8577')) +
  dot(500, 330, 150, w.glow('#FFE6B8', 0.8)) +
  dot(500, 330, 44, '#FFEFCB') +
  fill(ridge(-40, 440, 760, 260, 4, 6), '#5B6A8C', 0.75) +
  fill(ridge(-60, 540, 820, 220, 7, 5), '#3F5A68', 0.9) +
  fill(cloudBank(-40, 560, 330, 60, 5), '#FFF3E2', 0.5) +
  fill(cloudBank(380, 580, 340, 60, 5), '#FFF3E2', 0.5) +
  front(w, 339, 640, 120, 150, 3) +
  roof(w, 339, 496, 156, 74, deepJade) +
  lantern(w, 232, 530, 1.6) +
  lantern(w, 446, 530, 1.6) +
  fill('M0 636C180 612 498 612 678 636V1206H0Z', w.down('#55766A', '#34524D', '#1A2A33')) +
  fill('M262 650H416L470 1206H208Z', w.fadeDown('#D8CDB8', 0.55, 0.1)) +
  place('translate(339 0)', mirrored(pine(w, -262, 690, 2.6) + pine(w, -318, 760, 3))) +
  fill('M60 760C60 732 150 732 150 760L140 812H70Z', w.down('#B9883C', '#6E4A1E')) +
  oval(105, 756, 46, 10, '#3A2412') +
  line('M105 750C84 700 132 668 104 618C82 576 124 548 108 500', '#FFFFFF', 9, 0.25) +
  line('M105 750C120 706 88 672 112 626', '#FFFFFF', 5, 0.35);

/** An attic workshop: a beam of light, dust in it, and a bench with a cloth on y = 640. */
const dustBench: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#3A2A2C', '#553C35', '#241A1E')) +
  line(Array.from({ length: 8 }, (_, i) => `M0 ${40 + i * 78}H678`).join(''), ink, 3, 0.3) +
  place('translate(21 190)', `<g opacity=".35">${curioPictures.curioShelf[1](w)}</g>`) +
  fill('M430 0H610L430 660H110Z', w.fadeDown('#FFE9B8', 0.55, 0.08)) +
  sprinkle('dust', 60, 120, 640, 3.4, '#FFF3D2') +
  fill('M-20 640C180 622 498 622 698 640V1206H-20Z', w.down('#8A5A3E', '#55352B', '#241A1E')) +
  line('M-20 640C180 622 498 622 698 640', paleGold, 4, 0.8) +
  line('M0 760C200 744 478 744 678 760M0 900C200 888 478 888 678 900', ink, 2, 0.4) +
  fill(
    'M170 664C240 640 440 640 508 664C528 690 500 712 470 706C420 696 260 696 208 706C176 712 150 690 170 664Z',
    w.down('#F1E6CF', '#B9A88C'),
  ) +
  line('M190 680C260 664 420 664 488 680', '#FFFFFF', 3, 0.6);

/** A barn in the morning: what is drawn stands on a heap of straw, on y = 700. */
const eggBarn: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#5A3A2A', '#7C5138', '#3A241C')) +
  line(Array.from({ length: 12 }, (_, i) => `M${i * 62} 0V700`).join(''), ink, 4, 0.35) +
  dot(339, 330, 330, w.glow('#FFE9A8', 0.7)) +
  fill('M229 220C229 90 449 90 449 220V400H229Z', w.down('#8FD0DC', '#FFF3D2')) +
  dot(390, 210, 40, '#FFFDF0', 0.9) +
  line('M229 220C229 90 449 90 449 220V400H229ZM339 124V400M229 270H449', '#4A2C20', 12) +
  fill('M229 400H449L620 760H58Z', w.fadeDown('#FFF0C0', 0.4, 0)) +
  place('translate(339 0)', mirrored(lantern(w, -250, 260, 2.2) + fill('M-339 0H-300V700H-339Z', '#4A2C20'))) +
  fill('M-20 760C120 640 240 690 339 676C440 690 560 640 698 760V1206H-20Z', w.down('#E9BE62', '#B9853A', '#2A1B16')) +
  line(straws(), '#FFE3A0', 4, 0.6) +
  oval(339, 706, 150, 22, ink, 0.25) +
  sprinkle('straw', 40, 120, 660, 3, '#FFF3D2');

/**
 * Gives the loose blades on the heap as one path, so a single line call can draw them in one
 * colour and width. The barn's painter stands above this constant and still may use it, because it
 * reads the name when it paints, after the module has loaded. Calling that painter while the
 * module is still loading, above this line, would throw.
 */
const straws = (): string => {
  // Made anew on each call, so the straw lies the same way however often the barn is painted. Kept
  // outside the function, the seed would go on from where the last painting stopped.
  const seed = new Seed('straws', 1);
  // Draws x, y and lean in this order from the shared seed; an extra draw shifts the blades that
  // follow.
  const blade = (): string => {
    const x = seed.between(0, 678);
    // Blades start at 720 or lower, which keeps their roots below y = 700, where things stand.
    const y = seed.between(720, 900);
    // Negative leans to the left, positive to the right; near 0 the blade is little more than a
    // short upright stroke.
    const lean = seed.between(-46, 46);
    // The curve is relative to its start, so the bend sits halfway along the lean and the tip ends
    // 8 higher. From 100, 800 with a lean of 40 it bends towards 120, 786 and ends at 140, 792.
    return at`M${x} ${y}q${lean / 2} -14 ${lean} -8`;
  };
  // Each blade begins with its own M, so the joined pieces stay apart instead of running into one
  // line.
  return Array.from({ length: 90 }, blade).join('');
};

/**
 * Checked with satisfies and not annotated as a Record, so the five names stay part of the type: a
 * misspelt name is a type error, and a known one needs no check for undefined. The sizes match the
 * area each painter fills.
 */
export const lotteryPictures = {
  jadeCounter: [[678, 1206], jadeCounter],
  cloudRope: [[678, 1206], cloudRope],
  smokeShrine: [[678, 1206], smokeShrine],
  dustBench: [[678, 1206], dustBench],
  eggBarn: [[678, 1206], eggBarn],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
