/*
 * Ends a flow whose request could not be created, and offers the way home or back to the form.
 * Neither button sends anything.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

interface FailedStepProps {
  /** The path of the form, which still has the user's input. */
  pathToRetry: string
  withNavBar?: boolean
}

/**
 * Retrying only navigates. getRequestSteps passes the beginning of the flow's paths here, not the
 * one ending in /describe, and unlike Success this step gets no clearDraft.
 */
export function Failed({ pathToRetry, withNavBar }: FailedStepProps) {
  const label = useServiceRequestTranslation('Failed')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={label('sorry', { textTransform: 'capitalize' })}
      tabTitle={label('Ref: Tabtitle')}
      content={label('Ref: Body')}
      withNavBar={withNavBar}
      actions={[
        { label: label('to home', { textTransform: 'capitalize' }), action: () => navigate(corePaths.Home) },
        { label: label('retry', { textTransform: 'capitalize' }), action: () => navigate(pathToRetry) },
      ]}
    />
  )
}
