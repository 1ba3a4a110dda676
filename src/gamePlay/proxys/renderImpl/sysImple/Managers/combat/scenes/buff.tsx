/*
 * Lays a band with two lists of fighters, ours and theirs, over the battle. `imgBg` fills the
 * screen beneath it and takes touches, while the band and `boxSides` let them through, so a tap
 * beside the fighters lands on `imgBg`; the hint below the band tells players that this closes the
 * panel. `labCalm` starts hidden and is for the moment when nobody has a status.
 */
import { BuffIconCell, EditorImg, FellowBuffCell, FellowGrid } from '#classes';
import { Overlay, whole } from '#kit';

/**
 * Eight of these fill the list of a fighter: four across take 4 × 44 + 3 × 10 = 206 of 208, and
 * two rows take 2 × 44 + 8 = 96, its full height. That list has no scrolling.
 */
const status = (
  <BuffIconCell ground="ink" width={44} height={44}>
    <EditorImg name="imgIcon" width={44} height={44} />
    <label
      name="labCount"
      right={2}
      bottom={0}
      width={40}
      height={22}
      size="note"
      bold
      outline="dark"
      textAlign="right"
    />
  </BuffIconCell>
);
/**
 * `labNone` lies within the area of `listBuff`, so text and icons would overlap if both showed
 * something.
 */
const fighter = (
  <FellowBuffCell ground="ink" width={330} height={112} mouseEnabled>
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <FellowGrid name="ctn" x={14} y={14} width={84} height={84} />
    <label name="labNone" x={116} y={40} width={200} height={32} tone="soft" text="身上没有状态" />
    <list name="listBuff" x={110} y={8} width={208} height={96} columns={4} gapX={10} gapY={8} cell={status} />
  </FellowBuffCell>
);

/** What befalls those who fight now. */
export default (
  <Overlay ground="ink">
    <box var="imgBg" left={0} right={0} top={0} bottom={0} mouseEnabled />
    <box var="boxBand" left={0} right={0} centerY={0} height={860} mouseThrough>
      <picture skin="band" {...whole} />
      <label
        var="labCalm"
        {...whole}
        size="name"
        tone="soft"
        textAlign="center"
        text="场上谁也没有状态"
        visible={false}
      />
      <box var="boxSides" centerX={0} top={20} bottom={20} width={690} mouseThrough>
        <label var="labMyName" x={0} y={0} width={330} height={36} size="name" bold tone="gain" textAlign="center" />
        <label
          var="labTargetName"
          x={360}
          y={0}
          width={330}
          height={36}
          size="name"
          bold
          tone="lack"
          textAlign="center"
        />
        <list var="listSelf" x={0} top={52} bottom={0} width={330} gapY={12} scroll="vertical" cell={fighter} />
        <list var="listTarget" x={360} top={52} bottom={0} width={330} gapY={12} scroll="vertical" cell={fighter} />
      </box>
      <label
        var="labHint"
        centerX={0}
        bottom={-48}
        width={500}
        height={30}
        size="second"
        tone="soft"
        textAlign="center"
        text="点击英雄查看状态说明，点击空白处关闭"
      />
    </box>
  </Overlay>
);
