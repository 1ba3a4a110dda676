import { CoinIcon } from '#classes';

const WIDTH = 174;

/** What the homeland lives on, in a row below the head. */
export default (
  <box width={718} height={48}>
    <box var="boxResAll" left={0} right={0} top={0} bottom={0} ground="ink">
      {[0, 1, 2, 3].map((i) => (
        <picture var={`boxRes${i}`} skin="pill" x={i * 181} y={0} width={WIDTH} height={48}>
          <picture name="icon" skin="coin-gold" x={4} y={4} width={40} height={40}>
            <CoinIcon />
          </picture>
          <label var={`html${i}`} left={50} right={10} centerY={0} height={30} bold textAlign="center" />
        </picture>
      ))}
    </box>
  </box>
);
