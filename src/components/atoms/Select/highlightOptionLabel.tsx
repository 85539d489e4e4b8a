export function highlightOptionLabel({ label }: { label: string }, { inputValue }: { inputValue: string }) {
  if (!inputValue) return label
  const typed = new RegExp(`(${inputValue.replaceAll(/[$()*+.?[\\\]^{|}]/g, String.raw`\$&`)})`, 'gi')
  // Splitting by a capture group puts the matches at the odd indexes.
  return (
    // Changed texts between the marks would mix with earlier ones while a browser translates the page.
    <span key={`${label} ${inputValue}`}>
      {label.split(typed).map((part, index) => (index % 2 === 1 ? <b key={index}>{part}</b> : part))}
    </span>
  )
}
