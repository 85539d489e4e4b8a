import type { ComponentProps } from 'react'
import { useNavigate } from 'react-router'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'

interface HomeNoticeProps extends Omit<ComponentProps<typeof NoticePage>, 'actions'> {
  buttonLabel: string
}

/** A notice whose one button leads home; who is not signed in arrives at the login there. */
export function HomeNotice({ buttonLabel, ...notice }: HomeNoticeProps) {
  const navigate = useNavigate()
  return <NoticePage {...notice} actions={[{ label: buttonLabel, action: () => navigate(pagePaths.Home) }]} />
}
