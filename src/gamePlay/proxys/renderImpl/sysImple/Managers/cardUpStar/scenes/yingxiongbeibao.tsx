/*
 * Lays out the choice of what to spend as two lists, heroes and items, that cover the same area
 * under one header. Both are built by the same function from the same cell and share one label for
 * the empty state. The item title starts hidden, so switching lists means switching titles as
 * well.
 */
import { ListNullShow, PickCell } from '#classes';
import { Actions, Button, Dialog, ItemBox, Row, whole } from '#kit';

/**
 * The 110 square box leaves 32 below it for the name, which takes 28. The frame of a picked cell
 * stands out by 6 on each side, within the gap of 10.
 */
const candidate = (
  <PickCell width={110} height={142} mouseEnabled>
    <ItemBox name="ctn" side={110} />
    <label
      name="labState"
      x={4}
      y={42}
      width={102}
      height={28}
      bgColor="#101425"
      ground="ink"
      size="note"
      bold
      textAlign="center"
    />
    <picture name="picked" skin="cell-selected" x={-6} y={-6} width={122} height={122} visible={false}>
      <picture skin="check-on" centerX={0} centerY={0} />
    </picture>
    <label name="labName" left={-5} right={-5} bottom={0} height={28} size="second" textAlign="center" />
  </PickCell>
);

/**
 * One element that is drawn once in the dialog and also handed to both lists as their _target.
 */
const none = (
  <label var="imgNull" {...whole} tone="off" textAlign="center" text="没有可以投入的英雄或物品" visible={false} />
);

const Candidates = ({ name, more }: { name: string; more: string }) => {
  // Made anew for each list, since its var differs; the same element is drawn and passed on as
  // _showMoreMax.
  const arrow = <picture var={more} skin="arrow-down" centerX={0} bottom={-28} visible={false} />;
  return (
    <box {...whole} mouseThrough>
      <ListNullShow
        var={name}
        cell={candidate}
        columns={4}
        gapX={10}
        gapY={10}
        scroll="vertical"
        selectEnabled
        {...whole}
        _target={none}
        _showMoreMax={arrow}
      />
      {arrow}
    </box>
  );
};

/** What is used up for a hero's growth. */
export default (
  <Dialog title="选择材料" height={636}>
    <Row height={40}>
      <box width={70} height={40}>
        <label var="imgTitle" {...whole} bold text="英雄" />
        <label var="imgTitle2" {...whole} bold text="物品" visible={false} />
      </box>
      <label var="labDesc" grow tone="soft" size="second" />
      <label var="labCnt" width={90} size="name" bold tone="notice" textAlign="right" />
    </Row>
    <box grow>
      {none}
      <Candidates name="listCard" more="imgArrow" />
      <Candidates name="listXiyin" more="imgArrow2" />
    </box>
    <Actions>
      <Button var="btnAuto" kind="neutral" label="自动选择" />
      <Button var="btnSure" label="确定" />
    </Actions>
  </Dialog>
);
