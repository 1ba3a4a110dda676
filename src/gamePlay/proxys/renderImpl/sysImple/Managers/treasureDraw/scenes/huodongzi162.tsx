/*
 * Lays out the log's dialog: one list in two columns, whose cells and gap fill its width, 2 × 238
 * + 12 = 488, with a text for when it is empty.
 */
import { FullList, ItemBox, PlacedDialog, place, whole } from '#kit';

const found = (
  <box width={238} height={88}>
    <picture skin="row" {...whole} />
    <ItemBox name="ctn" side={68} x={10} y={10} />
    <richText name="labText" {...place(88, 28, 144, 34)} />
  </box>
);

/** What the player's cards have shown. */
export default (
  <PlacedDialog title="翻牌记录" width={640} height={760}>
    <FullList
      var="listSelfLog"
      cell={found}
      columns={2}
      gapX={12}
      gapY={10}
      {...place(76, 104, 488, 590)}
      empty="还没有记录"
      ink="cat"
    />
  </PlacedDialog>
);
