export function highlightOptionLabel({ label }: { label: string }, { inputValue }: { inputValue: string }) {
  if (!inputValue) return label
  const typed = new RegExp(`(${inputValue.replaceAll(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`)})`, 'gi')
  // Splitting by a capture group puts the matches at the odd indexes.
  return (
    <span>
      {label.split(typed).map((part, index) => (index % 2 === 1 ? <b key={index}>{part}</b> : part))}
    </span>
  )
}
