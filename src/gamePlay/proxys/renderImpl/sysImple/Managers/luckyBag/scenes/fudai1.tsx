import { TabNav } from '#classes';
import { PlacedDialog, place } from '#kit';
import { tones } from '#kit/style';
import { drawnPrize } from '#scenes/_drawnPrize';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

/** What can be in the bags, and how often. */
export default (
  <PlacedDialog title="抽奖概率" width={640} height={690}>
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
      {...place(60, 276, 520, 348)}
      columns={4}
      gapX={8}
      gapY={10}
      scroll="vertical"
      cell={drawnPrize}
    />
  </PlacedDialog>
);
