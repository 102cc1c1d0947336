/** How a result arrives: its bar slides in while its number counts. */
export const barMotion = { duration: 500, bezier: [0.93, 0.02, 0.41, 0.82] } as const
