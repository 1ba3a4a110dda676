import { TargetCardBox } from '#classes';
import { HeroLife, PlacedDialog, place } from '#kit';

/** Somebody else in the war. */
export default (
  <PlacedDialog width={700} height={440} title="守军">
    <picture var="imgHead" {...place(74, 100, 90, 90)} />
    <label var="labName" {...place(186, 106, 380, 40)} size="name" bold />
    <label var="labLev" {...place(186, 150, 200, 34)} tone="soft" />
    <list
      var="listCard"
      cell={<HeroLife as={TargetCardBox} />}
      scroll="vertical"
      columns={6}
      gapX={2}
      gapY={10}
      {...place(60, 216, 590, 128)}
    />
  </PlacedDialog>
);
