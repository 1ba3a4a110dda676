import { AttrCellB } from '#classes';

/** An attribute, and what the next level adds. */
export default (
  <AttrCellB width={248} height={34} ground="ink">
    <label name="labName" x={0} centerY={0} width={104} tone="soft" />
    <label name="labAttr" x={108} centerY={0} width={70} bold />
    <label name="labAddAttr" x={178} centerY={0} width={70} size="second" bold tone="gain" />
  </AttrCellB>
);
