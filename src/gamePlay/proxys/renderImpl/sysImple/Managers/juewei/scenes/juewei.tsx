import { AttrCellB, EditorImg, IconBox, JueweiBox, JueweiTaskBox, ViewSwitcher } from '#classes';
import { Button, ItemBox, Overlay, place, RedDot, whole } from '#kit';

const SHEET = 604;

const gift = (side: number) => (
  <IconBox width={side} height={side}>
    <ItemBox name="ctn" side={side} />
  </IconBox>
);

/** The way leads from one medal's edge to the next one's. */
const rank = (
  <JueweiBox width={132} height={196} mouseEnabled>
    <progressBar name="way" skin="progress-gold" x={-24} y={36} width={48} value={0} />
    <picture skin="btn-round" {...place(18, 0, 96, 96)} />
    <EditorImg name="emblem" {...place(30, 12, 72, 72)} />
    <label name="labName" {...place(0, 98, 132, 32)} ground="ink" bold outline="dark" textAlign="center" />
    <ItemBox name="ctn" x={34} y={132} side={64} />
    <picture name="got" skin="check-on" {...place(72, 124, 36, 36)} visible={false} />
    <RedDot name="dot" right={18} top={-2} />
  </JueweiBox>
);

const task = (
  <JueweiTaskBox width={678} height={88}>
    <picture skin="row" {...whole} />
    <list name="listRwd" cell={gift(72)} x={12} y={8} width={72} height={72} columns={1} />
    <label name="time" {...place(98, 8, 420, 36)} />
    <box name="boxProgress" {...place(98, 48, 300, 30)}>
      <progressBar name="bar" skin="progress" x={0} y={3} width={300} value={0} />
      <label name="labVal" {...place(0, 0, 300, 30)} size="note" bold ground="ink" outline="dark" textAlign="center" />
    </box>
    <box name="done" {...place(522, 8, 140, 72)}>
      <ViewSwitcher />
      <Button name="sbtn_redHas" kind="gold" small label="领取" x={0} y={0} width={140} height={72}>
        <RedDot name="tip" />
      </Button>
      <Button name="sbtn_blue" kind="mist" small label="前往" x={0} y={0} width={140} height={72} />
    </box>
    <label name="got" {...place(522, 8, 140, 72)} tone="off" textAlign="center" text="已领取" visible={false} />
  </JueweiTaskBox>
);

const attr = (
  <AttrCellB width={220} height={32}>
    <label name="labName" {...place(0, 0, 64, 32)} size="second" tone="soft" />
    <label name="labAttr" {...place(68, 0, 74, 32)} bold />
    <label name="labAddAttr" {...place(144, 0, 76, 32)} size="second" bold tone="gain" />
  </AttrCellB>
);

/** The ladder of the nobility: the rank in its realm, the way on, and what the next one asks for and gives. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <picture var="imgGround" skin="ui/common/bg_zhanling29.jpg" {...place(0, 0, 750, 1334)} />
    <picture skin="shade-top" {...place(0, 0, 750, 130)} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="爵位" />
    </picture>
    <EditorImg var="imgJuewei" {...place(280, 112, 190, 190)} />
    <picture skin="plate" {...place(225, 312, 300, 56)}>
      <label var="labName" {...whole} ground="ink" size="title" brush tone="title" textAlign="center" />
    </picture>
    <box {...place(20, 130, 190, 216)}>
      <label {...place(0, 0, 190, 30)} bold outline="dark" textAlign="center" text="每日俸禄" />
      <list var="listRwd" cell={gift(100)} x={45} y={34} width={100} height={100} columns={1} />
      <Button var="btnRwd" kind="gold" small label="领取" x={20} y={140} dot="imgTipRwd" />
    </box>
    <Button var="xiuXianBtn" skin="btn-round" {...place(622, 160, 96, 96)} dot="xiuXianBtnTip">
      <picture skin="chest" {...place(18, 16, 60, 60)} />
      <label {...place(-12, 92, 120, 30)} bold outline="dark" textAlign="center" text="境界赏" />
    </Button>
    <list var="listJuewei" cell={rank} x={0} y={392} width={750} height={196} scroll="horizontal" gapX={0} />
    <box left={0} right={0} top={SHEET} bottom={0} ground="paper">
      <picture skin="panel" {...whole} />
      <label var="labGoal" {...place(36, 28, 678, 40)} size="name" bold textAlign="center" />
      <list var="listTask" cell={task} {...place(36, 78, 678, 280)} gapY={8} />
      <picture skin="card" {...place(36, 370, 678, 60)}>
        <list var="listAttrLev" cell={attr} {...place(14, 14, 660, 32)} columns={3} gapX={0} />
      </picture>
      <picture var="zhanLingBg" skin="card" {...place(36, 442, 678, 124)}>
        <label var="zhanLingLab" {...place(20, 10, 140, 104)} bold text="下一爵位的境界赏" wrap />
        <label var="maxZhanLingLab" {...place(20, 10, 140, 104)} bold text="这一爵位的境界赏" wrap visible={false} />
        <list var="zhanLingAwardList" cell={gift(100)} {...place(170, 12, 216, 100)} columns={2} gapX={12} />
        <picture skin="lock" {...place(396, 44, 36, 36)} />
        <list var="zhanLingSuperList" cell={gift(100)} {...place(440, 12, 216, 100)} columns={2} gapX={12} />
      </picture>
      <label
        var="labWait"
        {...place(36, 622, 678, 40)}
        tone="soft"
        textAlign="center"
        text="领取以上任务的奖励后，就能晋升"
      />
      <Button var="btnUp" label="晋升" x={225} y={604} width={300} dot="imgTipTuPo" />
    </box>
  </Overlay>
);
