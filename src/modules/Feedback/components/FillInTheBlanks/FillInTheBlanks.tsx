import { Fragment, useEffect, useId, useRef } from 'react'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Size } from '@/config/constants'
import styles from './FillInTheBlanks.module.css'
import { splitSentence } from './splitSentence'

interface FillInTheBlanksOption {
  value: string
  label: string
}

interface FillInTheBlanksProps {
  /** Contains numbered blanks: "I want to provide a {0}". */
  sentence: string
  /** The options of each blank. */
  options: (FillInTheBlanksOption[] | undefined)[]
  /** The chosen text of each blank, if it is filled. */
  selectedOptions: (string | undefined)[]
  /** The blank whose options are shown. */
  current: number
  onReopen: (blank: number) => void
  handleChange: (blank: number, value: string) => void
}

/** A sentence up to the blank that the user is filling in, followed by the options for it. */
export function FillInTheBlanks(props: FillInTheBlanksProps) {
  const { sentence, options, selectedOptions, current, onReopen, handleChange } = props
  const offered = options[current] ?? []
  const sentenceId = useId()
  const sentenceText = useRef<HTMLParagraphElement>(null)
  const choices = useRef<HTMLFieldSetElement>(null)
  const lastBlank = useRef(current)

  // The pressed button is gone, so the focus moves to the next options, or to the sentence if there are none.
  useEffect(() => {
    if (lastBlank.current === current) return
    lastBlank.current = current
    const next = choices.current ?? sentenceText.current
    next?.focus({ preventScroll: true })
  }, [current])

  return (
    <>
      <p ref={sentenceText} id={sentenceId} tabIndex={-1} className={styles.sentence}>
        {splitSentence(sentence, current, selectedOptions).map(({ text, blank }) => (
          <Fragment key={blank ?? 'end'}>
            <span>{text}</span>
            {blank !== undefined && selectedOptions[blank] && (
              <Button size={Size.SMALL} look={ButtonLook.TERTIARY} onClick={() => onReopen(blank)}>
                {selectedOptions[blank]}
              </Button>
            )}
            {blank !== undefined && !selectedOptions[blank] && <span className={styles.blank} />}
          </Fragment>
        ))}
      </p>
      {offered.length > 0 && (
        <fieldset ref={choices} aria-labelledby={sentenceId} tabIndex={-1} className={styles.options}>
          {offered.map(({ value, label }) => (
            <Button
              key={value}
              size={Size.SMALL}
              look={ButtonLook.SECONDARY}
              onClick={() => handleChange(current, value)}
            >
              {label}
            </Button>
          ))}
        </fieldset>
      )}
    </>
  )
}
