import { Ease } from '#engine';

/** How things move, in milliseconds: each panel takes its values from here, so that all feel alike. */
export const motion = {
  /** A full-screen panel flies in. */
  panel: { time: 400, ease: Ease.backOut },
  /** The lower rod unrolls the paper; the text follows. */
  dialog: { time: 250, ease: Ease.cubicOut, textAfter: 100 },
  /** Grows from this size and fades in. */
  tip: { time: 160, ease: Ease.quadOut, from: 0.92, closeTime: 100 },
  /** Shrinks while pressed. */
  button: { time: 100, ease: Ease.linear, to: 0.9 },
  /** The tongue of the chosen tab slides there. */
  tab: { time: 180, ease: Ease.cubicOut },
  /** Things received come one after another, each from this size. */
  reward: { time: 200, ease: Ease.cubicOut, apart: 60, from: 1.3 },
  /** The rays behind them turn once. */
  burst: { time: 12_000, ease: Ease.linear },
  /** Bars and running numbers. */
  value: { time: 300, ease: Ease.quadOut },
  /** Rises by this much, and fades out later. */
  toast: { time: 200, ease: Ease.quadOut, rise: 60, fadeTime: 350 },
  /** Its ring and its core turn against each other. Shown only after this long a wait. */
  spinner: { ringTime: 8000, coreTime: 3000, after: 300 },
} as const;
