/*
 * Renders the heading of a menu: the facility's title with a button for its details, and below it
 * the day. The button logs the step and switches on a toggle, which mounts the modal; dismissing
 * switches it off again. The day does not depend on the facility, so it is there even when the
 * facility is not.
 */
import { InformationIcon } from '@/assets/icons/legacy/InformationIcon'
import { TimeIcon } from '@/assets/icons/legacy/TimeIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { getDayName } from '@/components/templates/ListPage/dayFilter'
import { BREAKPOINTS, Size } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { useToggle } from '@/helpers/hooks/useToggle'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { FacilityModal, type FacilityDataItem } from '@/modules/Facilities/frontDoor'
import styles from './MenuHeader.module.css'

interface MenuHeaderProps {
  /**
   * While this is undefined, the title, the button and the modal are left out.
   */
  facility: FacilityDataItem | undefined
  day: string
  label: Label
}

/** Whose menu it is, and of which day. */
export function MenuHeader({ facility, day, label }: MenuHeaderProps) {
  // The day's name is worked out from the label function as well as the language code, so both are
  // handed to `getDayName`.
  const { currentLanguageCode } = useLanguage()
  const { logUserSteps } = useUserStepsInsightsLogging()
  const modal = useToggle()
  // Decides where the button's text goes: below `BREAKPOINTS.L` it is for screen readers only,
  // from that width on it is visible.
  const isNarrow = useWindowSize().width < BREAKPOINTS.L
  const buttonText = label('Ref: Facility details')
  const openModal = () => {
    logUserSteps({ event: UserSteps.OpenedFacilityModal })
    modal.toggleOn()
  }
  // The modal needs both conditions, because the toggle knows nothing of the facility. If the
  // facility became undefined while the toggle was on, the modal would go away instead of
  // rendering without its data.
  return (
    <header>
      <div className={styles.facility}>
        {facility && (
          <>
            <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
              {facility.title}
            </Title>
            <Button
              look={ButtonLook.TERTIARY}
              size={Size.SMALL}
              affix={InformationIcon}
              srOnlyText={isNarrow ? buttonText : undefined}
              onClick={openModal}
            >
              {!isNarrow && buttonText}
            </Button>
          </>
        )}
      </div>
      <p className={styles.day}>
        <TimeIcon aria-hidden />
        {getDayName(day, label, currentLanguageCode)}
      </p>
      {facility && modal.state && (
        <FacilityModal facility={facility} label={label} onDismiss={modal.toggleOff} />
      )}
    </header>
  )
}
