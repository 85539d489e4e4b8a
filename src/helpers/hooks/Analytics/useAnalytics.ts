import { useState } from 'react'
import { createAnalytics } from '@/telemetry/createAnalytics'

/** The tracking functions for a component. They send nothing without the user's permission. */
export function useAnalytics() {
  const [analytics] = useState(createAnalytics)
  return analytics
}
