import { SupremeBatRwdCell, ViewSwitcher } from '#classes';
import { ItemBox, PlacedDialog, place, whole } from '#kit';

const places = ['至尊', '亚军', '四强', '八强', '参赛'];
const gift = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

const row = (
  <SupremeBatRwdCell width={580} height={116}>
    <picture skin="row" {...whole} />
    <box name="boxRank" {...place(16, 34, 120, 48)}>
      <ViewSwitcher />
      {places.map((text, i) => (
        <label name={`${i + 1}`} {...place(0, 0, 120, 48)} size="head" brush textAlign="center" text={text} />
      ))}
    </box>
    <list name="listRwd" cell={gift} columns={4} rows={1} gapX={12} {...place(166, 16, 390, 84)} />
  </SupremeBatRwdCell>
);

/** What all places get. */
export default (
  <PlacedDialog width={700} height={800} title="名次奖励">
    <list var="listRwd" cell={row} gapY={10} x={60} top={100} bottom={60} width={580} />
  </PlacedDialog>
);
