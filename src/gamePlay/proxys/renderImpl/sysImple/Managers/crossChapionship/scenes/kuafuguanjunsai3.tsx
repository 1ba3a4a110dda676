/*
 * Lists the player's fights in a full panel, each row a CupReport with the verdict box put into
 * it, and a line of text for an empty list.
 */
import { CsChapionReportCell, ViewSwitcher } from '#classes';
import { CupReport, FullList, FullPanel, place, Verdict, whole } from '#kit';

/**
 * The three children lie on the same spot and differ by name; "-1" is an empty box, for a row
 * without a verdict.
 */
const result = (
  <box name="boxResult" {...place(262, 14, 50, 50)}>
    <ViewSwitcher />
    <Verdict won name="win" width={50} height={50} />
    <Verdict won={false} name="lose" width={50} height={50} />
    <box name="-1" width={50} height={50} />
  </box>
);

/** The player's own fights between servers. */
export default (
  <FullPanel title="战报" coins={[]}>
    <box grow mouseThrough>
      <box flow="column" {...whole} mouseThrough>
        <FullList
          empty="还没有登过各泽的擂台"
          emptyVar="imgNull"
          ink="cat"
          var="listRecord"
          cell={<CupReport as={CsChapionReportCell} result={result} />}
        />
      </box>
      <picture var="imgNext" skin="arrow-down" centerX={0} bottom={-14} visible={false} />
    </box>
  </FullPanel>
);
