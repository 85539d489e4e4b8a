/*
 * Lets the user choose between the featured languages and a last tile that opens LanguageModal.
 * The chosen code belongs to the parent, while this component remembers whether it was chosen
 * through the last tile. Both ways of choosing update that memory together with the code, so that
 * one tile at most is marked.
 */
import { useState } from 'react'
import { toLocale } from '@/helpers/dateTime'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { featuredLanguages, isFeatured, offeredLanguages, OTHER } from './featuredLanguages'
import { LanguageModal } from './LanguageModal'
import { LanguageTile } from './LanguageTile'
import styles from './LanguageTileList.module.css'

interface LanguageTileListProps {
  /** The chosen language's code. */
  language: string
  setLanguage: (code: string) => void
}

/** A few languages as tiles. The last tile opens a list of all. */
export function LanguageTileList({ language, setLanguage }: LanguageTileListProps) {
  const label = useCoreTranslation('WelcomePage')
  const [isModalOpen, setIsModalOpen] = useState(false)
  // Only the first render derives this from the code. Afterwards `choose` and `chooseOther` must
  // keep it up to date.
  const [isOther, setIsOther] = useState(!isFeatured(language))
  // The last tile is also marked while its list is open. If nothing is chosen there, the mark goes back.
  const isOtherMarked = isOther || isModalOpen
  // Adds the language's name to the last tile's text, as in "Other (name)", once a language was
  // chosen there.
  const otherName = isOther ? offeredLanguages.find(({ code }) => code === language)?.name : undefined

  // The tile without a code only opens the list; the language stays as it is until the modal
  // submits one.
  function choose(code: string) {
    if (code === '') {
      setIsModalOpen(true)
      return
    }
    setIsOther(false)
    setLanguage(code)
  }
  // Marks the last tile even if the language picked in the list also has a tile of its own.
  function chooseOther(code: string) {
    setIsOther(true)
    setLanguage(code)
  }
  return (
    <>
      <ul className={styles.tiles}>
        {featuredLanguages.map(({ name, code, image }) => {
          // With Deutsch chosen and the list open, only the last tile is marked. Dismissing the
          // list marks Deutsch again.
          const isSelected = name === OTHER ? isOtherMarked : !isOtherMarked && code === language
          return (
            <li key={name}>
              <LanguageTile
                image={image}
                name={name}
                text={name === OTHER && otherName ? `${label(name)} (${otherName})` : label(name)}
                lang={toLocale(code) || undefined}
                selected={isSelected}
                onSelect={() => choose(code)}
              />
            </li>
          )
        })}
      </ul>
      <LanguageModal
        label={label}
        open={isModalOpen}
        setModalOpen={setIsModalOpen}
        handleLanguageSubmit={chooseOther}
      />
    </>
  )
}
