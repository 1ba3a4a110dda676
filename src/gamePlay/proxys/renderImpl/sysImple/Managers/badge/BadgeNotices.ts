/** Notices of badges within the client. */
export interface BadgeNotices {
  /** After every message of the bag. */
  refreshBadgeInfos: null;
  /** Badges came or went. */
  refreshBadgeBag: null;
}
