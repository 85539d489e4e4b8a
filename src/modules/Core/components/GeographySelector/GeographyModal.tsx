/*
 * Lets the user pick a country from a list of radio buttons. The pick stays in the modal's own
 * state until it is submitted, and the caller only hears of a submit or a dismissal. Opening and
 * closing are up to the caller, through `isOpen`.
 */
import { useState } from 'react'
import { SubmitButton } from '@/components/atoms/Form/SubmitButton'
import { useGroupName } from '@/components/atoms/Form/useGroupName'
import { List } from '@/components/molecules/List/List'
import { ListControlType } from '@/components/molecules/List/types'
import { Modal } from '@/components/molecules/Modal/Modal'
import type { Geography } from '@/store/types'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { GeographyName } from './GeographyName'

interface GeographyModalProps {
  isOpen: boolean
  geographies: Geography[]
  shownCode?: string
  onSubmit: (code: string) => void
  onDismiss: () => void
}

/** The choice only takes effect with "Validate". */
export function GeographyModal({ isOpen, geographies, shownCode, onSubmit, onDismiss }: GeographyModalProps) {
  const label = useCoreTranslation('GeographySelector')
  const title = label('Ref: Country')
  const name = useGroupName(title, true)
  // Undefined as long as the user has picked nothing. `GeographySelector` keeps this component
  // rendered while closed, so both ways out have to reset it, or an abandoned pick would still be
  // marked next time.
  const [choice, setChoice] = useState<string>()
  // With "FR" shown, picking "DE" marks "DE"; after a dismissal, "FR" is marked again.
  const markedCode = choice ?? shownCode
  const rows = geographies.map(geography => ({
    id: geography.code,
    label: <GeographyName {...geography} />,
    control: {
      type: ListControlType.RADIO,
      props: {
        id: geography.code,
        value: geography.code,
        name: 'geography',
        checked: geography.code === markedCode,
      },
    },
  }))
  function dismiss() {
    setChoice(undefined)
    onDismiss()
  }
  function submit() {
    // The button is disabled in this case as well; the check also narrows the type for `onSubmit`.
    if (!markedCode) return
    setChoice(undefined)
    // Still the picked code: the reset above only shows in the next render.
    onSubmit(markedCode)
  }
  return (
    <Modal
      id="geography_modal"
      isOpen={isOpen}
      title={title}
      onDismiss={dismiss}
      footer={
        <SubmitButton fullWidth disabled={!markedCode} onClick={submit}>
          {label('Validate')}
        </SubmitButton>
      }
    >
      <List {...name} items={rows} onChange={([marked]) => setChoice(marked?.id)} />
    </Modal>
  )
}
