import { useId, useState } from 'react'
import { Button } from '@/components/atoms/Button/Button'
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
  const titleId = useId()
  const [choice, setChoice] = useState<string>()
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
    if (!markedCode) return
    setChoice(undefined)
    onSubmit(markedCode)
  }
  return (
    <Modal
      id="geography_modal"
      isOpen={isOpen}
      title={<span id={titleId}>{label('Ref: Country')}</span>}
      onDismiss={dismiss}
      footer={
        <Button fullWidth disabled={!markedCode} onClick={submit}>
          {label('Validate')}
        </Button>
      }
    >
      <List items={rows} aria-labelledby={titleId} onChange={([marked]) => setChoice(marked?.id)} />
    </Modal>
  )
}
