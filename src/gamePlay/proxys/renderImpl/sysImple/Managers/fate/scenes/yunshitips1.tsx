/*
 * Lays out the feeding sheet from top to bottom: the charm that eats with its experience bar, the
 * filters, the food to select, the change in its attributes and the button. The bar's parts get
 * their names through `feedBar`, so they are looked up like those written out here.
 */
import { FitsList } from '#classes';
import { Actions, Button, Choice, FullList, feedBar, ItemBox, pickCell, ResultPairs, Row, SmallSheet } from '#kit';

/**
 * The index names the button: 全部 is `radio0` and 灵品 is `radio5`. Moving or inserting an entry
 * shifts the names of those after it.
 */
const filters = ['全部', '签', '凡品', '良品', '珍品', '灵品'];

/** Feeds charms to another one. */
export default (
  <SmallSheet live title="运势吞噬" height={1090}>
    <picture skin="card-dark" ground="ink" width={678} height={180}>
      <ItemBox var="icnCharm" side={120} x={30} y={30} />
      <hBox x={176} y={28} height={40} space={14}>
        <label var="labName" height={40} size="head" bold />
        <picture var="imgTo" skin="btn-arrow" width={32} height={32} />
        <label var="labLev2" height={40} size="head" bold tone="gain" />
      </hBox>
      <label var="labGain" x={176} y={76} width={460} height={32} bold tone="gain" />
      {feedBar({ more: 'barVal2', bar: 'barVal', words: 'labVal', x: 176, y: 124, width: 470 })}
    </picture>
    <Row justify="between" height={72}>
      {filters.map((label, i) => (
        <Choice var={`radio${i}`} label={label} />
      ))}
    </Row>
    <FullList var="listFood" cell={pickCell} columns={6} gapX={15} gapY={12} empty="没有可以吞噬的运势" selectEnabled />
    <box flow="column" height={184}>
      <FitsList _least={0} />
      <ResultPairs heads={['现在', '升级后']} />
    </box>
    <Actions>
      <Button var="btnDevour" label="吞噬" />
    </Actions>
  </SmallSheet>
);
