/*
 * Builds the rune reforging screen through a function, so that several scenes share one layout and
 * bring their own title and slots. The art fills the top, and a panel rises from the lower edge to
 * SHEET. Inside it one column stacks the result pairs, the extra children, the item choice, the
 * costs and the two buttons. When tabs are passed, panel and column both move up to leave room at
 * the foot, and the tabs are added last, over the rest.
 */
import type { SceneElement } from '#kit';
import { Button, Choice, Cost, ItemBox, Overlay, Progress, ResultPairs, Row, Sight, TitlePlate, whole } from '#kit';

/** From the lower edge up. */
const SHEET = 778;

/**
 * One half of the comparison: the big face, a caption and a bold value label that takes cp as its
 * var. Called with { left: 24 } and { right: 24 }, it gives mirrored halves that differ only in
 * edge, face and var.
 */
const side = (place: { left: number } | { right: number }, face: string, cp: string): readonly SceneElement[] => {
  // The in test asks whether the key is there, not what it holds, so even { right: 0 } would align
  // to the right.
  const words = { width: 190, ground: 'ink', outline: 'dark', textAlign: 'right' in place ? 'right' : 'left' } as const;
  return [
    <label {...place} {...words} top={286} height={60} size="big" brush text={face} />,
    <label {...place} {...words} top={350} height={28} size="second" text="战力" />,
    <label var={cp} {...place} {...words} top={378} height={38} size="head" bold />,
  ];
};

/**
 * Only title is required. What is passed as over shares the growing box with boxPairs and comes
 * after it, so the two must not be visible together.
 */
interface ReforgeProps {
  title: string;
  /** For the foot. */
  tabs?: SceneElement;
  /** What stands between the pairs and the costs. */
  children?: SceneElement;
  /** Over the pairs. */
  over?: SceneElement;
}

/** Rolls a rune again: a bolt parts what it has from what was rolled. */
export const reforge = ({ title, tabs, children, over }: ReforgeProps): SceneElement => {
  // With tabs the column starts at 96 + 26 = 122 and is 778 - 96 - 66 - 26 = 590 high; without
  // them it starts at 30 and is 682 high. Both end at 712, so the gap of 66 below the sheet's
  // upper edge stays the same.
  const foot = tabs ? 96 : 0;
  return (
    <Overlay decoration="无">
      <Sight sheet={SHEET}>
        <picture skin="ui/rune/reforgeAbyss.webp" x={0} y={0} width={750} height={640} mouseEnabled />
        <picture skin="ui/rune/reforgeStone.webp" x={0} y={0} width={750} height={640} />
        <picture var="imgFlash" skin="ui/rune/reforgeFlash.webp" x={0} y={0} width={750} height={640} alpha={0} />
      </Sight>
      <picture skin="shade-top" x={0} y={0} width={750} height={150} />
      <picture skin="panel" left={0} right={0} bottom={foot} height={SHEET - foot} mouseEnabled />
      <Button var="btnClose" skin="btn-back" x={14} y={14} />
      <TitlePlate var="labTitle" text={title} />
      <Button var="btnTip" skin="btn-help" x={660} y={20} />
      <ItemBox var="icnRune" side={92} x={24} y={120} />
      <label var="labName" x={24} y={218} width={230} height={32} size="name" bold ground="ink" outline="dark" />
      {side({ left: 24 }, '原刻', 'labOld')}
      {side({ right: 24 }, '新刻', 'labNew')}
      <picture skin="ribbon" x={145} bottom={SHEET - 52} width={460} height={112}>
        <label
          var="labHint"
          left={0}
          right={0}
          y={32}
          height={44}
          size="head"
          bold
          ground="ink"
          tone="title"
          outline="red"
          textAlign="center"
        />
      </picture>
      <box
        flow="column"
        gap={12}
        left={36}
        right={36}
        bottom={foot + (tabs ? 26 : 30)}
        height={SHEET - foot - 66 - (tabs ? 26 : 30)}
      >
        <box grow>
          <box var="boxPairs" flow="column" {...whole}>
            <ResultPairs heads={['现在', '新的']} empty="这一项还是空的" />
          </box>
          {over}
        </box>
        {children}
        <box var="boxSuper" height={72}>
          <box var="boxItem" left={0} top={0} width={330} height={72}>
            <Choice var="checkItem" label="用" width={90} />
            <ItemBox var="icnItem" side={64} x={100} y={4} />
            <label var="labItem" x={176} y={20} width={140} height={32} bold />
          </box>
          <label var="labLeft" right={0} top={4} width={330} height={28} size="second" tone="soft" textAlign="right" />
          <Progress var="barSuper" text="labSuper" right={0} top={38} width={330} />
        </box>
        <Row justify="center" gap={20} height={44}>
          <Cost var="cost0" width={200} />
          <Cost var="cost1" width={200} />
        </Row>
        <box height={80}>
          <Button var="btnRoll" kind="neutral" x={70} label="重洗" />
          <Button var="btnSave" x={388} label="留下新刻" />
        </box>
      </box>
      {tabs}
    </Overlay>
  );
};
