/*
 * Paints one picture, the bell's wall, from the back forwards: dark ground, glow, bronze body,
 * raised bands, striking ring, lip and cloud lines. The cloud lines sit in a group moved to 339,
 * the middle, so their offsets count from there: -246 lands at 93.
 */
import { cloudLine } from '../cloud';
import { gold, oldGold } from '../palette';
import { dot, ellipse, fill, line, mirrored, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/**
 * Width and height feed both the declared size and the background. The rest is written for these
 * numbers, with 339 as half the width, so changing them alone does not rescale the bell.
 */
const WIDE = 678;
const HIGH = 800;
/**
 * Closed, and symmetrical around 339: points such as 28 and 650 add up to 678. The fill and the
 * gold edge share it, so the edge stays on the body.
 */
const shell =
  'M339 6C490 6 618 12 650 52C664 112 662 420 666 604C668 688 672 742 676 770C560 796 118 796 2 770C6 742 10 688 12 604C16 420 14 112 28 52C60 12 188 6 339 6Z';

/** The wall of a great bell, with room for 25 carvings. */
export const carvedBell: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  carvedBell: [
    [WIDE, HIGH],
    (w) =>
      fill(`M0 0H${WIDE}V${HIGH}H0Z`, w.down('#0A1626', '#12303A', '#0A1626')) +
      dot(339, 330, 420, w.glow('#7FD9BE', 0.4)) +
      fill(shell, w.across('#0D3A3C', '#1F6B60', '#3B927F', '#1F6B60', '#0D3A3C')) +
      line(shell, gold, 4) +
      // Raised bands part the fields.
      line('M16 262C190 282 488 282 662 262M12 534C190 556 488 556 666 534', oldGold, 7, 0.75) +
      line('M16 262C190 282 488 282 662 262M12 534C190 556 488 556 666 534', '#FFF1BE', 1.6, 0.7) +
      line('M232 26V540M446 26V540', oldGold, 4, 0.5) +
      // Where it is struck.
      dot(339, 396, 116, w.glow('#FFE9A8', 0.5)) +
      ring(339, 396, 100, gold, 3, 0.9) +
      ring(339, 396, 88, '#FFF1BE', 1.4, 0.7) +
      // The lip.
      line('M14 706C160 736 518 736 664 706', gold, 3, 0.9) +
      oval(339, 778, 320, 16, '#06121C', 0.55) +
      ellipse(339, 772, 334, 18, gold, 2, 0.6) +
      place(
        'translate(339 0)',
        mirrored(
          place('translate(-246 640)', cloudLine(0, 0, 38, gold, 2.4)) +
            place('translate(-232 586)', cloudLine(0, 0, 30, oldGold, 2)) +
            place('translate(-246 694)', cloudLine(0, 0, 26, oldGold, 2)),
        ),
      ),
  ],
};
