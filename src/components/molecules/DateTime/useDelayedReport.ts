/*
 * Holds back a time until no new one has come for the length of the delay. Scheduling replaces the
 * waiting time and restarts the timer; the timer, the caller or unmounting then flushes it.
 */
import { useCallback, useEffect, useRef } from 'react'

const REPORT_DELAY = 500

/** Debounces `report`. `flush` reports a pending time at once and returns it. */
export function useDelayedReport(report: (time: string) => void) {
  const latestReport = useRef(report)
  const waiting = useRef<{ time: string; timer: ReturnType<typeof setTimeout> }>(undefined)

  // The ref keeps flush stable. If flush changed with report, the cleanup below would send a
  // waiting time on the next render.
  useEffect(() => {
    latestReport.current = report
  })

  const flush = useCallback(() => {
    if (!waiting.current) return undefined
    const { time, timer } = waiting.current
    // Cleared before reporting, so that a time is reported only once.
    waiting.current = undefined
    clearTimeout(timer)
    latestReport.current(time)
    return time
  }, [])

  const schedule = useCallback(
    (time: string) => {
      clearTimeout(waiting.current?.timer)
      waiting.current = { time, timer: setTimeout(flush, REPORT_DELAY) }
    },
    [flush],
  )

  useEffect(() => () => void flush(), [flush])

  return { schedule, flush }
}
