/*
 * Lays out a dialog with two tabs over two lists of heroes, which draw their rows from the same
 * cell. The lists' boxes fill one and the same area: boxSupportMe begins visible and boxMySupport
 * hidden, so whatever answers tabSupport has to swap the two.
 */
import { SupportMeBox } from '#classes';
import { Button, ItemBox, PlacedDialog, place, SubTabs, whole } from '#kit';

/**
 * Parts of a row carry a name, which may repeat from cell to cell, while what exists once in the
 * dialog carries a var. labOverCP lies across btnChoose (y 52 to 80 within 30 to 102), so with
 * both visible the text would cover the button.
 */
const hero = (
  <SupportMeBox width={580} height={130}>
    <picture skin="row" {...whole} />
    <ItemBox name="boxCard" side={100} x={20} y={15} />
    <label name="labName" {...place(134, 16, 200, 32)} size="name" bold />
    <picture name="imgJob" {...place(340, 18, 30, 30)} />
    <label name="labOthersName" {...place(140, 52, 230, 28)} size="second" tone="soft" />
    <label {...place(140, 86, 60, 28)} size="second" tone="soft" text="战力" />
    <label name="labCP" {...place(196, 84, 160, 30)} bold tone="notice" />
    <label
      name="labOverCP"
      {...place(404, 52, 160, 28)}
      size="second"
      tone="off"
      textAlign="center"
      text="比你强太多"
    />
    <Button name="btnChoose" kind="neutral" small {...place(410, 30, 150, 72)} />
  </SupportMeBox>
);

/** Heroes that players lend each other. */
export default (
  <PlacedDialog width={700} height={1000} title="英雄支援">
    <SubTabs
      var="tabSupport"
      x={216}
      y={84}
      width={270}
      items={[{ label: '请援手', dot: 'imgTipSupport' }, '派英雄']}
    />
    <label var="labState" {...place(60, 166, 580, 30)} size="second" tone="soft" textAlign="center" />
    <box var="boxSupport" x={60} top={208} bottom={64} width={580} mouseThrough>
      <box var="boxSupportMe" {...whole}>
        <list var="listSupportMe" {...whole} cell={hero} scroll="vertical" gapY={10} />
      </box>
      <box var="boxMySupport" {...whole} visible={false}>
        <list var="listMySupport" {...whole} cell={hero} scroll="vertical" gapY={10} />
      </box>
    </box>
  </PlacedDialog>
);
