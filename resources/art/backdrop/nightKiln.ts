/*
 * Paints a kiln in a moonlit yard, the sky to put above it, a stream of light passing through its
 * mouth, and two pedestals that differ only in colour. The pictures are strings of SVG in which
 * later shapes cover earlier ones, so the order of the terms is the depth of the scene. The sky
 * ends in the colour with which the yard begins, and its smoke reaches the strength of the yard's
 * smoke at the bottom edge, so the two join without a seam. The stream is drawn in the yard's
 * coordinates and cut to the rectangle that is exported for it.
 */
import { cloudLine } from '../cloud';
import { gold } from '../palette';
import { roof } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { bamboo } from '../scene/plants';
import { at, dot, ellipse, fade, fill, line, oval, place, ring } from '../svg';
import { flame, scatter, sparks, stars } from './lights';
import type { Painter } from './parts';
import { part } from './parts';

/**
 * Symmetric around x = 375, with the chimney neck at the top. It serves as clip, as fill and,
 * without its closing Z, as an outline that leaves the base open.
 */
const dome =
  'M160 716C140 560 186 410 292 340C304 330 308 306 308 262H442C442 306 446 330 458 340C564 410 610 560 590 716Z';
/**
 * The frame is made by stroking this path 34 and then 20 wide and filling it afterwards. The fill
 * hides the inner half of both strokes, so 10 units of gold and 7 of dark remain outside. Without
 * the Z no stroke runs along the threshold.
 */
const mouth = 'M283 716V578C283 446 467 446 467 578V716Z';
/** A pedestal; what stands on it floats over its plate at y = 30. */
const stand =
  (tones: string[], rim: string, shine: string): Painter =>
  (w) =>
    oval(120, 168, 112, 18, '#0A0F1E', 0.45) +
    fill('M22 146H218V164C180 184 60 184 22 164Z', w.across(tones[2]!, tones[1]!, tones[0]!, tones[1]!, tones[2]!)) +
    oval(120, 146, 98, 15, tones[1]!) +
    ellipse(120, 146, 98, 15, rim, 2.4) +
    fill(
      'M48 44L58 142C90 156 150 156 182 142L192 44Z',
      w.across(tones[2]!, tones[1]!, tones[0]!, tones[1]!, tones[2]!),
    ) +
    line('M52 62C90 78 150 78 188 62M58 134C92 148 148 148 182 134', rim, 2.6, 0.9) +
    fill(
      'M14 30C14 62 226 62 226 30V42C226 74 14 74 14 42Z',
      w.across(tones[2]!, tones[1]!, tones[0]!, tones[1]!, tones[2]!),
    ) +
    oval(120, 30, 106, 23, w.round(shine, tones[0]!, tones[1]!)) +
    ellipse(120, 30, 106, 23, rim, 3.4) +
    ellipse(120, 30, 78, 15, rim, 1.8, 0.7) +
    oval(120, 31, 50, 7, '#1B1030', 0.2);

/** In the yard. */
export const flowPlace = [116, 432, 520, 150] as const;

/**
 * Each entry pairs the size of a picture with its painter. The tones of a stand run from light
 * over middle to dark; the painter reads the first three, so a shorter list would put undefined
 * into the gradients.
 */
export const kilnPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  kilnYard: [
    [750, 800],
    (w) => {
      // Thirteen courses, 33 apart, from y = 300 to 696. The control point lies 30 below the ends,
      // which makes the middle sag by half of that, 15.
      const courses = Array.from({ length: 13 }, (_, i) => {
        const y = 300 + i * 33;
        return `M120 ${y - 8}Q375 ${y + 22} 630 ${y - 8}`;
      }).join('');
      // The index fills one column of 13 rows after another, and odd rows move by 36 to break the
      // bond. Index 14 is row 1, column 1: y = 333 and x = 150 + 76 + 36 = 262, give or take 4.
      // Each result is a bare piece of path data, because all of them go into a single path
      // element.
      const joints = scatter('brick', 84, (s, i) => {
        const row = i % 13;
        // Has to match the spacing of the courses above, or the joints leave their rows.
        const y = 300 + row * 33;
        const x = 150 + Math.floor(i / 13) * 76 + (row % 2) * 36 + s.between(-4, 4);
        // Follows the sag of the courses. In the middle a joint runs from y + 10 to y + 40, just
        // where the next course passes; at x = 120 or 630 the bow is 0.
        const bow = 14 - ((x - 375) / 255) ** 2 * 14;
        return at`M${x} ${y + bow - 4}v30`;
      });
      // The smoke comes before the kiln, so the chimney covers its foot. The group clipped to the
      // dome is opened in the middle of one string and closed by a later '</g>': whatever is added
      // between them is cut to the dome, and losing either tag breaks the markup.
      return (
        fill('M0 0H750V800H0Z', w.down('#0A1630', '#11375A', '#24697C', '#6FB0A4', '#2A5A68', '#16303F')) +
        stars('kiln', 60, 330) +
        dot(150, 262, 150, w.glow('#D9F4FF', 0.5)) +
        dot(150, 262, 48, w.slant('#FFFFFF', '#CFE8E6')) +
        ring(150, 262, 66, '#FFFFFF', 1.4, 0.4) +
        peak(w, 40, 640, 330, 330, '#1F5A72', '#7FBBAE', 4) +
        peak(w, 712, 640, 340, 400, '#1A4E68', '#7FBBAE', 7) +
        mistBand(w, 90, 610, 460, 120, '#D6F0E6', 0.8) +
        mistBand(w, 680, 610, 460, 120, '#D6F0E6', 0.8) +
        fade(
          0.5,
          ...[
            [2, 300, 2],
            [34, 232, 1.7],
            [742, 310, 2],
            [712, 230, 1.6],
          ].map(([x, high, size]) => place(at`translate(${x!} 700) scale(${size!})`, bamboo(0, 0, high!))),
        ) +
        // The smoke carries tomorrow's things away.
        fill(
          'M340 210C300 160 380 120 330 62C318 34 340 10 372 -10H470C420 30 470 70 436 116C412 150 430 184 408 210Z',
          w.down('#FFE9C4', '#FFC98A'),
          0.16,
        ) +
        cloudLine(352, 132, 44, '#FFE3B0', 1.8, 0.6) +
        cloudLine(428, 66, 56, '#FFE3B0', 1.8, 0.45) +
        dot(375, 600, 420, w.glow('#FF9A4A', 0.5)) +
        // The floor of the yard.
        fill('M0 690C180 664 570 664 750 690V800H0Z', w.down('#5A4450', '#1C2030')) +
        line('M0 690C180 664 570 664 750 690', gold, 2, 0.5) +
        // The kiln.
        oval(375, 716, 262, 24, '#0A0F1E', 0.5) +
        `<clipPath id="dome"><path d="${dome}"/></clipPath>` +
        fill(dome, w.across('#2A1630', '#6B2F38', '#A8513F', '#D17A4E', '#B25A44', '#6B2F38', '#2A1630')) +
        `<g clip-path="url(#dome)">${line(courses, '#3A1626', 2.4, 0.55)}<path d="${joints}" fill="none" stroke="#3A1626" stroke-width="2" stroke-opacity=".4"/>` +
        fill('M130 250H330C230 380 190 560 210 730H100Z', '#1B1030', 0.35) +
        fill('M620 250H430C540 380 560 560 545 730H650Z', '#1B1030', 0.25) +
        line('M120 372Q375 412 630 372', w.across('#8A6420', gold, '#FFF1BE', gold, '#8A6420'), 9) +
        '</g>' +
        line(dome.replace('Z', ''), '#FFC98A', 2.4, 0.55) +
        // It watches with two vents.
        [314, 436]
          .map(
            (x) =>
              dot(x, 436, 34, w.glow('#FFC25A', 0.9)) +
              fill(`M${x - 17} 448C${x - 17} 420 ${x + 17} 420 ${x + 17} 448Z`, w.down('#FFFBE0', '#FFB04A')) +
              line(`M${x - 20} 450C${x - 20} 414 ${x + 20} 414 ${x + 20} 450Z`, '#3A1626', 6) +
              line(`M${x - 24} 452C${x - 24} 408 ${x + 24} 408 ${x + 24} 452`, gold, 2.4),
          )
          .join('') +
        dot(375, 248, 92, w.glow('#FFB04A', 0.9)) +
        fill('M318 216H432V268H318Z', w.down('#FFE9A8', '#FF9A3A')) +
        line('M318 216V266M346 216V266M375 216V266M404 216V266M432 216V266', '#4A1E2A', 7) +
        line('M300 268H450', gold, 6) +
        roof(w, 375, 216, 88, 44, '#24506A') +
        // Its mouth.
        dot(375, 610, 250, w.glow('#FFC25A', 0.85)) +
        line(mouth.replace('Z', ''), '#3A1626', 34) +
        line(mouth.replace('Z', ''), w.down('#FFE9A8', '#D9A945', '#8A6420'), 20) +
        line('M283 716V578C283 446 467 446 467 578V716', '#FFFBEA', 2, 0.7) +
        fill(mouth, w.down('#C23A2E', '#FF8A3A', '#FFD16D', '#FFFBE6')) +
        [300, 334, 375, 414, 450]
          .map((x, i) => flame(w, x, 716, [1, 1.35, 1.75, 1.45, 1.05][i]!, ['#FFE08A', '#FF9A3A', '#E8603A']))
          .join('') +
        oval(375, 730, 250, 30, w.glow('#FFD9A0', 1)) +
        sparks('kiln-ember', 54, [190, 180, 560, 700], ['#FFD16D', '#FF9A5A', '#FFF5C2'])
      );
    },
  ],
  /** Goes on above the yard. */
  kilnSky: [
    [750, 320],
    (w) =>
      fill('M0 0H750V320H0Z', w.down('#060D20', '#0A1630')) +
      stars('kiln-sky', 44, 300) +
      fill(
        'M357 320C398 250 322 200 356 120C380 66 336 40 326 0H566C520 56 572 110 536 176C506 232 500 276 462 320Z',
        w.fadeDown('#FFE9C4', 0, 0.16),
      ) +
      cloudLine(420, 226, 60, '#FFE3B0', 1.8, 0.35) +
      cloudLine(470, 120, 70, '#FFE3B0', 1.8, 0.22),
  ],
  kilnFlow: part(flowPlace, (w) => {
    // Both streams are stroked three times, from wide and faint to narrow and bright, which gives
    // them a glow without a filter.
    const into = 'M136 470C210 560 250 430 312 470C340 490 350 520 372 508';
    // Starts 6 units to the right of where the other stream ends; the white dot of radius 17 at x
    // = 375 is painted later and covers the gap.
    const out = 'M378 508C400 520 410 490 438 470C500 430 540 560 614 470';
    return (
      line(into, '#3CE6FF', 34, 0.16) +
      line(into, '#8FF2FF', 14, 0.5) +
      line(into, '#FFFFFF', 5, 0.95) +
      line(out, '#FFB04A', 38, 0.2) +
      line(out, '#FFD16D', 16, 0.65) +
      line(out, '#FFFBEA', 6) +
      dot(375, 506, 74, w.glow('#FFF5C2', 1)) +
      dot(375, 506, 17, '#FFFFFF') +
      ring(375, 506, 27, gold, 2.4, 0.9) +
      scatter('flow', 26, (s, i) => {
        // Grows from 0 to 25/26 and drives the sparks outwards and up, with even indices on the
        // left and odd ones on the right. Index 13 has t = 0.5 and lands around x = 530, y = 490
        // before the random shift.
        const t = i / 26;
        const right = i % 2;
        const x = right ? 440 + t * 180 : 310 - t * 180;
        return dot(
          x + s.between(-20, 20),
          510 - t * 40 + s.between(-36, 30),
          s.between(1.4, 4.4),
          right ? gold : '#B8F8FF',
          0.9,
        );
      })
    );
  }),
  kilnStand: [[240, 190], stand(['#BFD9D6', '#6E98A2', '#2A4658'], '#DEC580', '#E9FFFF')],
  kilnStandHot: [[240, 190], stand(['#FFE3B4', '#D08A5A', '#5E3040'], gold, '#FFFBEA')],
};
