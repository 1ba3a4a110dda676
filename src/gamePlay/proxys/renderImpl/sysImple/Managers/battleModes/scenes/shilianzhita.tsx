/*
 * Lays out a tower's screen: a scrolling list of storeys, and a foot with the entries, the next
 * goal and the sweeps left. TowerScreen reaches the parts by their var, so a renamed one has to be
 * renamed there too; it also sets title and sky anew for each tower. The list hangs between top 0
 * and bottom 140, so its height follows the screen, and TowerScreen divides it by the cell's
 * height to learn how many storeys fit: 1000 by 262 gives 4. btnLimited and btnPass share one
 * place, where btnPass begins hidden.
 */
import { ModelBox, MonsterModel, PracticeTowerItem, RoleBox } from '#classes';
import { Button, Caption, ItemBox, ModeFoot, ModePlace, Progress, place, RedDot, RoundButton, whole } from '#kit';

/**
 * Two cells of 74 with a gap of 4 make 152, the width of listGift, so a storey has room for two
 * rewards. The storey below also stacks parts that exclude each other: btnCha and btnCha1 have the
 * same place, and imgDone and imgGot nearly so, which leaves it to the cell's class to show one of
 * each pair. Its mist comes after the model and before the sign, so it veils the foe but not the
 * floor's number.
 */
const gift = (
  <box width={74} height={74}>
    <ItemBox name="ctn" side={74} />
  </box>
);

/** As high as its picture: storeys stack into the tower. */
const storey = (
  <PracticeTowerItem width={750} height={262} ground="ink" mouseThrough>
    <picture name="imgState" {...place(0, 0, 580, 262)} />
    <picture name="imgBG" {...place(0, 0, 580, 262)} />
    <box name="boxMe" x={126} y={244} width={1} height={1}>
      <RoleBox />
    </box>
    <MonsterModel name="model0" {...place(350, 40, 200, 204)}>
      <box name="boxModel" x={100} y={204} width={1} height={1}>
        <ModelBox flip />
      </box>
      <picture name="imgInfoBg" skin="plate" {...place(20, 176, 160, 32)}>
        <picture name="imgCamp" {...place(10, 0, 30, 30)} />
        <picture name="imgJob" {...place(42, 2, 28, 28)} />
        <label name="labLev" {...place(74, 2, 80, 28)} size="second" bold />
      </picture>
    </MonsterModel>
    <picture name="imgMask" skin="ui/modes/storeyMist.webp" {...place(0, 20, 750, 242)} alpha={0.8} />
    <picture skin="sign" {...place(200, 84, 180, 52)} />
    <label name="labFloor" {...place(200, 84, 180, 52)} size="name" bold textAlign="center" />
    <picture name="imgDone" skin="check-on" {...place(392, 90, 40, 40)} />
    <picture name="imgGot" skin="lock" {...place(392, 88, 42, 42)} />
    <Button name="info" skin="btn-help" {...place(266, 146, 48, 48)} />
    <Caption name="labGift" {...place(580, 44, 164, 28)} size="second" />
    <list name="listGift" cell={gift} columns={2} rows={1} gapX={4} {...place(586, 76, 152, 74)} />
    <Button name="btnCha" small {...place(586, 160, 150, 72)} label="挑战" />
    <Button name="btnCha1" kind="mist" small {...place(586, 160, 150, 72)} label="扫荡" />
    <Caption name="labDay" {...place(570, 234, 180, 26)} size="note" />
  </PracticeTowerItem>
);

/** A tower to climb. */
export default (
  <ModePlace title="试炼塔" picture="ui/modes/pagodaSky.webp" scrolls>
    <list var="listTower" cell={storey} scroll="vertical" x={0} top={0} bottom={140} width={750} mouseThrough />
    <ModeFoot>
      <RoundButton var="btnRank" picture="entry-rank" label="榜单" x={18} y={30} scaleX={0.9} scaleY={0.9} />
      <RoundButton
        var="btnLimited"
        picture="entry-events"
        label="礼包"
        dot="imgTipLimited"
        x={112}
        y={30}
        scaleX={0.9}
        scaleY={0.9}
      />
      <RoundButton
        var="btnPass"
        picture="entry-funds"
        label="战令"
        dot="imgTipPass"
        x={112}
        y={30}
        scaleX={0.9}
        scaleY={0.9}
        visible={false}
      />
      <box var="btnRwdBox" {...place(214, 30, 366, 110)} mouseEnabled>
        <picture skin="chest" {...place(8, 12, 76, 76)} />
        <RedDot var="imgTipRwd" right={276} top={8} />
        <box var="boxGoal" {...whole} mouseThrough>
          <label var="labGoal" {...place(98, 12, 260, 30)} size="second" />
          <box {...place(98, 48, 256, 24)}>
            <Progress var="barGoal" skin="progress-gold" left={0} right={0} top={0} text="labGoalCount" />
          </box>
        </box>
      </box>
      <Button var="btnBuy" skin="pill" {...place(584, 38, 152, 48)}>
        <label {...place(16, 10, 44, 28)} size="second" text="扫荡" />
        <label var="labRestCnt" {...place(62, 10, 50, 28)} size="second" bold />
        <label {...place(118, 8, 26, 30)} size="head" bold tone="gain" text="+" />
      </Button>
      <label var="labLeftTime" {...place(574, 92, 172, 26)} size="note" tone="soft" textAlign="center" />
    </ModeFoot>
  </ModePlace>
);
