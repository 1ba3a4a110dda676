/*
 * Lays out the sheet on which a badge is fed. From top to bottom come the badge with its level now
 * and after the meal, five filters, the badges that can be eaten, the attributes before and after,
 * and the button that eats.
 */
import { FitsList } from '#classes';
import { Actions, Button, Choice, FullList, feedBar, ItemBox, pickCell, ResultPairs, Row, SmallSheet } from '#kit';

/**
 * The index makes the name, from radio0 for the first to radio4 for the fifth, so a new order here
 * changes what each name stands for.
 */
const filters = ['徽片', '良品', '珍品', '灵品', '仙品'];

export default (
  <SmallSheet live title="纹章升级" height={960}>
    <picture skin="card-dark" ground="ink" width={678} height={190}>
      <ItemBox var="boxGem" side={130} x={30} y={30} />
      <label var="labName" x={184} y={22} width={320} height={48} size="title" brush />
      <hBox x={184} y={78} height={36} space={14}>
        <label var="labLev" height={36} size="name" bold />
        <picture skin="btn-arrow" width={32} height={32} />
        <label var="labLev2" height={36} size="name" bold tone="gain" />
      </hBox>
      {feedBar({ more: 'barVal2', bar: 'barVal', words: 'labVal', x: 184, y: 130, width: 460 })}
    </picture>
    <Row justify="between" height={72}>
      {filters.map((label, i) => (
        <Choice var={`radio${i}`} label={label} />
      ))}
    </Row>
    <FullList var="listGems" cell={pickCell} columns={6} gapX={15} gapY={12} empty="没有可以喂的纹章" selectEnabled />
    <box flow="column" height={186}>
      <FitsList _least={0} />
      <ResultPairs var="listAttr1" heads={['现在', '升级后']} />
    </box>
    <Actions>
      <Button var="btnDevour" label="吞噬" />
    </Actions>
  </SmallSheet>
);
