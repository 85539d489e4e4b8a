/** Renames a file if its name is taken, for example to "image (2).jpg": phones name every photo "image.jpg". */
export function renameDuplicate(file: File, takenNames: string[]) {
  if (!takenNames.includes(file.name)) return file
  const [, stem, extension] = /^(.*?)(\.[^.]*)?$/s.exec(file.name) ?? []
  let number = 2
  const getName = () => `${stem} (${number})${extension ?? ''}`
  while (takenNames.includes(getName())) number++
  return new File([file], getName(), { type: file.type, lastModified: file.lastModified })
}
