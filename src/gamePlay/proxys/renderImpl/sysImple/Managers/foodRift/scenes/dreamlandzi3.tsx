/*
 * Lays out a game of stakes and signs in the shared `Encounter` frame: a row of four stakes, a
 * line for the reward, then three round buttons. Both rows number their `var` names from 0.
 */
import type { Common } from '#kit';
import { Button, place, whole } from '#kit';
import { Encounter } from './_event';

/**
 * The position is the number in `btnFinger0` to `btnFinger2`, so reordering the words changes what
 * each button means.
 */
const fingers = ['石', '布', '铃'];

/**
 * One stake; `props` bring its position. At steps of 144 the four start at 63, 207, 351 and 495,
 * which leaves gaps of 12.
 */
const Bet = ({ index, ...props }: Common & { index: number }) => (
  <Button var={`btnBet${index}`} skin="row" width={132} height={72} ground="paper" {...props}>
    <picture var={`imgBet${index}`} skin="row-selected" {...whole} visible={false} />
    <label var={`labBet${index}`} {...whole} size="second" bold textAlign="center" />
  </Button>
);

/** A statue that plays for money. */
export default (
  <Encounter title="猜拳石像" height={690}>
    <label {...place(63, 290, 300, 30)} size="second" tone="soft" text="押多少" />
    {[0, 1, 2, 3].map((index) => (
      <Bet index={index} x={63 + index * 144} y={324} />
    ))}
    <label var="labRwdDesc" {...place(63, 408, 564, 32)} bold tone="notice" textAlign="center" />
    <label {...place(63, 452, 300, 30)} size="second" tone="soft" text="布包石，铃穿布，石碎铃" />
    {fingers.map((word, index) => (
      <Button var={`btnFinger${index}`} skin="btn-round" {...place(115 + index * 170, 500, 120, 120)}>
        <label {...whole} size="big" brush ground="ink" tone="gilt" textAlign="center" text={word} />
      </Button>
    ))}
  </Encounter>
);
