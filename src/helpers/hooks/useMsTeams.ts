import { useAppSelector } from '@/store/hooks'

const TEAMS_HOST_NAME = 'Teams'

/** Whether the client runs inside Teams, and the context that Teams has provided. */
export function useMsTeams() {
  const msTeamsContext = useAppSelector(state => state.Core.msTeamsContext)
  return {
    isRunningInTeams: msTeamsContext?.TeamsContext?.app?.host?.name === TEAMS_HOST_NAME,
    msTeamsContext,
  }
}
