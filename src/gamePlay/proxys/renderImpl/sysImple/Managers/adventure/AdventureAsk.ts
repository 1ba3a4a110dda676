/** What can be asked of the board. */
export const AdventureAsk = {
  EOT_DICE: 0,
  EOT_PROCESSEVENT: 1,
  EOT_GETROUNDPRIZE: 2,
  EOT_DICETEN: 3,
  EOT_REFRESHSHOP: 4,
  EOT_BUYSHOP: 5,
  EOT_DROPSHOP: 6,
} as const;
