import { FullList, PlacedDialog } from '#kit';
import { BuffCard } from './_buff';

/** The talismans that go along. */
export default (
  <PlacedDialog width={700} height={980} title="锦囊">
    <FullList
      empty="强敌和宝箱那里会有锦囊"
      emptyVar="labNone"
      var="listBuffs"
      cell={<BuffCard />}
      columns={3}
      gapX={8}
      gapY={14}
      x={63}
      top={100}
      bottom={70}
      width={574}
    />
  </PlacedDialog>
);
