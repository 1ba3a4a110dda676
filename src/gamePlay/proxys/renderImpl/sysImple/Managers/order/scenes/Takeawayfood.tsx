/*
 * Lays out the errand board: a kitchen as backdrop, a scrolling list of slips in two columns, and
 * a bar of buttons at the foot. Elements with `var` belong to the board as a whole, while those
 * with `name` sit in the slip that the list repeats, and are reached through each cell. The
 * kitchen and the list are given the same share of the extra height on taller phones, so a change
 * to one without the other would move the slips against the room.
 */
import { AtFoot, EditorImg, OrderCell } from '#classes';
import { Button, Caption, NotchBand, Overlay, Progress, place, TitlePlate } from '#kit';
import rewardCell from '#scenes/rewardCell';
import { Jobs } from './_jobs';

/**
 * One errand. Two slips and the gap make 2 × 334 + 18 = 686, the width that a screen of 750 leaves
 * between margins of 32. The rewards are laid out at full size and scaled by 0.66, so their 88 in
 * height take up about 58 and end above the row with the time at 163. The three buttons overlap on
 * purpose of space, one for each state: `btnGet` spans the whole row, while `btnHurry` starts at
 * 212 to leave room for `boxWay`, which ends at 200.
 */
const slip = (
  <OrderCell width={334} height={276} ground="paper">
    <picture name="imgSlip" skin="ui/order/slip1.webp" x={0} y={0} width={334} height={276} />
    <EditorImg name="imgCustomer" x={16} y={24} width={76} height={76} />
    <label name="labName" x={102} y={28} width={218} height={70} size="name" bold wrap />
    <list
      name="listRwd"
      x={18}
      y={102}
      width={382}
      height={88}
      scaleX={0.66}
      scaleY={0.66}
      cell={rewardCell}
      columns={4}
      gapX={10}
    />
    <picture skin="ui/order/hourglass_2.png" x={16} y={163} width={28} height={28} />
    <label name="labTime" x={46} y={164} width={98} height={28} size="note" bold />
    <picture skin="coin-energy" x={152} y={163} width={28} height={28} />
    <label name="labEnergy" x={184} y={164} width={44} height={28} size="second" />
    <picture skin="star" x={244} y={163} width={26} height={26} />
    <label name="labStar" x={272} y={164} width={22} height={28} size="second" />
    <Jobs name="boxJobs" side={40} x={18} y={208} />
    <box name="boxWay" x={0} y={196} width={200} height={60} visible={false}>
      <label bgColor="#C09223" x={18} y={38} width={176} height={3} />
      <label name="done" bgColor="#2CB48B" x={18} y={37} width={10} height={5} />
      <EditorImg name="runner" x={18} y={8} width={52} height={52} />
    </box>
    <Button name="btnSend" kind="neutral" small x={172} y={196} width={146} height={62} label="派人去" />
    <Button name="btnHurry" kind="mist" small x={212} y={196} width={106} height={62} label="加急" />
    <Button name="btnGet" kind="gold" small x={14} y={196} width={306} height={62} label="送到了，领取">
      <picture skin="red-dot" right={-6} top={-6} />
    </Button>
  </OrderCell>
);

/** So far down taller phones have the kitchen, as a part of their room. */
const LOWER = 0.4;
/**
 * Height of the strip of wall added above the kitchen. The strip is 4 taller than this and so
 * reaches under the picture drawn after it, which keeps a seam from showing. Its own picture is
 * stretched to 133,400, a hundred times 1334, so the 324 visible show little more than the top
 * three rows of the image, drawn out into a plain wall.
 */
const ABOVE = 320;

/**
 * What comes later is drawn above what comes before, so the bar, the title and the back button
 * have to follow the kitchen. Boxes that span the screen let touches through where they are empty.
 * The list ends 150 above the bottom, exactly the height of the bar. The three refresh buttons
 * share one place and only the free one is visible at first, so code that shows another has to
 * hide the rest. `labNull` starts hidden too, and is meant for an empty list.
 */
export default (
  <Overlay decoration="无">
    <label bgColor="#17182B" left={0} right={0} top={0} bottom={0} />
    <box {...place(0, 0, 750, 1334)} mouseThrough>
      <AtFoot share={LOWER} />
      {/* The wall above the lamp, which taller phones see. */}
      <panel {...place(0, -ABOVE, 750, ABOVE + 4)} mouseEnabled={false}>
        <picture skin="ui/order/kitchen.webp" {...place(0, 0, 750, 133_400)} />
      </panel>
      <picture skin="ui/order/kitchen.webp" x={0} y={0} width={750} height={1334} mouseEnabled />
      <picture skin="bubble" x={396} y={104} width={256} height={88}>
        <richText
          var="htmlDesc"
          left={14}
          right={14}
          top={16}
          height={32}
          size="note"
          ground="paper"
          wrap
          textAlign="center"
        />
      </picture>
      <label x={196} y={298} width={50} height={28} size="second" bold ground="ink" outline="dark" text="精力" />
      <box x={246} y={300} width={200} height={24}>
        <Progress var="barEnergy" skin="progress-gold" left={0} right={0} top={0} text="labEnergy" />
      </box>
      <Button var="btnPriv" skin="btn-help" x={544} y={286} width={44} height={44} hitArea={[-14, -14, 72, 72]} />
      <Button var="btnSP" kind="neutral" small x={590} y={282} width={130} height={62} label="特权" />
      <Caption
        var="imgAct"
        x={590}
        y={298}
        width={130}
        height={30}
        size="second"
        tone="gain"
        text="特权生效中"
        visible={false}
      />
    </box>
    <NotchBand />
    <picture skin="shade-top" left={0} right={0} top={0} />
    <box var="boxContent" left={0} right={0} top={0} bottom={0} mouseThrough>
      <list
        var="listOrder"
        left={32}
        right={32}
        top={352}
        bottom={150}
        columns={2}
        gapX={18}
        gapY={2}
        scroll="vertical"
        cell={slip}
      >
        <AtFoot share={LOWER} />
      </list>
      <label
        var="labNull"
        left={0}
        right={0}
        top={600}
        height={30}
        ground="ink"
        tone="soft"
        textAlign="center"
        text="订单都送完了，刷新看看吧"
        visible={false}
      />
      <picture skin="navbar" left={0} right={0} bottom={0} height={150} />

      <box x={36} bottom={16} width={210} height={80}>
        <Button var="btnRefresh" kind="neutral" x={0} y={0} width={210} label="免费刷新" />
        <Button var="btnRefreshItem" kind="neutral" x={0} y={0} width={210} label="刷新　　1" visible={false}>
          <EditorImg var="imgIconItem1" x={104} y={20} width={40} height={40} />
        </Button>
        <Button var="btnRefreshYB" kind="neutral" x={0} y={0} width={210} label="" visible={false}>
          <hBox centerX={0} centerY={0} height={36} space={6}>
            <label height={32} size="name" bold color="#4B2E1D" text="刷新" />
            <picture skin="coin-jade" width={32} height={32} />
            <label var="labYbCost" height={32} size="name" bold color="#4B2E1D" text="20" />
          </hBox>
        </Button>
      </box>
      <box var="checkAuto" x={270} bottom={16} width={210} height={80}>
        <Button var="btnAuto" kind="neutral" x={0} y={0} width={210} label="自动刷新" />
      </box>
      <box var="boxDirect" x={286} bottom={94} width={180} height={48} visible={false}>
        <checkBox var="checkDirect" skin="check" x={0} y={0} hitArea={[0, -8, 180, 60]} />
        <label x={58} y={8} width={122} height={32} size="second" bold ground="ink" outline="dark" text="直接开始" />
      </box>
      <Button var="btnGetAll" x={504} bottom={16} width={210} label="全部领取" />
    </box>
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="跑商" />
    <box var="btnAccess" x={532} y={34} width={116} height={48} ground="ink" mouseEnabled>
      <picture skin="pill" left={0} right={0} top={0} bottom={0} />
      <EditorImg var="imgItem" x={8} y={6} width={36} height={36} />
      <label var="labItemNum" x={50} centerY={0} width={56} height={28} bold />
    </box>
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
  </Overlay>
);
