type PathValue = string | number

/** Encodes a value as one path segment; throws for a value that would change the path itself. */
export function pathSegment(value: PathValue | null | undefined) {
  const text = String(value ?? '')
  if (text === '' || text === '.' || text === '..')
    throw new Error(`"${text}" cannot stand in a gateway path`)
  return encodeURIComponent(text)
}

/** Builds the path of a gateway call: gatewayPath`/v1/sites/${id}/contacts`. */
export const gatewayPath = (texts: TemplateStringsArray, ...values: (PathValue | null | undefined)[]) =>
  texts.reduce((path, text, index) => path + pathSegment(values[index - 1]) + text)
