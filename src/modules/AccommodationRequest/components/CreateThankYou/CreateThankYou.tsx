/*
 * Shown once a request has been created, with two ways on: to the home page or to a new request.
 * The second clears the draft that the module's pages share before it opens the form, so that the
 * form doesn't come up with the previous input.
 */
import { useNavigate } from 'react-router'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { ResultHeading } from '@/components/templates/ResultColumns/ResultHeading'
import { SuccessPage } from '@/components/templates/SuccessPage/SuccessPage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useRequestDraft } from '../../hooks/useRequestDraft'

export default function CreateThankYou() {
  const label = useAccommodationRequestTranslation('CreateThankYou')
  const navigate = useNavigate()
  const draft = useRequestDraft()

  // The restart leaves an empty `firstPhoneNumber` in the draft. As `??` doesn't skip an empty
  // string, the next form begins with no phone number instead of the one from the user's account.
  function startAnother() {
    draft.restartWithoutPhone()
    navigate(pagePaths.CreateForm)
  }
  return (
    <SuccessPage withNavBar hideAllWidgets>
      <ResultHeading>{label('Ref: Thank you')}</ResultHeading>
      <Title tag={TitleTag.PARAGRAPH} size={TitleSize.BODYSBOLD}>
        {label('Ref: Success text')}
      </Title>
      <ActionsBar>
        <Button look={ButtonLook.PRIMARY} onClick={() => navigate(corePaths.Home)}>
          {label('Ref: Go to home')}
        </Button>
        <Button look={ButtonLook.SECONDARY} onClick={startAnother}>
          {label('Ref: Create another request')}
        </Button>
      </ActionsBar>
    </SuccessPage>
  )
}
