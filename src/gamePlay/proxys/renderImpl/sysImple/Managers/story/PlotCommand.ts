declare module '#game' {
  interface LocalNotices {
    /** Plays a scene on the map. */
    cpp_0x: { readonly btCGID: number };
  }
}

export const PlotCommand = { PLAY_PLOT_CG: 'cpp_0x' } as const;
