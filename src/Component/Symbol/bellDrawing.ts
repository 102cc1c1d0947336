/** One bell for all signs and icons that show one, on a grid of 24. */
export const bellDrawing =
  'M12 3.5a6 6 0 0 0-6 6v3.7l-1.6 2.6a.8.8 0 0 0 .7 1.2h13.8a.8.8 0 0 0 .7-1.2L18 13.2V9.5a6 6 0 0 0-6-6zM10 20.3a2.6 2.6 0 0 0 4 0'
