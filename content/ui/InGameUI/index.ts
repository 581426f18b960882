/** The game's own screens: those of the day, of the camp, and of the home. */
export {};
