/*
 * Lets the user choose whether the request is for themselves or for a guest. It keeps no state of
 * its own: the choice comes in as `isForGuest`, and a click is reported through `onChoose`, after
 * which the form passes the new value down.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { InputRow } from '@/components/atoms/Form/InputRow'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import styles from './CreateForm.module.css'

interface RecipientChoiceProps {
  isForGuest: boolean
  /**
   * Also called when the current choice is clicked again; `chooseRecipient` ignores that, so the
   * fields are not reset.
   */
  onChoose: (isForGuest: boolean) => void
  label: Label
}

export function RecipientChoice({ isForGuest, onChoose, label }: RecipientChoiceProps) {
  // The option whose `isGuest` equals `isForGuest` is shown as chosen, by its look and by
  // `aria-pressed` for screen readers.
  const options = [
    { key: 'Ref: request for me', testId: 'button-request-for-me', isGuest: false },
    { key: 'Ref: request for guest', testId: 'button-request-for-guest', isGuest: true },
  ]
  return (
    <fieldset aria-label={label('Ref: request for')} className={styles.choice}>
      <Title tag={TitleTag.PARAGRAPH} size={TitleSize.BODYMBOLD}>
        {label('Ref: request for')}
      </Title>
      <InputRow>
        {options.map(({ key, testId, isGuest }) => (
          <Button
            key={key}
            fullWidth
            size={Size.SMALL}
            look={isGuest === isForGuest ? ButtonLook.PRIMARY : ButtonLook.SECONDARY_INLINE}
            aria-pressed={isGuest === isForGuest}
            onClick={() => onChoose(isGuest)}
            data-testid={testId}
          >
            {label(key)}
          </Button>
        ))}
      </InputRow>
    </fieldset>
  )
}
