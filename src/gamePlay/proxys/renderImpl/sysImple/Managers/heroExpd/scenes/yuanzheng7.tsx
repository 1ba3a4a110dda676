import { PlacedDialog } from '#kit';
import { BuffCard } from './_buff';

/** The talismans that go along. */
export default (
  <PlacedDialog width={700} height={980} title="锦囊">
    <list
      var="listBuffs"
      cell={<BuffCard />}
      scroll="vertical"
      columns={3}
      gapX={8}
      gapY={14}
      x={63}
      top={100}
      bottom={70}
      width={574}
    />
    <label
      var="labNone"
      centerX={0}
      y={430}
      width={500}
      height={40}
      tone="off"
      textAlign="center"
      text="强敌和宝箱那里会有锦囊"
      visible={false}
    />
  </PlacedDialog>
);
