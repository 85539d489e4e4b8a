/** Phones call every photo "image.jpg"; beside another file of its name a new one becomes "image (2).jpg". */
export function giveOwnName(file: File, takenNames: string[]) {
  if (!takenNames.includes(file.name)) return file
  const [, stem, extension] = /^(.*?)(\.[^.]*)?$/s.exec(file.name) ?? []
  let number = 2
  const getName = () => `${stem} (${number})${extension ?? ''}`
  while (takenNames.includes(getName())) number++
  return new File([file], getName(), { type: file.type, lastModified: file.lastModified })
}
