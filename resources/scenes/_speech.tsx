import type { Common } from '#kit';

/** Where words stand on the card: right of whoever speaks. */
export const WORDS = { x: 134, width: 410 };
/** From the foot of the screen: the bar of the main screen stays in sight. */
export const FOOT = 156;
export const CARD_HEIGHT = 162;

/** The parchment on which somebody speaks, who stands before its left end. */
export const SpeechCard = ({ children, ...place }: Common) => (
  <picture skin="card-parchment" x={110} width={616} height={CARD_HEIGHT} {...place}>
    {children}
  </picture>
);

/** Who speaks signs with a seal: one letter below the other. */
export const Seal = ({ name, ...place }: Common & { name: string; text?: string }) => (
  <label
    var={name}
    x={664}
    y={22}
    width={38}
    bgColor="#CF4343"
    color="#FFFFFF"
    size="second"
    bold
    wrap
    textAlign="center"
    {...place}
  />
);
