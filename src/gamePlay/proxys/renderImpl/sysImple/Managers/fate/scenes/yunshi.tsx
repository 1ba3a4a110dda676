/*
 * Lays out a sheet with eight seats down its sides and four word buttons in two columns between
 * them. The order of `seats` matters because the index is the cell: the spread yields 0 to 3 as
 * left, right at top 100, then left, right at 210, so the literals after it are 4 to 7.
 */
import { RedDot, WordButton, WornSheet } from '#kit';

/** By cell; the two of fairy charms hang nearer to the hero. */
const seats = [
  ...[0, 1].flatMap((row) => [
    { left: 20, top: 100 + 110 * row },
    { right: 20, top: 100 + 110 * row },
  ]),
  { left: 130, top: 100 },
  { right: 130, top: 100 },
  { left: 20, top: 320 },
  { right: 20, top: 320 },
];

export default (
  <WornSheet seats={seats} best={{ right: 124, top: 388 }}>
    <WordButton var="btnDivine" label="占卜" left={142} top={216} />
    <WordButton var="btnLib" label="图鉴" left={142} top={300} />
    <WordButton var="btnFuse" label="融合" right={142} top={216}>
      <RedDot var="imgTipFuse" />
    </WordButton>
    <WordButton var="btnAttr" label="属性" right={142} top={300} />
  </WornSheet>
);
