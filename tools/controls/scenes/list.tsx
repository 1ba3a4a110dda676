import type { Box, Button as ButtonControl, Label, List } from '#engine';
import { Actions, Button, Card, FullPanel, ListRow } from '#kit';

const row = <ListRow title="title" note="note" action={<Button small kind="mist" label="查看" />} />;

const tile = (
  <box width={100} height={100}>
    <picture name="skin" left={0} right={0} top={0} bottom={0} />
    <picture name="selectBox" skin="cell-selected" left={-4} right={-4} top={-4} bottom={-4} visible={false} />
    <label name="count" left={0} right={10} bottom={4} bold ground="ink" outline="dark" textAlign="right" />
  </box>
);

export default (
  <FullPanel title="列表" coins={[]}>
    <Card title="横向">
      <list var="across" cell={tile} scroll="horizontal" columns={5} gapX={14} height={100} selectEnabled />
    </Card>
    <label var="labCount" tone="soft" textAlign="right" />
    <list var="down" cell={row} scroll="vertical" grow selectEnabled />
    <Actions>
      <Button var="btnTop" kind="neutral" label="回到第一" />
      <Button var="btnGo" label="去第五万" />
    </Actions>
  </FullPanel>
);

interface View {
  across: List;
  down: List<Box<{ title: string; note: string }>>;
  labCount: Label;
  btnTop: ButtonControl;
  btnGo: ButtonControl;
}

const colours = ['white', 'green', 'blue', 'purple', 'orange', 'red'];

/** A hundred thousand entries, and cells for those in view. */
export function run(view: View): void {
  const { across, down } = view;
  across.array = Array.from({ length: 30 }, (_, i) => ({ skin: `ui/kit/cell-${colours[i % 6]}.png`, count: i + 1 }));
  down.array = Array.from({ length: 100_000 }, (_, i) => ({ title: `第 ${i + 1} 封信`, note: `${i % 24} 小时前` }));
  down.on('select', view, (index) => {
    view.labCount.text = `选中第 ${index + 1} 封，共 ${down.array.length} 封`;
  });
  view.btnTop.on('click', view, () => down.scrollTo(0, 400));
  view.btnGo.on('click', view, () => down.scrollTo(49_999, 800));
}
