/*
 * Lays out the page of the crystal's blessing: the stone with its number, a card for the dew that
 * has gathered, and a sheet with the attributes and the price of the next blessing. The card is
 * placed from the sheet's height, so it stays 18 above it when SHEET changes. The costs and the
 * line for a full blessing take the same spot; that line starts hidden.
 */
import { BuffAttrCell } from '#classes';
import { Button, Cost, Progress } from '#kit';
import { Above, PAGE, SHEET, Sheet, Stone } from './_crystal';

/**
 * One attribute: its name, its value now and its value after the next blessing. The upward arrow
 * is turned by 90 degrees to point from one value to the other. The list's height depends on this
 * cell's: five rows of 40 and four gaps of 8 make exactly 232.
 */
const attr = (
  <BuffAttrCell width={680} height={40}>
    <label name="labName" x={20} centerY={0} width={180} tone="soft" />
    <label name="labAttr" x={180} centerY={0} width={130} bold />
    <picture
      name="arrow"
      skin="arrow-up"
      x={316}
      y={5}
      width={30}
      height={30}
      rotation={90}
      anchorX={0.5}
      anchorY={0.5}
    />
    <label name="labNext" x={374} centerY={0} width={180} bold tone="gain" />
  </BuffAttrCell>
);

/** The crystal's blessing, and the dew that it takes. */
export default (
  <box width={750} height={PAGE} top={0} bottom={0} ground="ink" mouseThrough>
    <Above>
      <Stone number="labBuff" words="祝福等级" />
    </Above>
    <picture skin="card-dark" x={126} bottom={SHEET + 18} width={498} height={140}>
      <label x={24} y={14} width={160} height={32} bold text="水晶露" />
      <label var="labDew" x={180} y={14} width={100} height={32} bold tone="notice" />
      <Progress var="barDew" x={24} y={56} width={270} height={24} />
      <label var="labNextDew" x={24} y={92} width={280} height={30} size="second" tone="soft" />
      <Button var="btnStuff" small x={330} y={34} width={144} label="收取" />
    </picture>
    <Sheet>
      <label x={48} y={26} width={400} height={36} size="name" bold text="予全体英雄" />
      <list var="listAttr" cell={attr} rows={5} x={36} y={78} width={680} height={232} gapY={8} />
      <box var="boxCost" x={48} y={350} width={430} height={44}>
        <Cost var="boxCost0" x={0} y={0} />
        <Cost var="boxCost1" x={210} y={0} />
      </box>
      <label var="labTop" x={48} y={350} width={420} height={44} tone="soft" text="祝福已满" visible={false} />
      <Button var="btnUpBuff" x={494} y={332} width={220} label="提升祝福" />
    </Sheet>
  </box>
);
