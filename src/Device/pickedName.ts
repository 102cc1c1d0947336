let picked = 0

/** A name that no other picked picture has, with the ending that its type asks for. */
export const nameOwn = (name: string, type: string) => {
  picked += 1
  const ending = /\.(\w{2,5})$/.exec(name)?.[1] ?? type.split('/')[1]?.replace('jpeg', 'jpg') ?? 'jpg'
  return `picture-${Date.now()}-${picked}.${ending}`
}
