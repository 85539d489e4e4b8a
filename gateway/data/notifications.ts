/*
 * Turns a fixed list of texts into notifications. The position in the list decides almost
 * everything: age, id, whether it is read, and the id of the linked content. Times are relative to
 * the moment of the call, so a later call gives later dates for the same ids.
 */
import { HOUR } from '@/config/constants'
import type { NotificationItem } from '@/modules/Core/types/notifications'

/**
 * Keep the newest first, as the age grows with the square of the index: entry 0 is 1 hour old,
 * entry 3 is 3 * 3 * 5 + 1 = 46 hours and entry 11 is 606. Moving an entry also changes its links,
 * since "Yoga at noon" points to "event-2" because of its index. Entries without a service get
 * empty ids.
 */
const TEXTS: [title: string, message: string, service?: 'Content' | 'Event' | 'Survey'][] = [
  ['The rooftop garden opens on Monday', 'Bring your lunch: the new tables are in the shade.', 'Content'],
  ['Lift B is out of service', 'The technician comes this afternoon. Please use lift A.'],
  ['Yoga at noon', 'Three places are left for the next class.', 'Event'],
  ['How was your lunch?', 'Two questions about the restaurant, one minute of your time.', 'Survey'],
  ['Winter menu', 'Soups of the season from next week on.', 'Content'],
  ['Fire drill on Wednesday', 'The alarm sounds at 10:30. Meet at your assembly point.'],
  ['New parcel lockers', 'Pick up parcels around the clock, next to the reception.', 'Content'],
  ['Bicycle repair day', 'Mechanics look after your bicycle while you work.', 'Event'],
  ['Your request was closed', 'The meeting room on floor 2 is warm again.'],
  ['Quiet zones', 'Floor 4 is now a place for work that needs silence.', 'Content'],
  ['Blood donation', 'The bus stops in front of building A. Book your time.', 'Event'],
  ['Car park resurfaced', 'Level -1 is open again.'],
]

/** Twelve notifications, the newest first; three are unread. */
export const createNotifications = (serviceIds: Record<string, string>): NotificationItem[] =>
  TEXTS.map(([title, message, service], index) => ({
    id: `9a1c7f30-5d2e-4b8a-a1f4-0c3e6d8b7${String(index).padStart(3, '0')}`,
    title,
    message,
    notificationDate: new Date(Date.now() - (index * index * 5 + 1) * HOUR).toISOString(),
    serviceId: service ? (serviceIds[service] ?? '') : '',
    contentId: service === 'Content' ? `news-${index}` : '',
    eventId: service === 'Event' ? `event-${index}` : '',
    surveyId: service === 'Survey' ? `survey-${index}` : '',
    acknowledged: index > 2,
    acknowledgedOn: null,
  }))
