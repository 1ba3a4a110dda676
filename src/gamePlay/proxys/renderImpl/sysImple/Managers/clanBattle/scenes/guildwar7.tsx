/*
 * Lays out the dialog for a challenge: the target with place and power, three choices of
 * difficulty side by side, and a line for what is left.
 */
import { CBStarCell } from '#classes';
import { Dialog } from '#kit';

/**
 * Three stars of 30 fill 30 to 120, centred in the card's 150, as is the mark below.
 */
const choice = (
  <CBStarCell width={150} height={170} mouseEnabled>
    <picture skin="card" left={0} right={0} top={0} bottom={0} mouseEnabled />
    {[0, 1, 2].map((i) => (
      <picture name={`star${i}`} skin="star" x={30 + 30 * i} y={16} width={30} height={30} />
    ))}
    <label name="labOdds" x={8} y={60} width={134} height={32} bold textAlign="center" />
    <label name="labMerit" x={8} y={98} width={134} height={28} size="second" tone="soft" textAlign="center" />
    <picture name="imgWon" skin="check-on" x={58} y={128} width={34} height={34} />
  </CBStarCell>
);

/**
 * Three cards of 150 and two gaps of 15 make up exactly the 480 of the list.
 */
export default (
  <Dialog title="挑战">
    <label var="labName" width={480} height={36} size="name" bold textAlign="center" />
    <hBox width={480} height={32} space={16} centerX={0}>
      <label var="labPos" height={30} size="second" tone="soft" />
      <label var="labCP" height={30} bold tone="notice" />
    </hBox>
    <list var="listStar" cell={choice} selectEnabled columns={3} rows={1} gapX={15} width={480} height={170} />
    <label var="labLeft" width={480} height={30} size="second" tone="soft" textAlign="center" />
  </Dialog>
);
