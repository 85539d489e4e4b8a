/*
 * Offers all languages but the one with text keys as a list of radio buttons in a modal. A click
 * in the list only changes the local `chosenCode`; the button hands that code to the caller and
 * closes the modal. Whether the modal is open is the caller's state.
 */
import { useState } from 'react'
import { Button } from '@/components/atoms/Button/Button'
import { List } from '@/components/molecules/List/List'
import { ListControlType } from '@/components/molecules/List/types'
import { Modal } from '@/components/molecules/Modal/Modal'
import { toLocale } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { useLanguage } from '../../hooks/useLanguage'
import { offeredLanguages } from './featuredLanguages'

interface LanguageModalProps {
  label: Label
  open: boolean
  setModalOpen: (isOpen: boolean) => void
  handleLanguageSubmit: (code: string) => void
}

/** The choice only takes effect with "Validate". */
export function LanguageModal({ label, open, setModalOpen, handleLanguageSubmit }: LanguageModalProps) {
  const { currentLanguageCode } = useLanguage()
  // The current language is only the initial value, read when the component mounts. Later changes
  // of it don't move the mark.
  const [chosenCode, setChosenCode] = useState(currentLanguageCode)
  const rows = offeredLanguages.map(({ code, name }) => ({
    id: code,
    label: name,
    lang: toLocale(code),
    control: {
      type: ListControlType.RADIO,
      props: { id: code, value: code, name: 'language', checked: code === chosenCode },
    },
  }))
  // Also works without a click in the list: the code marked at that moment is submitted.
  function submit() {
    handleLanguageSubmit(chosenCode)
    setModalOpen(false)
  }
  return (
    <Modal
      id="lang_modal"
      isOpen={open}
      title={label('Ref: My language')}
      onDismiss={() => setModalOpen(false)}
      footer={
        <Button fullWidth onClick={submit}>
          {label('Validate')}
        </Button>
      }
    >
      <List items={rows} onChange={([chosen]) => chosen && setChosenCode(chosen.id)} />
    </Modal>
  )
}
