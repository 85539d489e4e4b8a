/** Changes a file's name if it is taken, for example to "image (2).jpg": phones name every photo "image.jpg". */
export function renameDuplicate(name: string, takenNames: string[]) {
  if (!takenNames.includes(name)) return name
  const [, stem, extension] = /^(.*?)(\.[^.]*)?$/s.exec(name) ?? []
  let number = 2
  const getName = () => `${stem} (${number})${extension ?? ''}`
  while (takenNames.includes(getName())) number++
  return getName()
}
