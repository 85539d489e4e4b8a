/*
 * Leads from an article to the event or survey it is linked to. A table ties each entity name to
 * its service, button text and path builder, so the component itself has no branch per kind.
 */
import { useNavigate } from 'react-router'
import { TextButton } from '@/components/atoms/TextButton/TextButton'
import type { Label } from '@/helpers/hooks/useLabel'
import { SERVICE } from '@/modules/config/services'
import { getEventDetailsLink } from '@/modules/Events/frontDoor'
import { checkIfServiceAvailable } from '@/modules/services'
import { getSurveyDetailsLink } from '@/modules/Surveys/frontDoor'
import type { Article } from '../../types/content'

/**
 * The entity names are compared exactly, including case.
 */
const ENTITIES = [
  { entity: 'Event', service: SERVICE.EVENT, text: 'See the event', getPath: getEventDetailsLink },
  { entity: 'Survey', service: SERVICE.SURVEY, text: 'Take the survey', getPath: getSurveyDetailsLink },
]

interface LinkedEntityButtonProps {
  article: Article
  label: Label
}

/** Opens the event or survey that the article announces. */
export function LinkedEntityButton({
  article: { linkedEntity, linkedEntityId },
  label,
}: LinkedEntityButtonProps) {
  const navigate = useNavigate()
  const linked = ENTITIES.find(({ entity }) => entity === linkedEntity)
  // An unknown entity, a missing id or an unavailable service gives no button. 'Event' with
  // 'event-2' navigates to getEventDetailsLink('event-2').
  if (!linked || !linkedEntityId || !checkIfServiceAvailable(linked.service)) return null
  return (
    <TextButton onClick={() => navigate(linked.getPath(linkedEntityId))}>{label(linked.text)}</TextButton>
  )
}
