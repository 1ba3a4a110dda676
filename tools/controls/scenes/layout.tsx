import { AutoLayoutBox, BindWidthAlignRight } from '#classes';
import type { Box, Button as ButtonControl, Label, Sprite } from '#engine';
import { Actions, Button, Card, Column, FullPanel, Grid, Row } from '#kit';

const coins = ['coin-gold', 'coin-jade', 'coin-exp', 'coin-energy', 'coin-guild'] as const;
const words = <label var="labWords" ground="ink" x={16} y={6} size="name" bold text="云海" />;

export default (
  <FullPanel title="排列" coins={[]}>
    <Card title="隐藏的不留空：行、列、自动">
      <Row height={150} justify="between">
        <Row live var="row" gap={8} align="end">
          {coins.map((skin, i) => (
            <picture name={skin} skin={skin} width={30 + i * 8} height={30 + i * 8} />
          ))}
        </Row>
        <Column live var="column" gap={4} width={40}>
          {coins.slice(0, 3).map((skin) => (
            <picture name={skin} skin={skin} width={40} height={40} />
          ))}
        </Column>
        <hBox var="auto" space={8}>
          <AutoLayoutBox />
          {coins.slice(0, 3).map((skin) => (
            <picture name={skin} skin={skin} width={48} height={48} />
          ))}
        </hBox>
      </Row>
    </Card>
    <Card title="换行：HWrapBox">
      <Grid live var="wrap" width={600} height={190} gapX={12} gapY={12}>
        {Array.from({ length: 11 }, (_, i) => (
          <picture name={`cell${i}`} skin="cell-empty" width={70 + (i % 3) * 40} height={56} />
        ))}
      </Grid>
    </Card>
    <Card title="底图跟着字走：BindWidthAlignRight">
      <box height={44}>
        <picture skin="pill" x={0} y={0} width={60} height={44}>
          <BindWidthAlignRight dependent={words} trail={20} min={120} />
        </picture>
        {words}
      </box>
    </Card>
    <Actions>
      <Button var="btnHide" kind="neutral" label="换一个隐藏" />
      <Button var="btnWords" label="加字" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  row: Sprite;
  column: Sprite;
  auto: Sprite;
  wrap: Sprite;
  labWords: Label;
  btnHide: ButtonControl;
  btnWords: ButtonControl;
}

export function run(view: View): void {
  // One box takes hidden children out, so they are looked up before.
  const boxes = [view.row, view.column, view.auto, view.wrap].map(({ children }) => [...children]);
  let hidden = -1;
  view.btnHide.on('click', view, () => {
    hidden++;
    for (const children of boxes)
      for (const [i, child] of children.entries()) child.visible = i !== hidden % children.length;
  });
  view.btnWords.on('click', view, () => {
    view.labWords.text += '月';
  });
}
