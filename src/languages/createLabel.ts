import type { Texts } from './i18n'
import { DEFAULT_NAMESPACE } from './loadCatalogue'

type Separator = 'whitespace' | 'comma' | 'colon' | 'semi-colon'

export interface LabelOptions {
  /**
   * The values of placeholders, by name. Placeholders without a value stay in the text, for the component to replace.
   */
  replace?: Record<string, string | number>
  textTransform?: 'uppercase' | 'lowercase' | 'capitalize'
  /** Separators before and after the text. */
  start?: Separator
  end?: Separator
}

/** Finds a text by its key. A component without texts of its own gets the lookup of its screen as a prop. */
export type Label = (key: string, options?: LabelOptions) => string

const SEPARATORS: Record<Separator, string> = {
  whitespace: ' ',
  comma: ', ',
  colon: ': ',
  'semi-colon': '; ',
}

const TRANSFORMS = {
  uppercase: (text: string) => text.toUpperCase(),
  lowercase: (text: string) => text.toLowerCase(),
  capitalize: (text: string) => text.charAt(0).toUpperCase() + text.slice(1),
}

const SOURCE_EXTENSION = /\.(?:tsx?|jsx?|mjs|cjs)$/i

/** If the prefix is the path of a source file, the group has the name of its component. */
export function getGroupName(keyPrefix: string) {
  const separators = new Set(keyPrefix.match(/[\\/]/g))
  const isPath = separators.size === 1 && /[^\\/]\.[^\\/.]+$/.test(keyPrefix)
  return isPath ? keyPrefix.replace(/^.*[\\/]/, '').replace(SOURCE_EXTENSION, '') : keyPrefix
}

function format(text: string, { replace = {}, textTransform, start, end }: LabelOptions) {
  const filled = text.replaceAll(/\{([^{}]+)\}/g, (mark, name: string) => String(replace[name] ?? mark))
  const transformed = textTransform ? TRANSFORMS[textTransform](filled) : filled
  return (start ? SEPARATORS[start] : '') + transformed + (end ? SEPARATORS[end] : '')
}

/**
 * Looks up keys in the group, then in the module's group `All`, then without a group. An unknown key is returned as the
 * text.
 */
export function createLabel(texts: Texts, moduleId: string, keyPrefix?: string): Label {
  const groups = keyPrefix ? [`${getGroupName(keyPrefix)}.`, 'All.', ''] : ['']
  const namespaces = new Set([moduleId, DEFAULT_NAMESPACE])
  return (key, options = {}) => {
    for (const group of groups) {
      for (const namespace of namespaces) {
        const text = texts.find(namespace, group + key)
        if (text !== undefined) return format(text, options)
      }
    }
    return key
  }
}
