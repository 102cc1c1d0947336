/** Stands for a picture that the platform would send. */
export const samplePicture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="320" height="120"><rect width="320" height="120" fill="#E3DEFF"/><circle cx="250" cy="40" r="60" fill="#A498F5"/><circle cx="60" cy="110" r="70" fill="#654CF0"/></svg>',
)}`
