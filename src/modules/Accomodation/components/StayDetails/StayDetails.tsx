/*
 * Shows one stay with its facts and a button for each of its actions. The id in the route selects
 * the stay, the query supplies it, and useStayActions runs what the user presses. An action with a
 * msgCode first opens its question and runs on confirmation; the others run at once. The facts
 * appear only when there is a stay and no fetch is running.
 */
import { useState } from 'react'
import { ReceptionIllustration } from '@/assets/illustrations/ReceptionIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Card } from '@/components/molecules/Card/Card'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { List } from '@/components/molecules/List/List'
import { TileSkeleton } from '@/components/molecules/Tile/TileSkeleton'
import { IllustratedPage } from '@/components/templates/IllustratedPage/IllustratedPage'
import { ERROR_CODES } from '@/config/constants'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { hasFailed, isNotFound } from '@/helpers/screenQuery'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetStayDetailsQuery } from '../../api/accomodationApi'
import { useAccomodationTranslation } from '../../hooks/useAccomodationTranslation'
import type { Stay, StayAction } from '../../types/stay'
import { isDetailedStay } from '../../utils/isDetailedStay'
import { StayStatus } from '../StayStatus/StayStatus'
import { ActionQuestion } from './ActionQuestion'
import styles from './StayDetails.module.css'
import { useStayActions } from './useStayActions'
import { useStayFacts } from './useStayFacts'

/**
 * A component of its own because the hook needs a loaded stay, while StayPage also renders before
 * there is one.
 */
const StayFacts = ({ stay }: { stay: Stay }) => (
  <List items={useStayFacts(stay)} data-testid="stay-details-list" />
)

const placeholders = [1, 2].map(number => (
  <TileSkeleton key={number} withoutImage withoutActions data-testid={`skeleton-placeholder${number}`} />
))

function StayPage({ id }: { id: string }) {
  const label = useAccomodationTranslation('StayDetails')
  const { currentLanguageCode } = useLanguage()
  const query = useGetStayDetailsQuery({ stayId: id, preferredLanguage: currentLanguageCode })
  // Unlike `data`, this is undefined while a new argument loads, so a change of language doesn't
  // leave the former answer on the page.
  const stay = query.currentData
  const actions = isDetailedStay(stay) ? stay.action : []
  const { runAction, isRunning, isPosting, areLocked } = useStayActions(id)
  // Holds the type instead of the action, so an open question shows the action as last fetched. It
  // relies on types being unique within a stay, as do the keys below.
  const [questionType, setQuestionType] = useState<string>()

  function press(action: StayAction) {
    if (!action.msgCode) return runAction(action)
    // No question opens during a call, as runAction would ignore its confirmation.
    if (!isPosting) setQuestionType(action.type)
    return undefined
  }

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (isNotFound(query)) return <GenericErrorPage errors={[ERROR_CODES.NOT_FOUND]} />
  return (
    <IllustratedPage
      title={label('Ref: Page title')}
      withNavBar={false}
      illustration={<ReceptionIllustration />}
      areActionsInMain
      actions={
        actions.length > 0 &&
        actions.map(action => (
          <Button
            key={action.type}
            disabled={!action.isActive || areLocked}
            loading={isRunning(action)}
            onClick={() => press(action)}
          >
            {label(action.type)}
          </Button>
        ))
      }
    >
      {stay && (
        <header className={styles.header}>
          <Title tag={TitleTag.H2} data-testid="title">
            {stay.siteName}
          </Title>
          <StayStatus status={stay.status} />
        </header>
      )}
      {hasFailed(query) ? (
        <DataNotLoaded onRetry={query.refetch} />
      ) : (
        <Card>{stay && !query.isFetching ? <StayFacts stay={stay} /> : placeholders}</Card>
      )}
      {actions
        .filter(({ msgCode }) => msgCode)
        .map(action => (
          <ActionQuestion
            key={action.type}
            action={action}
            isOpen={questionType === action.type}
            onConfirm={() => void runAction(action)}
            onDismiss={() => setQuestionType(undefined)}
          />
        ))}
    </IllustratedPage>
  )
}

export default function StayDetails() {
  const { id } = usePathParams<'id'>()
  // The key gives another stay a new StayPage, so an open question or a lock doesn't carry over to
  // it.
  return <StayPage key={id} id={id} />
}
