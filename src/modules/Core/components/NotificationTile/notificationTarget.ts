/*
 * Tells where a notification leads: to a survey outside the app or to a details page inside it.
 */
import { generatePath } from 'react-router'
import { isExternalUrl } from '@/helpers/misc/urls'
import { SERVICE } from '@/modules/config/services'
import { pagePaths as contentPaths } from '@/modules/Content/config'
import { pagePaths as eventPaths } from '@/modules/Events/config'
import { pagePaths as surveyPaths } from '@/modules/Surveys/config'
import type { NotificationItem } from '../../types/notifications'

/**
 * Both conditions must hold; a survey of this type with an internal link is treated like other
 * notifications.
 */
export const isOutsideSurvey = ({ contentType, linkUrl }: NotificationItem) =>
  contentType === 'Inmoment-Survey' && isExternalUrl({ to: linkUrl })

/** The page that the notification is about; undefined if it names none. */
export function getDetailsPath(
  { contentId, eventId, surveyId }: NotificationItem,
  serviceName: string | undefined,
) {
  // The id must fit the service: an `eventId` on a notification of the content service yields no
  // path.
  if (serviceName === SERVICE.CONTENT && contentId)
    return generatePath(contentPaths.ContentDetails, { id: contentId })
  if (serviceName === SERVICE.EVENT && eventId) return generatePath(eventPaths.EventDetails, { id: eventId })
  if (serviceName === SERVICE.SURVEY && surveyId) return generatePath(surveyPaths.Survey, { id: surveyId })
  return undefined
}
