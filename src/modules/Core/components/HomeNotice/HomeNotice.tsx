import type { ComponentProps } from 'react'
import { useNavigate } from 'react-router'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'

interface HomeNoticeProps extends Omit<ComponentProps<typeof NoticePage>, 'actions'> {
  buttonLabel: string
  /** A second button. */
  next?: { label: string; path: string }
}

/** A notice with a button to the home page, which sends signed-out users to the login. */
export function HomeNotice({ buttonLabel, next, ...notice }: HomeNoticeProps) {
  const navigate = useNavigate()
  const buttons = [{ label: buttonLabel, path: pagePaths.Home }, ...(next ? [next] : [])]
  return (
    <NoticePage
      {...notice}
      actions={buttons.map(({ label, path }) => ({ label, action: () => navigate(path) }))}
    />
  )
}
