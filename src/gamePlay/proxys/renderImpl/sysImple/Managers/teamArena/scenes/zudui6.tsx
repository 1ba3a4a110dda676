import { BoutRow, Button, place, VersusPanel } from '#kit';

/** Who of two teams meets whom: the chosen bout stands on the terrace. */
export default (
  <VersusPanel title="排兵" sheet={484}>
    <list var="listBout" {...place(36, 20, 678, 318)} gapY={6} selectEnabled cell={<BoutRow />} />
    <label
      {...place(36, 340, 678, 28)}
      size="note"
      tone="soft"
      textAlign="center"
      text="按住己方阵容上下拖动，可以换对手"
    />
    <Button var="btnFmt" kind="neutral" x={48} y={376} label="换阵" />
    <label var="labGot" {...place(274, 398, 202, 36)} bold tone="notice" textAlign="center" />
    <Button var="btnChlg2" x={482} y={376} label="开打" />
  </VersusPanel>
);
