/*
 * Translates the steps from generateTimeline into the items of the timeline component, in the same
 * order.
 */
import { Card } from '@/components/molecules/Card/Card'
import { Timeline } from '@/components/molecules/Timeline/Timeline'
import { formatReceivedTime } from '@/helpers/formatMoment'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestItem } from '../../types/serviceRequest'
import { generateTimeline } from './generateTimeline'

export function RequestTimeline({ request }: { request: ServiceRequestItem }) {
  const label = useServiceRequestTranslation('Details')
  const { currentLanguageCode } = useLanguage()
  // The step's name is part of the translation key: 'inProgress' needs a text for 'Ref:
  // inProgress'. Steps other than the current one have an empty date, which goes through the
  // formatter too.
  const items = generateTimeline(request).map(({ name, date, isProcessed }) => ({
    name: label(`Ref: ${name}`),
    date: formatReceivedTime(date, currentLanguageCode),
    isComplete: isProcessed,
  }))
  return (
    <Card>
      <Timeline items={items} />
    </Card>
  )
}
