import { RaiseSheet } from '#kit';
import starMaterial from '#scenes/starMaterial';

/** A step of a treasure, which may use up copies of a hero. */
export const jewelRaise = (title: string, label: string) => (
  <RaiseSheet title={title} label={label} height={980}>
    <box var="boxCopies" height={152}>
      <label x={20} y={50} width={230} height={32} tone="soft" text="还要用掉英雄" />
      <view var="boxMat" of={starMaterial} x={276} y={0} />
    </box>
  </RaiseSheet>
);
