import { useState } from 'react'
import { createAnalytics } from '@/telemetry/createAnalytics'

/** Product analytics for a component; nothing is sent where the user has not allowed it. */
export function useAnalytics() {
  const [analytics] = useState(createAnalytics)
  return analytics
}
