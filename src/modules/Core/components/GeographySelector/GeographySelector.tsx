/*
 * Shows the country in use and opens a modal to change it. The codes from `useGeoCode` are matched
 * against the list on offer, and the result is kept in local storage. A new choice is stored as
 * well, then handed to the caller; the country shown here only changes once `useGeoCode` returns
 * another code.
 */
import { useEffect, useState } from 'react'
import { EditOnIcon } from '@/assets/icons/legacy/EditOnIcon'
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { NetworkIcon } from '@/assets/icons/legacy/NetworkIcon'
import { Tooltip, TOOLTIP_IDS, TooltipPlace } from '@/components/atoms/Tooltip/Tooltip'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { classNames } from '@/helpers/classNames'
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import type { Geography } from '@/store/types'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { GeographyModal } from './GeographyModal'
import { GeographyName } from './GeographyName'
import styles from './GeographySelector.module.css'

interface GeographySelectorProps {
  className?: string
  geographies: Geography[]
  handleGeographySubmit: (code: string) => void
  /**
   * Only counts on the first render, as the initial state; a later change neither opens nor closes
   * the modal.
   */
  defaultOpenModal?: boolean
  'data-testid'?: string
}

const remember = (code: string) => localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE, code)

export function GeographySelector({
  className,
  geographies,
  handleGeographySubmit,
  defaultOpenModal = false,
  'data-testid': testId = 'geography-selector',
}: GeographySelectorProps) {
  const label = useCoreTranslation('GeographySelector')
  const { currentGeoCode, defaultGeoCode } = useGeoCode()
  const [isOpen, setIsOpen] = useState(defaultOpenModal)
  // The current code wins if it is on offer. With "FR" and "DE" in the list, a current "US" and a
  // default "FR" show "FR". If neither is listed, no country is shown and the modal opens with
  // nothing marked.
  const shown =
    geographies.find(({ code }) => code === currentGeoCode) ??
    geographies.find(({ code }) => code === defaultGeoCode)
  const shownCode = shown?.code

  useEffect(() => {
    // Also stores a country the user never picked, such as the default. The check matters because
    // local storage would turn undefined into the text "undefined".
    if (shownCode) remember(shownCode)
  }, [shownCode])

  function submit(code: string) {
    // Stored first, so that the caller's handler already finds the new code in local storage. The
    // effect above would come too late for that, as it waits for a render with another country.
    remember(code)
    handleGeographySubmit(code)
    // Not reached if the handler throws, in which case the modal stays open.
    setIsOpen(false)
  }
  return (
    <div className={classNames(styles.selector, className)} data-testid={testId}>
      <p className={classNames('bodySBold', styles.heading)}>
        <NetworkIcon aria-hidden width={20} height={20} />
        <span>{label('Ref: Country')}</span>
        <Tooltip
          content={label('Ref: Country tooltip')}
          aria-label={label('Ref: Country tooltip')}
          place={TooltipPlace.Top}
          tooltipId={TOOLTIP_IDS.DEFAULT}
        >
          <InformationIcon width={16} height={16} />
        </Tooltip>
      </p>
      <button
        type="button"
        className={styles.value}
        title={label('Ref: Please select your country')}
        onClick={() => setIsOpen(true)}
        data-testid={`${testId}-value`}
      >
        {shown && <GeographyName {...shown} />}
        <EditOnIcon aria-hidden width={20} height={20} className={styles.edit} />
      </button>
      <GeographyModal
        isOpen={isOpen}
        geographies={geographies}
        shownCode={shownCode}
        onSubmit={submit}
        onDismiss={() => setIsOpen(false)}
      />
    </div>
  )
}
