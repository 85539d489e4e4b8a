/*
 * Runs the onboarding as a tunnel of two steps, start and then location. Users without a session
 * are redirected to the home page before the tunnel is rendered. The step list sits at module
 * level, so the tunnel gets the same array on each render.
 */
import { Navigate } from 'react-router'
import { Tunnel, type TunnelStep } from '@/components/molecules/Tunnel/Tunnel'
import { pagePaths } from '../../config'
import { useHasSession } from '../../hooks/useHasSession'
import { AccountOnboardingLocation } from './AccountOnboardingLocation'
import { AccountStartPage } from './AccountStartPage'

const steps: TunnelStep[] = [
  {
    id: 'start',
    path: `${pagePaths.Onboarding}/start`,
    component: AccountStartPage,
    // Has to match the id of another entry in this list.
    getNextStepId: () => 'location',
  },
  {
    id: 'location',
    path: pagePaths.OnboardingLocation,
    component: AccountOnboardingLocation,
    // False instead of an id, as no step follows this one.
    getNextStepId: () => false,
  },
]

/** Lets a user without a contract choose their first site. */
export default function OnboardingTunnel() {
  if (!useHasSession()) return <Navigate to={pagePaths.Home} replace />
  return <Tunnel steps={steps} startStepId="start" exitToPath="" hideStepper />
}
