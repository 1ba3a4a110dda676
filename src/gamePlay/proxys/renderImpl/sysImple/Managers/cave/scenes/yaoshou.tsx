/*
 * Builds one view with two full-size layers over a shared background: boxMain for choosing a
 * beast, boxBattle for fighting it. Neither layer has a visible flag here, so the code that drives
 * the view has to switch between them. Some parts share a place, such as boxCost, lbl_free and
 * box_time, or btn_share and btn_assistFight, and would cover each other if shown together. The
 * constants are cells that the lists repeat; they mark their parts with name, while the panel uses
 * var. Later siblings are drawn above earlier ones, so the rim covers the model's edge and
 * listBoss stays above the navbar.
 */
import { rimPlace } from '#art/backdrop/nest';
import { EditorImg, ModelBox, NestBossCell, NestFighterCell, NestRealmCell } from '#classes';
import { Button, Cost, ItemBox, ModePlace, place, RedDot, RoundButton, whole } from '#kit';

/**
 * Spread into labels that need centred text. Without the const assertion the value would widen to
 * string and no longer fit a property that takes only certain words.
 */
const middle = { textAlign: 'center' } as const;

/**
 * Seven of these fill listBoss exactly: 7 * 106 = 742 with no gap, so a wider cell needs a wider
 * list. The order of the children is the order of drawing: selectBox frames the head from above,
 * and the war mark and red dot stay above that frame. selectBox starts hidden, so a cell shows its
 * plain slot until it is marked as chosen. The name is 120 wide and starts at -7, which lets it
 * stick out by 7 on both sides and stay centred.
 */
const boss = (
  <NestBossCell width={106} height={150} ground="ink" mouseEnabled>
    <picture skin="cell-empty-dark" {...place(5, 6, 96, 96)} />
    <EditorImg name="imgHead" {...place(9, 10, 88, 88)} />
    <picture name="selectBox" skin="cell-selected" {...place(-1, 0, 108, 108)} visible={false} />
    <picture name="imgFight" skin="mark-war" {...place(64, 64, 40, 40)} />
    <RedDot quiet name="imgTip" right={-2} top={0} />
    <label name="labBoss" {...place(-7, 108, 120, 30)} size="second" bold outline="dark" {...middle} />
  </NestBossCell>
);

/**
 * Five cells with gaps of 12 take 5 * 120 + 4 * 12 = 648 of the 660 that list_bossLv has. The war
 * mark ends at 88 + 34 = 122, so it reaches 2 units into the gap and rises 6 above the pill. The
 * lit pill lies over the plain one but under the label, which keeps the text readable when
 * selected.
 */
const realm = (
  <NestRealmCell width={120} height={52} ground="ink" mouseEnabled>
    <picture skin="pill" {...whole} />
    <picture name="selectBox" skin="pill-lit" {...whole} visible={false} />
    <label name="labRealm" {...whole} bold {...middle} />
    <picture name="imgLock" skin="lock" {...place(6, 10, 30, 30)} />
    <picture name="imgFight" skin="mark-war" {...place(88, -6, 34, 34)} />
  </NestRealmCell>
);

/**
 * Serves both listReward and listChlg, so a new size touches two lists: 5 * 84 + 4 * 8 = 452 is
 * the exact width of the first, and 6 * 84 + 5 * 12 = 564 fits the 580 of the second. The side of
 * the item box must follow the size of the box around it.
 */
const prize = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

/**
 * Three cells with gaps of 20 fill listDmg exactly: 3 * 200 + 2 * 20 = 640. The head ends at 58
 * and both labels start at 64, one under the other, so neither runs under the picture.
 */
const fighter = (
  <NestFighterCell width={200} height={64} ground="ink">
    <picture skin="plate" {...whole} />
    <picture name="imgHead" {...place(6, 6, 52, 52)} />
    <label name="labName" {...place(64, 4, 130, 28)} size="second" bold />
    <label name="labShare" {...place(64, 32, 130, 26)} size="note" tone="notice" />
  </NestFighterCell>
);

/** A nest: look for a beast, then fight it together with others. */
export default (
  <ModePlace
    title="妖兽巢"
    picture="ui/modes/nestDen.webp"
    back="btnBack"
    fixed
    lower={0.5}
    living={
      <>
        <box var="boxModel" x={375} y={890} width={1} height={1}>
          <ModelBox flip wide={690} high={620} />
        </box>
        <picture skin="ui/modes/nestRim.webp" {...place(...rimPlace)} mouseEnabled={false} />
        <picture var="kill" skin="ribbon" {...place(265, 560, 220, 56)}>
          <label {...whole} bold {...middle} text="已击败" />
        </picture>
      </>
    }
  >
    <picture skin="sign" {...place(225, 98, 300, 52)}>
      <label var="labName" {...whole} {...middle} />
    </picture>

    <box var="boxMain" {...whole} mouseThrough>
      <RoundButton var="btn_assist" picture="entry-friends" label="助战" dot="imgAssistFightTip" x={644} y={130} />
      <box left={0} right={0} bottom={0} height={354} mouseThrough>
        <box var="box_reward" {...place(175, -100, 400, 90)} mouseThrough>
          <list
            var="listReward"
            cell={prize}
            columns={5}
            rows={1}
            centred
            gapX={8}
            centerX={0}
            y={0}
            width={452}
            height={84}
          />
        </box>
        <list var="list_bossLv" cell={realm} columns={5} rows={1} gapX={12} selectEnabled {...place(51, 0, 660, 52)} />
        <box var="boxCost" x={290} y={64} width={170} height={40}>
          <Cost var="costExplore" x={0} y={0} />
        </box>
        <label var="lbl_free" {...place(225, 64, 300, 40)} bold tone="gain" {...middle} text="本次免费" />
        <box var="box_time" {...place(225, 64, 300, 40)}>
          <label var="labTime" {...whole} bold tone="notice" {...middle} />
        </box>
        <Button var="btnZhan" {...place(230, 108, 290, 80)} label="探寻">
          <RedDot var="imgExploreTip" />
        </Button>
        <picture skin="navbar" left={0} right={0} bottom={0} height={150} mouseEnabled />
        <list var="listBoss" cell={boss} columns={7} rows={1} gapX={0} selectEnabled {...place(4, 200, 742, 150)} />
      </box>
    </box>

    <box var="boxBattle" {...whole} mouseThrough>
      <label var="lbl_realm" {...place(36, 152, 130, 30)} bold tone="notice" outline="dark" />
      <label var="lbl_hardLv" {...place(170, 152, 130, 30)} bold outline="dark" />
      <hBox x={414} y={152} width={300} height={30} space={6} align="center">
        <label var="lbl_insTime" height={30} bold outline="dark" />
        <label var="txt_quit" height={30} size="second" outline="dark" text="后离巢" />
      </hBox>
      <box {...place(30, 186, 690, 36)}>
        <progressBar var="barHP" skin="hp-foe" {...whole} value={1} />
        <label var="labHP" {...whole} bold outline="dark" {...middle} />
      </box>
      <list var="listDmg" cell={fighter} columns={3} rows={1} gapX={20} {...place(55, 234, 640, 64)} />
      <RoundButton var="btnDetail" picture="entry-rank" label="榜单" x={644} y={310} />
      <box left={0} right={0} bottom={0} height={354} mouseThrough>
        <hBox var="hboxHero" x={120} y={58} height={34} space={4}>
          <label height={34} tone="soft" text="参战" />
          <label var="lbl_heroPro" height={34} bold />
          <label height={34} text="/" />
          <label var="lbl_heroMax" height={34} />
        </hBox>
        <hBox var="hboxItem" x={460} y={58} height={34} space={4}>
          <label height={34} tone="soft" outline="dark" text="还能战" />
          <label var="lbl_current" height={34} bold />
          <label height={34} text="/" />
          <label var="lbl_timeMax" height={34} />
        </hBox>
        <box var="box_assistCost" x={460} y={54} width={170} height={40}>
          <Cost var="costFight" x={0} y={0} />
        </box>
        <box var="lbl_battleCool" {...place(394, 14, 290, 34)}>
          <label var="lbl_battleCd" outline="dark" {...whole} tone="lack" {...middle} />
        </box>
        <Button var="btn_share" kind="neutral" {...place(66, 104, 290, 80)} label="邀道友" />
        <Button var="btnChlg" {...place(394, 104, 290, 80)} label="挑战">
          <RedDot var="imgFightTip" />
        </Button>
        <Button var="btn_assistFight" kind="neutral" {...place(66, 104, 290, 80)} label="协助" />
        <Button var="btn_fight" {...place(394, 104, 290, 80)} label="参战" />
        <picture skin="navbar" left={0} right={0} bottom={0} height={150} mouseEnabled />
        <label {...place(20, 246, 110, 70)} bold ground="ink" text="击败可得" />
        <list var="listChlg" cell={prize} columns={6} rows={1} gapX={12} {...place(136, 236, 580, 84)} />
      </box>
    </box>
  </ModePlace>
);
