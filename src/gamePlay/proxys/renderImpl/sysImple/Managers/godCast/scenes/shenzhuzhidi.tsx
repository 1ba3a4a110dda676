/*
 * Lays out the page of one floor: its number, the buffs of both sides, three battles with tabs
 * above them, the foes, the prize, and the buttons for reset, sweep and battle. The upper parts
 * are placed from the top and the lower ones from the bottom. The foes end at 816 + 70 = 886 and
 * the tip begins 402 + 28 = 430 above the lower edge, so in a space less than 1316 high the two
 * would overlap.
 */
import { EditorImg, FoeCell, ModelBox, SG_GodCastModelBox } from '#classes';
import { Button, Caption, ItemBox, ModeFoot, ModePlace, place, RoundButton, SubTabs, whole } from '#kit';

/**
 * The button `chlg` and the sign `chlg2` take the same spot, and the sign starts hidden: when a
 * battle is held, one has to go as the other comes. The model hangs on a box of 1 x 1, which
 * serves as the point where it stands. Three cells and two gaps of 8 make the list's 676.
 */
const battle = (
  <SG_GodCastModelBox width={220} height={470} ground="ink">
    <picture skin="ui/modes/pillarStep.webp" {...place(0, 286, 220, 80)} />
    <box name="card" x={110} y={326} width={1} height={1} scaleX={1.1} scaleY={1.1}>
      <ModelBox flip />
    </box>
    <Caption name="name" {...place(0, 366, 220, 32)} size="name" />
    <Button name="btnLookRight" skin="btn-round" {...place(156, 20, 56, 56)}>
      <picture skin="entry-lineup" {...place(8, 8, 40, 40)} />
    </Button>
    <Button name="chlg" kind="gold" small {...place(35, 402, 150, 62)} label="挑战" />
    <picture name="chlg2" skin="sign" {...place(35, 406, 150, 52)} visible={false}>
      <label {...whole} bold tone="gain" textAlign="center" text="已守住" />
    </picture>
  </SG_GodCastModelBox>
);

/**
 * Both sides' buff lists use this cell, so a change shows on both. Four cells and three gaps of 6
 * make 242, their common width.
 */
const buff = (
  <box width={56} height={56} mouseEnabled>
    <picture skin="cell-empty-dark" {...whole} />
    <EditorImg name="buff" {...place(4, 4, 48, 48)} />
  </box>
);

/**
 * Six foes in one row take 6 x 70 + 5 x 8 = 460, which is the width of `listFoe`.
 */
const foe = (
  <FoeCell width={70} height={70}>
    <picture skin="cell-empty-dark" {...whole} />
    <ItemBox name="ctn" side={70} />
  </FoeCell>
);

/**
 * Six gifts take 6 x 84 + 5 x 4 = 524; with the offset of 136 they end at 660, within the plate.
 */
const gift = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

/** A floor of the divine pillar: who bars the way stands before it. */
export default (
  <ModePlace title="天柱" picture="ui/modes/pillarHall.webp">
    <hBox centerX={0} y={100} height={44} space={6}>
      <label height={44} size="head" bold outline="dark" text="第" />
      <label var="labStage" height={44} size="head" bold tone="notice" outline="dark" text="1" />
      <label height={44} size="head" bold outline="dark" text="层" />
    </hBox>
    <box {...place(0, 156, 750, 96)} mouseThrough>
      <picture skin="plate" {...place(16, 0, 352, 96)} />
      <EditorImg var="imgSkill" {...place(28, 12, 72, 72)} mouseEnabled />
      <label {...place(110, 2, 240, 26)} size="note" bold tone="gain" outline="dark" text="我方增益" />
      <box var="ownBuff" {...place(108, 32, 254, 60)} mouseEnabled>
        <list var="listOwnBuff" cell={buff} columns={4} rows={1} gapX={6} {...place(0, 2, 242, 56)} />
      </box>
      <picture skin="plate" {...place(382, 0, 352, 96)} />
      <Caption {...place(400, 2, 240, 26)} size="note" tone="lack" textAlign="right" text="敌方增益" />
      <box var="enemyBuff" {...place(394, 32, 254, 60)} mouseEnabled>
        <list var="listEnemyBuff" cell={buff} columns={4} rows={1} gapX={6} {...place(4, 2, 242, 56)} />
      </box>
      <EditorImg var="imgRivalSkill" {...place(650, 12, 72, 72)} mouseEnabled />
    </box>
    <list var="listModel" cell={battle} columns={3} rows={1} gapX={8} centerX={0} y={330} width={676} height={470} />
    <SubTabs var="tabPage" {...place(210, 264, 330, 60)} gap={15} items={['1', '2', '3']} />
    <list var="listFoe" cell={foe} columns={6} rows={1} gapX={8} {...place(145, 816, 460, 70)} />
    <label var="labTip" left={40} right={40} bottom={402} height={28} size="second" outline="dark" textAlign="center" />
    <picture skin="plate" left={40} right={40} bottom={268} height={124}>
      <label {...place(20, 44, 110, 36)} size="name" bold text="本层奖励" />
      <list var="listItems" cell={gift} columns={6} rows={1} gapX={4} {...place(136, 20, 524, 84)} />
    </picture>
    <box left={0} right={0} bottom={170} height={84} mouseThrough>
      <Button var="btnReset" kind="neutral" x={40} y={0} width={206} label="重置本层" />
      <Button var="btnWipe" kind="mist" x={272} y={0} width={206} label="扫荡" dot="imgTipWipe" />
      <Button var="btnCha" x={504} y={0} width={206} label="挑战" />
    </box>
    <ModeFoot>
      <RoundButton var="btnSupport" picture="entry-friends" label="支援" dot="imgSupportTip" x={40} y={24} />
      <RoundButton var="btnTequan" picture="entry-welfare" label="特权" x={150} y={24} />
      <RoundButton var="btnStage" picture="nav-rift" label="双柱" x={260} y={24} />
      <label {...place(440, 58, 160, 36)} size="name" tone="soft" textAlign="right" text="今日还剩" />
      <label var="labCount" {...place(610, 56, 110, 40)} size="head" bold tone="notice" />
    </ModeFoot>
  </ModePlace>
);
