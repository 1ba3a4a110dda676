/*
 * Lays out the growth panel of one weapon, with its present and its next state side by side under
 * three tabs. The tabs share one dialog, so much of it is stacked: the level panel and the star
 * panel fill the same box, and the three action buttons sit on one spot. In the level panel the
 * cost and two notices overlap as well, and the notices start hidden. Whoever shows one of these
 * must hide what it replaces. imgAwakeEff1 covers exactly the icon of the next weapon, 140 square
 * from 270.
 */
import { AttrCellB, StarMaterial } from '#classes';
import { Actions, Button, Cost, Dialog, ItemBox, place, RedDot, SubTabs } from '#kit';
import { Weapon } from './_weapon';

/**
 * Name, value and gain end at 104, 198 and 300, so a value wider than its 80 runs toward the gain.
 * Three rows take 3 * 34 + 2 * 4 = 110 of the 112 that the list has.
 */
const attr = (
  <AttrCellB width={300} height={34}>
    <label name="labName" x={0} centerY={0} width={104} tone="soft" />
    <label name="labAttr" x={118} centerY={0} width={80} bold />
    <label name="labAddAttr" x={208} centerY={0} width={92} bold tone="gain" />
  </AttrCellB>
);

/** Raises a weapon by level, by star, and to its awakening. */
export default (
  <Dialog title="神兵养成">
    <SubTabs
      var="tabShengbing"
      items={[
        { label: '升级', hint: 'imgLevHot' },
        { label: '升星', hint: 'imgStarHot' },
        { label: '觉醒', hint: 'imgAwakeHot' },
      ]}
    />
    <label var="labName" size="head" brush textAlign="center" />
    <box height={176}>
      <Weapon var="boxCurrShenbing" x={60} y={0} />
      <picture var="imgArrow" skin="btn-arrow" {...place(209, 44, 52, 52)} />
      <Weapon var="boxNextShenbing" x={270} y={0} />
      <box var="imgAwakeEff1" {...place(270, 0, 140, 140)} />
    </box>
    <box var="boxBaseAttr" height={112} ground="paper">
      <list var="listAttrs" cell={attr} columns={1} rows={3} gapY={4} {...place(90, 0, 300, 112)} />
    </box>
    <box var="boxLink" height={64} mouseEnabled>
      <label var="htmlDesc" left={0} right={0} top={0} height={60} wrap size="second" tone="soft" textAlign="center" />
    </box>
    <box height={156}>
      <box var="boxUpLvlPanel" left={0} right={0} top={0} bottom={0} mouseThrough>
        <Cost named var="costLvl" centerX={0} y={56} />
        <label
          var="labFullTip"
          left={0}
          right={0}
          top={60}
          tone="notice"
          textAlign="center"
          text="升星之后，可以继续升级"
          visible={false}
        />
        <label
          var="labFull"
          left={0}
          right={0}
          top={60}
          tone="off"
          textAlign="center"
          text="已达到最高等级"
          visible={false}
        />
      </box>
      <box var="boxUpStarlPanel" left={0} right={0} top={0} bottom={0} mouseThrough>
        <StarMaterial var="boxMat" width={127} height={152} x={70} y={0} mouseEnabled>
          <ItemBox name="ctn" side={108} x={9} y={0} />
          <label name="labCnt" x={0} y={114} width={127} height={32} size="second" bold textAlign="center" />
          <RedDot quiet name="imgTip" right={4} top={-4} />
        </StarMaterial>
        <Cost var="costPieces" x={236} y={40} />
        <label var="labDone" left={0} right={0} top={60} tone="off" textAlign="center" visible={false} />
      </box>
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="返回" />
      <box width={220} height={80}>
        <Button var="btnUpLvl" label="升级" x={0} y={0} repeats />
        <Button var="btnUpStar" label="升星" x={0} y={0} />
        <Button var="btnAwake" label="觉醒" x={0} y={0} />
      </box>
    </Actions>
  </Dialog>
);
