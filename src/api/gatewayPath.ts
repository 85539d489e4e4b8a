type PathValue = string | number

/** One value as one path segment; a value that would change the path itself is refused. */
export function pathSegment(value: PathValue | null | undefined) {
  const text = String(value ?? '')
  if (text === '' || text === '.' || text === '..')
    throw new Error(`"${text}" cannot stand in a gateway path`)
  return encodeURIComponent(text)
}

/** Builds the path of a gateway call: gatewayPath`/v1/sites/${id}/contacts`. */
export const gatewayPath = (texts: TemplateStringsArray, ...values: (PathValue | null | undefined)[]) =>
  texts.reduce((path, text, index) => path + pathSegment(values[index - 1]) + text)
