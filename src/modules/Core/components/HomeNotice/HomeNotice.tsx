import type { ComponentProps } from 'react'
import { useNavigate } from 'react-router'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'

interface HomeNoticeProps extends Omit<ComponentProps<typeof NoticePage>, 'actions'> {
  buttonLabel: string
  /** Where a second button leads. */
  next?: { label: string; path: string }
}

/** A notice that leads home; who is not signed in arrives at the login there. */
export function HomeNotice({ buttonLabel, next, ...notice }: HomeNoticeProps) {
  const navigate = useNavigate()
  const ways = [{ label: buttonLabel, path: pagePaths.Home }, ...(next ? [next] : [])]
  return (
    <NoticePage
      {...notice}
      actions={ways.map(({ label, path }) => ({ label, action: () => navigate(path) }))}
    />
  )
}
