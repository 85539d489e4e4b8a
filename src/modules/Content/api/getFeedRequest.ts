import { addDays, toIsoDateString } from '@/helpers/dateTime'
import { mockResponse } from '../mocks/mockResponse'
import { contentConfig } from './contentConfig'

interface FeedArguments {
  siteId: string
  languageCode: string
  contractId?: string
  /** How many days before and after today the feed covers. */
  days: number
}

const getDay = (daysFromToday: number) => toIsoDateString(addDays(new Date(), daysFromToday))

/** The request for the site's feed: news, promotions and surveys of an outside vendor. */
export function getFeedRequest({ siteId, languageCode, contractId, days }: FeedArguments) {
  const { gethomeUrl, getHomeParams } = contentConfig()
  return {
    url: gethomeUrl,
    method: 'GET',
    params: getHomeParams(getDay(-days), getDay(days), siteId, languageCode, contractId),
    mockData: mockResponse.getHome,
  }
}
