import { useNavigate } from 'react-router'
import { useLabel } from '@/helpers/hooks/useLabel'
import { pagePaths } from '@/modules/Core/config'
import { NoticePage, NoticeType } from '../NoticePage/NoticePage'

/** Shown for modules that have been removed, because a site may still list their services. */
export function RetiredModulePage() {
  const label = useLabel()
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={label('This module has been retired')}
      actions={[
        {
          label: label('Go to home', { textTransform: 'capitalize' }),
          action: () => navigate(pagePaths.Home),
        },
      ]}
    />
  )
}
