/** Opens the print dialog for a document in an invisible frame, which may run no scripts. */
export async function printHtml(html: string) {
  const frame = document.createElement('iframe')
  frame.sandbox.add('allow-same-origin', 'allow-modals')
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0'
  frame.srcdoc = html
  const loaded = new Promise(resolve => {
    frame.addEventListener('load', resolve, { once: true })
  })
  document.body.append(frame)
  await loaded
  const page = frame.contentWindow
  // Some browsers print only after `print()` has returned, and still need the frame then.
  page?.addEventListener('afterprint', () => frame.remove())
  page?.print()
}
