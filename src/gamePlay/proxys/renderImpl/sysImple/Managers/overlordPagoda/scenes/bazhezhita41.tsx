import { Button, PlacedDialog, place } from '#kit';
import { RunCamps } from './_run';
import { Wish } from './_wish';

/** Chooses wishes. */
export default (
  <PlacedDialog width={740} height={1000} title="心愿英雄">
    <label
      {...place(54, 86, 632, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="请选择自己的心愿英雄，最多选择六个心愿英雄"
    />
    <RunCamps x={52} y={126} />
    <list
      var="listWish"
      cell={<Wish />}
      columns={5}
      gapX={18}
      gapY={10}
      scroll="vertical"
      {...place(54, 216, 632, 620)}
    />
    <label var="labTip" {...place(54, 844, 632, 30)} tone="soft" textAlign="center" />
    <Button var="bthSave" centerX={0} y={880} label="保存" />
  </PlacedDialog>
);
