import { TabNav } from '#classes';
import { PlacedDialog, place } from '#kit';
import { tones } from '#kit/style';
import rewardCell from '#scenes/rewardCell';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

/** What can be in the bags. */
export default (
  <PlacedDialog title="福袋里有" width={640} height={590}>
    <TabNav var="tabWishType" {...place(60, 100, 520, 156)} selectedIndex={0}>
      {Array.from({ length: 10 }, (_, i) => (
        <button
          name={`item${i}`}
          skin="subtab"
          {...place(105 * (i % 5), i < 5 ? 0 : 80, 98, 72)}
          label={`${i + 1}层`}
          labelSize="body"
          labelColors={colours}
        />
      ))}
    </TabNav>
    <list
      var="listRwd"
      {...place(74, 284, 492, 230)}
      columns={4}
      gapX={20}
      gapY={16}
      scroll="vertical"
      cell={rewardCell}
    />
  </PlacedDialog>
);
