import { FairyChoiceCell } from '#classes';
import { ItemBox, PlacedDialog, place } from '#kit';

const artifact = (
  <FairyChoiceCell width={124} height={170}>
    <ItemBox name="ctn" side={104} x={10} y={0} mouseEnabled={false} />
    <label name="labName" {...place(-4, 108, 132, 28)} size="second" bold textAlign="center" />
    <label name="labHeld" {...place(-4, 136, 132, 26)} size="note" tone="soft" textAlign="center" />
  </FairyChoiceCell>
);

/** Which fairy artifact is to go. */
export default (
  <PlacedDialog title="拿哪一件去换" width={660} height={760}>
    <list
      var="listFairy"
      {...place(64, 104, 532, 580)}
      columns={4}
      gapX={12}
      gapY={16}
      scroll="vertical"
      selectEnabled
      cell={artifact}
    />
  </PlacedDialog>
);
