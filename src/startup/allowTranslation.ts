/** What the browser has put in the place of a text. It may have been replaced in turn. */
const replacements = new WeakMap<Node, ChildNode>()

/** Chromium replaces a text node by an element `font`, Safari by another text node. */
const isText = (node: Node): node is ChildNode => node.nodeType === Node.TEXT_NODE || node.nodeName === 'FONT'

function findRemovedTexts(records: MutationRecord[]) {
  const textsByParent = new Map<Node, Node[]>()
  for (const { target, removedNodes } of records) {
    const texts = [...removedNodes].filter(node => isText(node) && !node.isConnected)
    if (texts.length === 0) continue
    const others = textsByParent.get(target)
    if (others) others.push(...texts)
    else textsByParent.set(target, texts)
  }
  return textsByParent
}

/** Of each parent, the first removed text belongs to the first added one, and so on, in whichever order they changed. */
function noteReplacements(records: MutationRecord[]) {
  const removed = findRemovedTexts(records)
  if (removed.size === 0) return false
  let hasReplaced = false
  for (const { target, addedNodes } of records) {
    for (const node of addedNodes) {
      const text = isText(node) && node.parentNode === target && removed.get(target)?.shift()
      if (!text) continue
      replacements.set(text, node)
      // An original that has come back: the texts must not lead in a circle.
      replacements.delete(node)
      hasReplaced = true
    }
  }
  return hasReplaced
}

/** Gives a replaced text its place back. The browser takes it for a new one, and translates it again. */
function restore(text: Node | null) {
  if (!text || text.isConnected) return
  let shown = replacements.get(text)
  while (shown && !shown.isConnected) shown = replacements.get(shown)
  shown?.replaceWith(text)
}

/** React still holds the replaced texts: what it writes there would show nowhere, and removing one would throw. */
function restoreBeforeChanges() {
  const { insertBefore, removeChild, nodeValue } = Object.getOwnPropertyDescriptors(Node.prototype)
  Object.defineProperties(Node.prototype, {
    insertBefore: {
      ...insertBefore,
      value(this: Node, node: Node, next: Node | null) {
        restore(next)
        return insertBefore.value!.call(this, node, next)
      },
    },
    removeChild: {
      ...removeChild,
      value(this: Node, child: Node) {
        restore(child)
        return removeChild.value!.call(this, child)
      },
    },
    nodeValue: {
      ...nodeValue,
      set(this: Node, value: string | null) {
        restore(this)
        nodeValue.set!.call(this, value)
      },
    },
  })
}

/** Keeps the page working while the browser translates it. Before that, React's changes take their usual way. */
export function allowTranslation() {
  let isTranslated = false
  new MutationObserver(records => {
    if (!noteReplacements(records) || isTranslated) return
    isTranslated = true
    restoreBeforeChanges()
  }).observe(document.body, { childList: true, subtree: true })
}
