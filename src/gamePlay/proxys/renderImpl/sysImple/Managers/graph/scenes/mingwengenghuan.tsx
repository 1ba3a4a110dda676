/*
 * Lays out the choice of an inscription for a cell: the one in place on top, the candidates in a
 * list below. Both use the same row and differ in the button's label and in the var.
 */
import { GraphOperGrid } from '#classes';
import { Button, Dialog, FullList } from '#kit';
import { arrow, carving } from './_parts';

/**
 * Only the row on top gets a var; the list's rows are a cell template and go without.
 */
const row = (props: { var?: string; label: string }) => (
  <GraphOperGrid var={props.var} width={470} height={124}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    {carving(96, { x: 14, y: 14 })}
    <label name="labName" x={124} y={22} width={200} size="name" bold />
    <label name="labAttr" x={124} y={62} width={210} size="second" tone="soft" />
    <picture name="worn" skin="check-on" x={8} y={8} width={32} height={32} visible={false} />
    <Button name="btnSet" small kind="neutral" x={306} y={26} label={props.label} />
  </GraphOperGrid>
);

/**
 * The list runs from 148 to 632, where the arrows have their centres. The sideways arrow is
 * rotated by -90 to point up and by 90 to point down. GraphOperPanel moves the list's top when no
 * inscription is in place.
 */
export default (
  <Dialog title="选择铭文">
    <box height={672}>
      {row({ var: 'boxEquip', label: '卸下' })}
      <FullList
        empty="没有可以镶嵌的铭文"
        emptyVar="imgNil"
        var="listEquip"
        cell={row({ label: '镶嵌' })}
        y={148}
        width={470}
        height={484}
        gapY={12}
      />
      <picture var="imgPrev" {...arrow} rotation={-90} x={190} y={632} />
      <picture var="imgNext" {...arrow} rotation={90} x={240} y={632} />
    </box>
  </Dialog>
);
