/** Chrome sets it on the page before it begins. */
const isTranslatedByChrome = () => /\btranslated-(ltr|rtl)\b/.test(document.documentElement.className)

/**
 * Keeps React's changes working on a page that the browser translates. A text that is alone in its element needs this
 * only in Chrome.
 */
export function allowTranslation() {
  const { insertBefore, removeChild, nodeValue } = Object.getOwnPropertyDescriptors(Node.prototype)
  Object.defineProperties(Node.prototype, {
    // Edge moves a sentence, with the elements in it, deeper into the page.
    insertBefore: {
      ...insertBefore,
      value(this: Node, node: Node, next: Node | null) {
        let place = next
        while (place && place.parentNode !== this) place = place.parentNode
        return insertBefore.value!.call(this, node, place)
      },
    },
    removeChild: {
      ...removeChild,
      value(this: Node, child: Node) {
        return child.parentNode ? removeChild.value!.call(child.parentNode, child) : child
      },
    },
    // Chrome puts the translation of what a text node said before in the place of what React has written there since.
    nodeValue: {
      ...nodeValue,
      set(this: Node, value: string | null) {
        if (this instanceof Text && isTranslatedByChrome()) this.replaceWith(value ?? '')
        else nodeValue.set!.call(this, value)
      },
    },
  })
}
