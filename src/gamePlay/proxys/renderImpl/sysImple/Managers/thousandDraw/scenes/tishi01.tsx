/*
 * Lays out a dialog that shows one drawn hero large at the top and, below it, a list that repeats
 * a single cell template for the groups it might replace. Both parts use the same round button
 * beside the card.
 */
import { QianChouTiHuanCell } from '#classes';
import { Button, PlacedDialog, place, whole } from '#kit';
import { HeroCard } from '#scenes/_heroCard';

/**
 * A cell is repeated, so its button goes by `name` and is looked up within that cell; the one
 * outside is a `var` of the whole dialog.
 */
const Look = ({ name, inCell, x, y }: { name: string; inCell?: boolean; x: number; y: number }) => (
  <Button {...(inCell ? { name } : { var: name })} skin="btn-round" {...place(x, y, 52, 52)}>
    <picture skin="ui/lottery/mirror_3.png" {...place(8, 7, 36, 36)} />
  </Button>
);

/**
 * Four of these cells and three gaps take 4 × 134 + 3 × 13 = 575, which just fits the list's width
 * of 576.
 */
const slot = (
  <QianChouTiHuanCell width={134} height={274}>
    <HeroCard name="card" inCell height={182} x={2} y={0} />
    <Look name="fdj" inCell x={82} y={60} />
    <label name="cardName" visible={false} {...whole} />
    <Button name="btn" kind="neutral" small x={-4} y={192} width={142} label="替下它" />
  </QianChouTiHuanCell>
);

/** Ten new draws, and the four slots that they may take. */
export default (
  <PlacedDialog title="新来的一叠" width={680} height={940}>
    <HeroCard name="selectCard" height={340} x={218} y={96} />
    <Look name="selectFdj" x={400} y={330} />
    <label var="selectCardName" {...place(140, 440, 400, 36)} size="name" bold textAlign="center" />
    <label {...place(90, 486, 500, 32)} tone="soft" textAlign="center" text="替下一组，或者不要它，再递一叠" />
    <list var="list" {...place(52, 536, 576, 280)} columns={4} gapX={13} cell={slot} />
    <label var="priceNum" {...place(400, 838, 130, 32)} bold textAlign="center" />
    <Button var="goOnBtn" x={190} y={816} width={200} label="再递一叠" />
  </PlacedDialog>
);
