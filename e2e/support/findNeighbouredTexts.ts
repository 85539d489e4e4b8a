import type { BrowserContext } from '@playwright/test'

const REPORT = 'A text that changes is not alone in its element: '

/** React creates a text node only for a text that has neighbours. Others it writes through their elements. */
function reportChanges(report: string) {
  const texts = new WeakSet<Node>()
  const check = (node: Node | null) => {
    if (node && texts.has(node)) console.warn(report + node.textContent)
  }
  document.createTextNode = data => {
    const text = new Text(data)
    texts.add(text)
    return text
  }
  const { insertBefore, removeChild, nodeValue } = Object.getOwnPropertyDescriptors(Node.prototype)
  Object.defineProperties(Node.prototype, {
    insertBefore: {
      ...insertBefore,
      value(this: Node, node: Node, next: Node | null) {
        check(next)
        return insertBefore.value!.call(this, node, next)
      },
    },
    removeChild: {
      ...removeChild,
      value(this: Node, child: Node) {
        check(child)
        return removeChild.value!.call(this, child)
      },
    },
    nodeValue: {
      ...nodeValue,
      set(this: Node, value: string | null) {
        check(this)
        nodeValue.set!.call(this, value)
      },
    },
  })
}

/**
 * Resolves with a list that grows during the test: of the texts that would not change, or would mix, while a browser
 * translates the page.
 */
export async function findNeighbouredTexts(context: BrowserContext) {
  const found: string[] = []
  context.on('console', message => {
    const text = message.text()
    if (text.startsWith(REPORT)) found.push(text.slice(REPORT.length))
  })
  await context.addInitScript(reportChanges, REPORT)
  return found
}
