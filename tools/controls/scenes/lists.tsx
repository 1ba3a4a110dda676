import { CheckList, ListDocker, ListDockerHeight, ListNullShow, ListPopComp } from '#classes';
import type { Box, Button as ButtonControl, List } from '#engine';
import { Actions, Button, Card, FullPanel, Row } from '#kit';
import { ListPopComp as Pop } from '#src/game/orv/render/sysTools/comp/script/ListPopComp';

const coin = (
  <box width={106} height={106}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <picture name="skin" x={23} y={23} width={60} height={60} />
  </box>
);

const choice = (
  <box width={106} height={106}>
    <picture skin="cell-empty" left={0} right={0} top={0} bottom={0} />
    <checkBox name="selectBtn" skin="check" centerX={0} centerY={0} mouseEnabled={false} />
  </box>
);

const nothing = <label centerX={0} y={36} width={300} tone="off" textAlign="center" text="空空如也" visible={false} />;
const before = <picture skin="arrow-up" x={-6} y={38} rotation={-90} anchorX={0.5} anchorY={0.5} />;
const after = <picture skin="arrow-up" x={618} y={38} rotation={90} anchorX={0.5} anchorY={0.5} />;

export default (
  <FullPanel title="列表组件" coins={[]}>
    <Card title="空了有话说，两头有箭头：ListNullShow">
      <box height={110}>
        <ListNullShow
          var="listCoins"
          cell={coin}
          scroll="horizontal"
          columns={5}
          gapX={10}
          x={30}
          y={0}
          width={580}
          height={106}
          _target={nothing}
          _showLessMin={before}
          _showMoreMax={after}
        >
          <ListPopComp _duration={200} _delay={40} />
        </ListNullShow>
        {nothing}
        {before}
        {after}
      </box>
    </Card>
    <Card title="和内容一样大：ListDocker、ListDockerHeight">
      <Row height={230} justify="between">
        <list var="listWide" cell={coin} columns={3} gapX={4} width={326} height={106}>
          <ListDocker maxW={326} />
        </list>
        <list var="listHigh" cell={coin} rows={2} gapY={4} width={106} height={216}>
          <ListDockerHeight _maxH={216} />
        </list>
      </Row>
    </Card>
    <Card title="勾选：CheckList">
      <CheckList var="listCheck" cell={choice} columns={5} gapX={10} width={580} height={106} selectEnabled />
    </Card>
    <Actions>
      <Button var="btnClear" kind="neutral" label="清空" />
      <Button var="btnMore" label="再来一个" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  listCoins: List;
  listWide: List;
  listHigh: List;
  listCheck: List;
  btnClear: ButtonControl;
  btnMore: ButtonControl;
}

const kinds = ['gold', 'jade', 'exp', 'energy', 'guild'];

export function run(view: View): void {
  const { listCoins, listWide, listHigh, listCheck } = view;
  const fill = (count: number): void => {
    const coins = Array.from({ length: count }, (_, i) => ({ skin: `ui/kit/coin-${kinds[i % kinds.length]}.png` }));
    for (const list of [listCoins, listWide, listHigh]) list.array = coins;
    listCoins.getComponent(Pop)?.exe();
  };
  fill(8);
  listCheck.array = [1, 2, 3, 4, 5];
  listCheck.selectedIndex = 1;
  view.btnClear.on('click', view, () => fill(0));
  view.btnMore.on('click', view, () => fill(listCoins.array.length + 1));
}
