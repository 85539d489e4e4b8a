/** The option's label with the typed text in bold, wherever it stands in it. */
export function highlightOptionLabel({ label }: { label: string }, { inputValue }: { inputValue: string }) {
  if (!inputValue) return label
  const typed = new RegExp(`(${inputValue.replaceAll(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`)})`, 'gi')
  // Splitting by a captured text leaves the matches at the odd places.
  return (
    <span>
      {label.split(typed).map((part, index) => (index % 2 === 1 ? <b key={index}>{part}</b> : part))}
    </span>
  )
}
