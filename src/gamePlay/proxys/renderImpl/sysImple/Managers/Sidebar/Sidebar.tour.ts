/*
 * Opens the sidebar panel after switching on the host's support for it.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

export default {
  SidebarManager: () => {
    PfApi.getMe().canAddSideBar = 1;
    SysRef.sidebarManager.openMe();
  },
};
