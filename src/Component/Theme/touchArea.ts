const SIZE = 44

/** A touch area that a thumb finds, around a drawing of that size. What lies beside it keeps its place. */
export const touchArea = (width: number, height = width) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    marginHorizontal: (width - SIZE) / 2,
    marginVertical: (height - SIZE) / 2,
  }) as const
