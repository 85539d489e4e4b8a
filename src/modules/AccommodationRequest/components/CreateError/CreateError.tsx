/*
 * Tells the user that the request could not be sent, and offers to try again or go home.
 * `useSubmitRequest` navigates here after a failure. Retrying only opens the form and sends
 * nothing itself: the draft still holds the input, which the user can check and submit again from
 * the summary. `CreateForm` counts this page among its later pages, so going back to it keeps that
 * input as well.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { ErrorPage } from '@/components/templates/ErrorPage/ErrorPage'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'

export default function CreateError() {
  const label = useAccommodationRequestTranslation('CreateError')
  const navigate = useNavigate()
  return (
    <ErrorPage>
      <ResultHeading tag={TitleTag.H1}>{label('Ref: Create error title')}</ResultHeading>
      <Title tag={TitleTag.PARAGRAPH} size={TitleSize.HEADLINEXS}>
        {label('Ref: Create error text')}
      </Title>
      <ActionsBar>
        <Button look={ButtonLook.PRIMARY} onClick={() => navigate(pagePaths.CreateForm)}>
          {label('Ref: Retry')}
        </Button>
        <Button look={ButtonLook.SECONDARY} onClick={() => navigate(corePaths.Home)}>
          {label('Go to home')}
        </Button>
      </ActionsBar>
    </ErrorPage>
  )
}
