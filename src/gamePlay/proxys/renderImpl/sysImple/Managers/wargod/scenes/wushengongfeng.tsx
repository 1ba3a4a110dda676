/*
 * Lays out the worship page: a tab for each job, the level and attributes of the chosen one, and a
 * grid of offerings. WorshipManager fills the nodes that have a var, while the named nodes in a
 * cell belong to WorshipCell. The position of a tab is used as the job number, so the tabs must
 * not change places. The text labNone lies where listAttr begins and is shown at level 0; boxNext
 * disappears at the last level.
 */
import { CoinIcon, CostHtml, EditorImg, WorshipCell } from '#classes';
import { Button, FullList, FullPanel, ItemBox, lineCell, Progress, place, SubTabs, whole } from '#kit';

/**
 * The pattern for each cell of listOffer. Three cells of 217 and two gaps of 13 make 677, just
 * within the 678 of the picture above. In the button, boxCost and gotted lie over each other, and
 * WorshipCell shows one of them at a time. The badge keeps its number apart from the sign after
 * it, so only the number has to be set.
 */
const offering = (
  <WorshipCell width={217} height={262}>
    <picture skin="card" {...whole} />
    <ItemBox name="ctn" side={96} x={60} y={14} />
    <label name="name" {...place(8, 114, 201, 30)} bold textAlign="center" />
    <label name="prog" {...place(8, 144, 201, 26)} size="note" tone="soft" textAlign="center" />
    <Button name="btnBuy" kind="neutral" small {...place(14, 176, 189, 72)} label="">
      <CostHtml name="boxCost" {...place(34, 16, 130, 40)} _color1="#4B2E1D">
        <EditorImg name="icon" {...place(0, 4, 32, 32)}>
          <CoinIcon _tip={false} />
        </EditorImg>
        <richText name="html" x={40} y={5} height={30} />
      </CostHtml>
      <label name="gotted" {...whole} tone="off" bold textAlign="center" text="今日已供" />
    </Button>
    <picture name="count" skin="badge" {...place(6, 8, 64, 32)}>
      <label name="discount" {...place(6, 4, 28, 24)} size="note" bold ground="ink" textAlign="right" />
      <label {...place(36, 4, 22, 24)} size="note" bold ground="ink" text="折" />
    </picture>
  </WorshipCell>
);

/** The war god's table: what is offered for a job strengthens all its heroes. */
export default (
  <FullPanel title="供奉" coins={['gold', 'jade']}>
    <SubTabs var="tabJob" items={['护卫', '武修', '术修', '灵医']} />
    <box height={300} ground="ink">
      <picture skin="ui/modes/worshipHall.webp" {...place(0, 0, 678, 300)} />
      <label var="labJob" {...place(26, 18, 110, 50)} size="title" brush tone="title" />
      <label var="labLev" {...place(140, 24, 100, 40)} size="name" bold tone="notice" />
      <Progress var="prgWorship" skin="progress-gold" x={26} y={78} width={330} text="labProg" />
      <list
        var="listAttr"
        cell={lineCell({ ground: 'ink' })}
        {...place(26, 116, 400, 30)}
        columns={2}
        rows={1}
        gapX={4}
      />
      <label var="labNone" {...place(26, 116, 330, 30)} size="second" tone="soft" text="还没有供过，神像脸色平平" />
      <box var="boxNext" {...place(26, 160, 420, 80)}>
        <label {...place(0, 0, 200, 30)} size="second" tone="title" text="下一级" />
        <list
          var="listNext"
          cell={lineCell({ ground: 'ink' })}
          {...place(0, 34, 400, 30)}
          columns={2}
          rows={1}
          gapX={4}
        />
      </box>
      <label {...place(26, 250, 420, 30)} size="second" tone="soft" text="供品自己留着用，神只收心意" />
    </box>
    <FullList var="listOffer" cell={offering} columns={3} gapX={13} gapY={14} />
  </FullPanel>
);
