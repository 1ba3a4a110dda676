/*
 * Lays out the window of ranks: above, the hill with its arches, the player's figure and round
 * buttons; below, a paper sheet with the next rank, its tasks, its gains and the button to rise.
 * The cells are declared first and handed to the lists further down. What has a var is reached
 * through the window itself, what has a name through the nodes of the box around it, so neither
 * can be renamed here alone. Arches are 260 wide with a gap of 188 - 260 = -72, so neighbours
 * overlap and each takes 188 of the way.
 */
import { stairPlace } from '#art/backdrop/honourWay';
import {
  AtFoot,
  AttrCellB,
  EditorImg,
  HonourStair,
  HonourWay,
  IconBox,
  JueweiBox,
  JueweiTaskBox,
  ModelBox,
  RankList,
  ViewSwitcher,
} from '#classes';
import { Button, Caption, Dusk, ItemBox, Overlay, place, RedDot, RoundButton, Row, TitlePlate, whole } from '#kit';

/**
 * Top edge of the paper sheet, which reaches down to the bottom of the page. The hill is 760 high,
 * so the sheet covers its last 20 and no gap shows between them. Places inside the sheet count
 * from this edge: the task list at 82 begins at 822 of the page.
 */
const SHEET = 740;
/** So far a finger pulls from one rank to the next; four of them fill the hill. */
const PULL = 188;

/** A red seal that says so. */
const sealed = { color: '#FFF5C2', textAlign: 'center', text: '成' } as const;

/** What a round button is called. */
const under = { ...place(-18, 80, 120, 28), size: 'second', bold: true, outline: 'dark', textAlign: 'center' } as const;

/**
 * A square cell for one item. With explains set to false the item takes no taps itself, so they
 * are left to the list or box around it; gifts of a track need this, because a tap on them has to
 * open the track instead of telling about the item.
 */
const gift = (side: number, explains = true) => (
  <IconBox width={side} height={side}>
    <ItemBox name="ctn" side={side} {...(!explains && { mouseEnabled: false })} />
  </IconBox>
);

/** Its feet are its pivot; the light shines out of the next one alone. */
const arch = (
  <JueweiBox width={260} height={300} anchorX={0.5} anchorY={290 / 300} mouseEnabled>
    <picture name="light" skin="ui/juewei/honourLight.webp" {...place(-130, -190, 520, 560)} mouseEnabled={false} />
    <picture name="gate" skin="ui/juewei/honourArch.png" {...place(0, 0, 260, 300)} />
    <label name="labName" {...place(30, 101, 200, 46)} size="title" brush ground="ink" textAlign="center" />
    <EditorImg name="emblem" {...place(70, -8, 120, 120)} />
    <box name="ctn" {...place(186, 222, 72, 72)}>
      <picture skin="btn-round" {...whole} />
      <ItemBox name="icon" x={8} y={8} side={56} mouseEnabled={false} />
    </box>
    <picture name="got" skin="check-on" {...place(230, 208, 36, 36)} />
    <RedDot name="dot" right={-4} top={214} />
  </JueweiBox>
);

/**
 * JueweiTaskBox looks up listRwd, time, boxProgress, done and got by these names, and the two
 * buttons by theirs when it switches between claiming and going there. Both buttons lie at the
 * same place, since only one is shown at a time. The seal overlaps them too, which does no harm:
 * done is hidden once the reward is claimed, and got is visible only then. Rows are 94 high with a
 * gap of 8, so three of them fill the 298 of listTask exactly: 3 * 94 + 2 * 8.
 */
const task = (
  <JueweiTaskBox width={678} height={94}>
    <picture skin="card" {...whole} />
    <list name="listRwd" cell={gift(72)} x={14} y={11} width={72} height={72} columns={1} />
    <label name="time" {...place(102, 12, 430, 32)} bold />
    <box name="boxProgress" {...place(102, 50, 390, 30)}>
      <progressBar name="bar" skin="progress" x={0} y={3} width={390} value={0} />
      <Caption name="labVal" {...place(0, 0, 390, 30)} size="note" />
    </box>
    <box name="done" {...place(522, 11, 140, 72)}>
      <ViewSwitcher />
      <Button name="sbtn_redHas" kind="gold" small label="领取" x={0} y={0} width={140} height={72}>
        <RedDot name="tip" />
      </Button>
      <Button name="sbtn_blue" kind="mist" small label="前往" x={0} y={0} width={140} height={72} />
    </box>
    <label name="got" {...place(606, 24, 46, 46)} bgColor="#CF4343" size="head" brush rotation={-4} {...sealed} />
  </JueweiTaskBox>
);

/** Done: one quiet line with a seal. */
const line = (
  <box width={678} height={62}>
    <picture skin="card" {...whole} />
    <label name="labTask" {...place(20, 0, 560, 62)} bold />
    <label {...place(612, 8, 46, 46)} bgColor="#CF4343" size="head" brush rotation={-4} {...sealed} />
  </box>
);

/**
 * One attribute in a line: its name, its value and what is gained. The columns end at 66, 130 and
 * 206, so a long number has little room before it meets the next one. At 36 high and without a
 * gap, three rows fill the 108 of listAttrLev; a taller row would push the third out of it.
 */
const attr = (
  <AttrCellB width={206} height={36}>
    <label name="labName" {...place(0, 0, 66, 36)} size="second" tone="soft" />
    <label name="labAttr" {...place(68, 0, 62, 36)} size="second" bold />
    <label name="labAddAttr" {...place(134, 0, 72, 36)} bold tone="gain" />
  </AttrCellB>
);

/** Gifts of a track lead to it. */
const Gain = ({ list, label, at, track = false }: { list: string; label: string; at: number; track?: boolean }) => (
  <box {...place(262 + at * 104, 26, 84, 130)}>
    <list
      var={list}
      cell={gift(84, !track)}
      {...place(0, 0, 84, 84)}
      rows={1}
      {...(track ? { scroll: 'horizontal', gapX: 4 } : { columns: 1 })}
    />
    <label {...place(-14, 94, 112, 28)} size="second" tone="soft" textAlign="center" text={label} />
  </box>
);

/** The way of ranks: an arch for each, and below them what the next one asks for and gives. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <Dusk />
    <picture var="imgGround" skin="ui/juewei/honourHill1.webp" {...place(0, 0, 750, 760)} />
    <picture var="imgRealm" skin="sign" {...place(317, 226, 110, 50)}>
      <label var="labRealm" {...whole} tone="gilt" textAlign="center" />
    </picture>
    <Caption var="labAway" {...place(292, 278, 160, 28)} size="note" />
    <HonourWay var="boxWay" {...place(0, 0, 750, 760)} mouseThrough>
      <HonourStair var="proJuewei" skin="ui/juewei/honourStair.png" {...place(...stairPlace)} />
      <RankList var="listJuewei" cell={arch} {...whole} rows={1} scroll="horizontal" gapX={PULL - 260} />
      <box name="player" width={1} height={1}>
        <ModelBox />
      </box>
    </HonourWay>
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="爵位" />
    <Button var="btnHome" skin="btn-round" {...place(18, 116, 84, 84)} visible={false}>
      <EditorImg var="imgJuewei" {...place(12, 12, 60, 60)} />
      <label {...under} text="我的爵位" />
    </Button>
    <Button var="btnRwd" skin="btn-round" {...place(648, 116, 84, 84)} dot="imgTipRwd">
      <list var="listRwd" cell={gift(60)} {...place(12, 10, 60, 60)} columns={1} mouseEnabled={false} />
      <label {...under} text="俸禄" />
    </Button>
    <RoundButton var="xiuXianBtn" picture="chest" label="境界赏" dot="xiuXianBtnTip" x={648} y={240} />
    <box left={0} right={0} top={SHEET} bottom={0} ground="paper">
      <picture skin="panel" {...whole} />
      <Row live x={48} y={22} height={56} gap={12}>
        <label var="labTo" tone="soft" text="升为" />
        <label var="labGoal" size="title" brush />
        <label var="labStep" size="second" tone="soft" />
      </Row>
      <label var="labWait" {...place(440, 34, 262, 32)} bold tone="notice" textAlign="right" />
      <list var="listTask" cell={task} {...place(36, 82, 678, 298)} gapY={8} />
      <list var="listDone" cell={line} {...place(36, 82, 678, 202)} gapY={8} />
      <picture var="boxGains" skin="card" {...place(36, 390, 678, 172)}>
        <label var="labGains" {...place(20, 14, 200, 30)} size="second" bold text="升阶所得" />
        <list var="listAttrLev" cell={attr} {...place(20, 48, 206, 108)} columns={1} gapY={0} />
        <label bgColor="#DEC580" {...place(232, 20, 2, 132)} />
        <Gain list="listGift" label="升阶礼" at={0} />
        <Gain list="listDaily" label="每日俸禄" at={1} />
        <box var="zhanLingBg" {...place(0, 0, 678, 172)} mouseThrough>
          <Gain list="zhanLingAwardList" label="境界赏" at={2} track />
          <Gain list="zhanLingSuperList" label="购券可得" at={3} track />
          <picture skin="lock" {...place(566, 18, 36, 36)} />
          <RedDot var="zhanLingTip" right={114} top={18} />
        </box>
      </picture>
      <Button var="btnUp" label="登阶" x={225} y={486} width={300} dot="imgTipTuPo">
        <AtFoot />
      </Button>
    </box>
  </Overlay>
);
