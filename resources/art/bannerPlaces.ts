import type { BannerPlace } from './banner/BannerPlace';
import { belfry } from './banner/belfry';
import { blossoms } from './banner/blossoms';
import { drums } from './banner/drums';
import { geodes } from './banner/geodes';
import { lotusPond } from './banner/lotusPond';
import { skySail } from './banner/skySail';
import { smithy } from './banner/smithy';
import { snowfall } from './banner/snowfall';

/** Where events take place, beside those in `banner.ts`. */
export const bannerPlaces: Readonly<Record<string, BannerPlace>> = {
  snowfall,
  smithy,
  lotusPond,
  blossoms,
  belfry,
  drums,
  geodes,
  skySail,
};
