/*
 * Draws one language as an image, a text and a radio button inside a shared label. The tile holds
 * no state: the parent says whether it is selected and learns of a click through `onSelect`.
 */
import type { ReactNode } from 'react'
import { Radio } from '@/components/atoms/Radio/Radio'
import { classNames } from '@/helpers/classNames'
import styles from './LanguageTile.module.css'

interface LanguageTileProps {
  image: ReactNode
  name: string
  text: string
  /** The language of `text`, if it isn't the page's. */
  lang: string | undefined
  selected: boolean
  onSelect: () => void
}

export const LanguageTile = ({ image, name, text, lang, selected, onSelect }: LanguageTileProps) => (
  <label lang={lang} className={classNames(styles.tile, selected && styles.selected)}>
    {image}
    <span>{text}</span>
    <Radio
      name="welcome-language"
      value={name}
      inputLabel={name}
      labelHidden
      checked={selected}
      onClick={onSelect}
    />
  </label>
)
