import { RollBox } from '#classes';
import { Button, ContestEnd, ItemBox } from '#kit';

const card = (
  <RollBox width={150} height={170}>
    <picture name="bg" skin="card-parchment" x={10} y={0} width={130} height={164} anchorX={0.5} />
    <ItemBox name="ctn" x={38} y={8} side={74} />
    <label name="name" left={0} right={0} y={84} height={26} size="note" textAlign="center" />
    <picture
      name="iMask"
      skin="ui/arena/matchBack.png"
      x={10}
      y={0}
      width={130}
      height={164}
      anchorX={0.5}
      mouseEnabled
    />
    <Button name="done" kind="gold" small x={20} y={111} width={110} height={50} label="取" />
    <label
      name="got"
      left={0}
      right={0}
      y={124}
      height={26}
      size="second"
      tone="gain"
      bold
      textAlign="center"
      text="已取"
    />
  </RollBox>
);

/** How a series in the ring ended, with three prize cards. */
export default (
  <ContestEnd extra={210}>
    <label var="labFree" left={0} right={0} y={0} height={30} size="second" tone="soft" textAlign="center" />
    <list var="listRoll" x={94} y={32} width={490} height={174} columns={3} gapX={20} cell={card} />
  </ContestEnd>
);
