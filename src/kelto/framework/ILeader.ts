import type { Bundle } from './Bundle';
import type { TotemNotice } from './TotemNotice';

/** The active bundle of a totem: it gets the notices that it lists, and the tick. */
export interface ILeader extends Bundle {
  getLevel(): number;
  getLeaderNoticeList(): readonly string[];
  /** Whether it gets notices of this name: those of its list, unless it says otherwise. */
  follows(name: string): boolean;
  execute(notice: TotemNotice): void;
  update(): void;
  addFollower(bundle: Bundle): void;
  removeFollower(bundle: Bundle): Bundle;
  getFollowers(): readonly Bundle[];
}

/** Hears what happens to a leader. */
export interface ILeaderHandler {
  leaderHandle(event: LeaderEvent): void;
}

export interface LeaderEvent {
  readonly type: 'followerAdded' | 'followerRemoved';
  readonly leader: ILeader;
  readonly follower: Bundle;
}
