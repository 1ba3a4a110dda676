import { HuntPanel, place } from './_hunt';

/** The gold dragon asleep over its hoard. */
export default (
  <HuntPanel
    title="金龙"
    token="incense_640161.png"
    one="唤一声"
    ten="唤十声"
    scenery={[<picture skin="ui/dragon/dragonPool.webp" {...place(0, 0, 750, 1334)} />]}
  />
);
