import { useAppSelector } from '@/store/hooks'

const TEAMS_HOST_NAME = 'Teams'

/** Whether the client runs inside the Teams host, and what the host said of itself. */
export function useMsTeams() {
  const msTeamsContext = useAppSelector(state => state.Core.msTeamsContext)
  return {
    isRunningInTeams: msTeamsContext?.TeamsContext?.app?.host?.name === TEAMS_HOST_NAME,
    msTeamsContext,
  }
}
